import { lessonLanguage } from "./config.ts";
import { possibleBaseForms } from "./spanish/nouns.ts";
import { translateSentence } from "./spanish/sentence-maker/sentence-maker.ts";
import { infinitive, lettersWithOneSound, soundOf } from "./spanish/sentence-maker/word-kinds.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

/** What the dictionary knows of how the language is built, beside its words. */
interface DictionaryLanguage {
  /** Verbs as dictionaries name them. */
  infinitive: RegExp;
  /** What a word may be a plural or another gender of. */
  possibleBaseForms(word: string): string[];
  /** What a word sounds like: "desayuno" is also written "desalluno". */
  soundOf(word: string): string;
  /** Letters that sound the same wherever they stand. */
  lettersWithOneSound: string;
  /** Every form of a verb with its English. */
  formsOfVerb: typeof formsOfVerb;
  /** Translates English that no list has as a whole; null where it can't. */
  translateSentence: typeof translateSentence;
}

const languages: Partial<Record<typeof lessonLanguage, DictionaryLanguage>> = {
  Spanish: { infinitive, possibleBaseForms, soundOf, lettersWithOneSound, formsOfVerb, translateSentence },
};

/** Of the language that this build teaches, where it has a dictionary of its own. */
export const dictionaryLanguage = languages[lessonLanguage];
