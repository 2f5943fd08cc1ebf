import { lessonLanguage } from "./config.ts";
import { simplerForms } from "./spanish/nouns.ts";
import { madePhrase } from "./spanish/sentence-maker/sentence-maker.ts";
import { infinitive, soundingAlways, soundOf } from "./spanish/sentence-maker/word-kinds.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

/** What the dictionary knows of how the language is built, beside its words. */
interface DictionaryLanguage {
  /** Verbs as dictionaries name them. */
  infinitive: RegExp;
  /** What a word may be a plural or another gender of. */
  simplerForms(word: string): string[];
  /** What a word sounds like: "desayuno" is also written "desalluno". */
  soundOf(word: string): string;
  /** Letters that sound the same wherever they stand. */
  soundingAlways: string;
  /** Every form of a verb with its English. */
  formsOfVerb: typeof formsOfVerb;
  /** Translates English that no list has as a whole; null where it can't. */
  madePhrase: typeof madePhrase;
}

const languages: Partial<Record<typeof lessonLanguage, DictionaryLanguage>> = {
  Spanish: { infinitive, simplerForms, soundOf, soundingAlways, formsOfVerb, madePhrase },
};

/** Of the language that this build teaches, where it has a dictionary of its own. */
export const dictionaryLanguage = languages[lessonLanguage];
