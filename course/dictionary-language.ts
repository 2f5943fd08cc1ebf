import { lessonLanguage } from "./config.ts";
import { dictionary as spanish } from "./spanish/dictionary.ts";

/** How a phrase is made of what a part of it is translated with; only some translations fit. */
type BuiltPhrase = readonly [
  english: RegExp,
  part: string,
  fitting: RegExp,
  make: (translation: string, ...groups: (string | undefined)[]) => string,
];

/** What the dictionary knows of how the language is built, beside its words. */
export interface DictionaryLanguage {
  /** Verbs as dictionaries name them. */
  infinitive: RegExp;
  /** What may stand for the "…" of a sentence: "la mesa", "dos mesas". */
  noun: RegExp;
  /**
   * Puts a noun, which has its article, in place of the "…". Letters in parentheses are there with several: "¿dónde
   * está(n) el …?"
   */
  withNoun(sentence: string, noun: string): string;
  /** Words that stand where they stand in English, whatever is around them. */
  adverb: RegExp;
  /** What a word may be a plural or another gender of. */
  simplerForms(word: string): string[];
  phrases: readonly BuiltPhrase[];
}

const languages: Partial<Record<typeof lessonLanguage, DictionaryLanguage>> = { Spanish: spanish };

/** Of the language that this build teaches, where it has a dictionary of its own. */
export const dictionaryLanguage = languages[lessonLanguage];
