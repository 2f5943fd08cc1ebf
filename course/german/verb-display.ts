/*
 * Holds German settings for showing verbs; the forms in askedWithNext and askedInstead are
 * separated by single spaces, without commas.
 */
import type { VerbDisplay } from "../verb-display.ts";

export const verbDisplay: VerbDisplay = {
  verbClasses: ["EN", "N"],
  secondFact: "Auxiliary Verb",
  explainedTenses: ["Conversational Past", "Narrative Past"],
  starredRows: [5],
  askedWithNext: "habe hast hat haben habt bin bist ist sind seid",
  askedInstead: "werden werde wirst wird werdet wurde wurdest wurden wurdet würde würdest würden würdet",
};
