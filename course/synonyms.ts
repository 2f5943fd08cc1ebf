import { lessonLanguage } from "./config.ts";
import { synonymLists as french } from "./french/synonyms.ts";
import { synonymLists as german } from "./german/synonyms.ts";
import { synonymLists as italian } from "./italian/synonyms.ts";
import { synonymLists as portuguese } from "./portuguese/synonyms.ts";
import { synonymLists as spanish } from "./spanish/synonyms.ts";

/** Lists of synonyms, which exercises accept for each other: "car = donc". */
export interface SynonymLists {
  synonyms: string;
  /** Pairs of forms of one word. Exercises accept them for each other, too: "que = qu’". */
  forms?: string;
  /** Words that exercises never offer as wrong choices, because they would be right, too. */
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
