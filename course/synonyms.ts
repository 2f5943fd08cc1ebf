import { courseLanguage } from "./course-language.ts";
import { synonymLists as french } from "./french/synonyms.ts";
import { synonymLists as german } from "./german/synonyms.ts";
import { synonymLists as italian } from "./italian/synonyms.ts";
import { synonymLists as portuguese } from "./portuguese/synonyms.ts";
import { synonymLists as spanish } from "./spanish/synonyms.ts";

/** Words that exercises accept for each other, such as "car = donc" in French. */
export interface SynonymLists {
  synonyms: string;
  /** Forms of one word that exercises accept for each other: "que = qu’". */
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
