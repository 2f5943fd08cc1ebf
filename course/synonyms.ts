import { lessonLanguage } from "./config.ts";
import { synonymLists as french } from "./french/synonyms.ts";
import { synonymLists as german } from "./german/synonyms.ts";
import { synonymLists as italian } from "./italian/synonyms.ts";
import { synonymLists as portuguese } from "./portuguese/synonyms.ts";
import { synonymLists as spanish } from "./spanish/synonyms.ts";

/** Words that exercises accept for each other: "car = donc". */
export interface SynonymLists {
  synonyms: string;
  /** Two forms of one word, which are accepted for each other, too: "que = qu’". */
  forms?: string;
  /** Further words that are never offered as wrong choices, because they would be right, too. */
  neverOffered?: string;
}

/** The synonyms of the course language. The bundler leaves out those of other languages. */
export const synonymLists: SynonymLists = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
