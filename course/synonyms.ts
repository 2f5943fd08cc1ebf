import { lessonLanguage } from "./config.ts";
import { alternatives as french } from "./french/synonyms.ts";
import { alternatives as german } from "./german/synonyms.ts";
import { alternatives as italian } from "./italian/synonyms.ts";
import { alternatives as portuguese } from "./portuguese/synonyms.ts";
import { alternatives as spanish } from "./spanish/synonyms.ts";

/** Words that may stand for each other wherever one of them is asked: "car = donc". */
export interface Alternatives {
  synonyms: string;
  /** The same word, with and without what stands before or after it. */
  forms?: string;
  /** Further words that are no fair wrong choice, because they would be right as well. */
  neverOffered?: string;
}

/** Of the language that this build teaches. The bundler leaves the others out. */
export const alternatives: Alternatives = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
