import { lessonLanguage } from "./config.ts";
import { verbDisplay as french } from "./french/verb-display.ts";
import { verbDisplay as german } from "./german/verb-display.ts";
import { verbDisplay as italian } from "./italian/verb-display.ts";
import { verbDisplay as portuguese } from "./portuguese/verb-display.ts";
import { verbDisplay as spanish } from "./spanish/verb-display.ts";

/** How lessons show and ask the verbs of a course language. */
export interface VerbDisplay {
  /** Infinitive endings of the regular verb classes: "AR". */
  verbClasses: readonly string[];
  /** Label of the second fact shown for a verb, such as "Present Participle". */
  secondFact: string;
  /** Titles of the conjugation tables that have a help text. */
  explainedTenses: readonly string[];
  /** Indexes of the table rows with a star, which opens an explanation. */
  starredRows: readonly number[];
  /** Note on the cover, if the language often leaves out subject pronouns. */
  pronounNote?: string;
  /** Words that become part of the gap if they stand before the verb: "me", "tengo". */
  askedWithNext: string;
  /** A shortened pronoun before the verb that learners need not type: "j'". */
  elided?: string;
  /** Auxiliaries that may be the gap instead of the verb: "Ich ____ schwimmen." */
  askedInstead?: string;
}

/** How lessons show the verbs of the course language. The bundler leaves out other languages. */
export const verbDisplay: VerbDisplay = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
