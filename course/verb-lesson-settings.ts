import { courseLanguage } from "./config.ts";
import { verbLessonSettings as french } from "./french/verb-lesson-settings.ts";
import { verbLessonSettings as german } from "./german/verb-lesson-settings.ts";
import { verbLessonSettings as italian } from "./italian/verb-lesson-settings.ts";
import { verbLessonSettings as portuguese } from "./portuguese/verb-lesson-settings.ts";
import { verbLessonSettings as spanish } from "./spanish/verb-lesson-settings.ts";

export interface VerbLessonSettings {
  verbClasses: readonly string[];
  /**
   * Name of the second fact that lessons show about a verb, between its kind and its stem: "Present Participle" in
   * Spanish, "Auxiliary Verb" in French.
   */
  secondFact: string;
  explainedTenses: readonly string[];
  /**
   * Indexes of table rows with an info icon. It explains why the verb form is always the same as for another person:
   * "usted habla" and "él habla".
   */
  sharedVerbFormRows: readonly number[];
  /** Note on the cover, if the language often leaves out subject pronouns. */
  pronounNote?: string;
  /** Words that exercises ask together with the verb after them: "me" in "me acuesto", "tengo" in "tengo que". */
  askedWithNext: string;
  /** A shortened pronoun before the verb that learners need not type: "j'". */
  elided?: string;
  /** Auxiliaries that exercises may ask instead of the verb: "Ich ____ schwimmen." */
  askedInstead?: string;
}

export const verbLessonSettings: VerbLessonSettings = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[courseLanguage];
