/*
 * Sets how German verbs are shown and asked; askedWithNext lists present forms of "haben" and
 * "sein", askedInstead forms of "werden".
 */
import type { PlayerLanguage } from "../player-language.ts";

export const playerLanguage: PlayerLanguage = {
  verbClasses: ["EN", "N"],
  secondFact: "Auxiliary Verb",
  explainedTenses: ["Conversational Past", "Narrative Past"],
  starredRows: [5],
  askedWithNext: "habe hast hat haben habt bin bist ist sind seid",
  askedInstead: "werden werde wirst wird werdet wurde wurdest wurden wurdet würde würdest würden würdet",
};
