import { courseLanguage } from "./course-language.ts";
import { verbLessonSettings as french } from "./french/verb-lesson-settings.ts";
import { verbLessonSettings as german } from "./german/verb-lesson-settings.ts";
import { verbLessonSettings as italian } from "./italian/verb-lesson-settings.ts";
import { verbLessonSettings as portuguese } from "./portuguese/verb-lesson-settings.ts";
import { verbLessonSettings as spanish } from "./spanish/verb-lesson-settings.ts";

export interface VerbLessonSettings {
  verbClasses: readonly string[];
  /**
   * Name of the fact that lessons show between a verb's kind and its stem: "Present Participle" in Spanish, "Auxiliary
   * Verb" in French.
   */
  participleOrAuxiliary: string;
  explainedTenses: readonly string[];
  /**
   * Indexes of table rows with an info icon. It explains why the verb form is always the same as for another person:
   * "usted habla" and "él habla".
   */
  sharedVerbFormRows: readonly number[];
  /** Note on the cover, if the language often leaves out subject pronouns. */
  pronounNote?: string;
  /** Words that belong to the verb after them, so that exercises make one gap for both: "me acuesto", "tengo que". */
  askedWithNext: string;
  /** A shortened pronoun that stands before the gap, so learners needn't type it: "j'". */
  elided?: string;
  /** Auxiliaries that exercises may replace by a gap, instead of the main verb: "Ich ____ schwimmen." */
  askedInstead?: string;
}

export const verbLessonSettings: VerbLessonSettings = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[courseLanguage];
