/*
 * Fixes the French verb lesson values in one constant, with verb classes and explained tenses as
 * ordered lists.
 */
import type { VerbLessonRules } from "../verb-lesson-rules.ts";

export const verbLessonRules: VerbLessonRules = {
  verbClasses: ["ER", "IR", "RE"],
  secondFact: "Auxiliary Verb",
  explainedTenses: ["Passé Composé", "Imparfait"],
  sharedVerbFormRows: [2],
  askedWithNext: "ai as a avons avez ont suis es est sommes êtes sont",
  elided: "j'",
};
