/*
 * Fixes the French verb settings in one constant; askedWithNext packs its forms into one
 * space-separated string.
 */
import type { PlayerLanguage } from "../player-language.ts";

export const playerLanguage: PlayerLanguage = {
  verbClasses: ["ER", "IR", "RE"],
  secondFact: "Auxiliary Verb",
  explainedTenses: ["Passé Composé", "Imparfait"],
  starredRows: [2],
  askedWithNext: "ai as a avons avez ont suis es est sommes êtes sont",
  elided: "j'",
};
