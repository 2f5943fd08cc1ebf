/*
 * Fixes French verb display values in one constant; askedWithNext lists present forms of avoir and
 * être.
 */
import type { VerbDisplay } from "../verb-display.ts";

export const verbDisplay: VerbDisplay = {
  verbClasses: ["ER", "IR", "RE"],
  secondFact: "Auxiliary Verb",
  explainedTenses: ["Passé Composé", "Imparfait"],
  starredRows: [2],
  askedWithNext: "ai as a avons avez ont suis es est sommes êtes sont",
  elided: "j'",
};
