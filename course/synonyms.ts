import { lessonLanguage } from "./config.ts";
import { synonymLists as french } from "./french/synonyms.ts";
import { synonymLists as german } from "./german/synonyms.ts";
import { synonymLists as italian } from "./italian/synonyms.ts";
import { synonymLists as portuguese } from "./portuguese/synonyms.ts";
import { synonymLists as spanish } from "./spanish/synonyms.ts";

/** Words that may stand for each other wherever one of them is asked: "car = donc". */
export interface SynonymLists {
  synonyms: string;
  /** The same word, with and without what stands before or after it. */
  forms?: string;
  /** Further words that are no fair wrong choice, because they would be right as well. */
  neverOffered?: string;
}

/** Of the language that this build teaches. The bundler leaves the others out. */
export const synonymLists: SynonymLists = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
