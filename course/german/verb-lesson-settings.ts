/*
 * Holds German settings for verb lessons; both names in explainedTenses are also keys of `tenses`
 * in verb-help-texts.ts, where their explanations stand.
 */
import type { VerbLessonSettings } from "../verb-lesson-settings.ts";

export const verbLessonSettings: VerbLessonSettings = {
  verbClasses: ["EN", "N"],
  participleOrAuxiliary: "Auxiliary Verb",
  explainedTenses: ["Conversational Past", "Narrative Past"],
  sharedVerbFormRows: [5],
  askedWithNext: "habe hast hat haben habt bin bist ist sind seid",
  askedInstead: "werden werde wirst wird werdet wurde wurdest wurden wurdet würde würdest würden würdet",
};
