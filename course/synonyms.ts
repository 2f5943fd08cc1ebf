import { courseLanguage } from "./config.ts";
import { synonymLists as french } from "./french/synonyms.ts";
import { synonymLists as german } from "./german/synonyms.ts";
import { synonymLists as italian } from "./italian/synonyms.ts";
import { synonymLists as portuguese } from "./portuguese/synonyms.ts";
import { synonymLists as spanish } from "./spanish/synonyms.ts";

/** Exercises accept these synonyms for each other: "car = donc". */
export interface SynonymLists {
  synonyms: string;
  /** Exercises also accept two forms of one word for each other: "que = qu’". */
  forms?: string;
  /** Words that exercises never offer as wrong choices, because they would be right, too. */
  neverOffered?: string;
}

export const synonymLists: SynonymLists = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[courseLanguage];
