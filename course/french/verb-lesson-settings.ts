/*
 * Fixes the French verb lesson settings in one constant; the forms in askedWithNext are separated
 * by single spaces.
 */
import type { VerbLessonSettings } from "../verb-lesson-settings.ts";

export const verbLessonSettings: VerbLessonSettings = {
  verbClasses: ["ER", "IR", "RE"],
  participleOrAuxiliary: "Auxiliary Verb",
  explainedTenses: ["Passé Composé", "Imparfait"],
  sharedVerbFormRows: [2],
  askedWithNext: "ai as a avons avez ont suis es est sommes êtes sont",
  elided: "j'",
};
