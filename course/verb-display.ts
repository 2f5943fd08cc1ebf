import { courseLanguage } from "./config.ts";
import { verbDisplay as french } from "./french/verb-display.ts";
import { verbDisplay as german } from "./german/verb-display.ts";
import { verbDisplay as italian } from "./italian/verb-display.ts";
import { verbDisplay as portuguese } from "./portuguese/verb-display.ts";
import { verbDisplay as spanish } from "./spanish/verb-display.ts";

export interface VerbDisplay {
  verbClasses: readonly string[];
  /**
   * Lessons show three facts about a verb. The second depends on the language: "Present Participle" in Spanish,
   * "Auxiliary Verb" in French.
   */
  secondFact: string;
  explainedTenses: readonly string[];
  /** Indexes of the table rows with a star, which opens an explanation. */
  starredRows: readonly number[];
  /** Note on the cover, if the language often leaves out subject pronouns. */
  pronounNote?: string;
  /** Words that exercises ask together with the verb after them: "me" in "me acuesto", "tengo" in "tengo que". */
  askedWithNext: string;
  /** A shortened pronoun before the verb that learners need not type: "j'". */
  elided?: string;
  /** Auxiliaries that exercises may ask instead of the verb: "Ich ____ schwimmen." */
  askedInstead?: string;
}

export const verbDisplay: VerbDisplay = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[courseLanguage];
