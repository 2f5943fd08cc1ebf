import type { BuildConfig } from "../app/config.ts";
import { mergeGoals, mergeScores, mergeSlides, withEndOf } from "../app/progress/merge.ts";

// A learner's record for one course language: 28 texts, sent joined by ",". The app cuts it at every "," that
// no blank follows.

export const recordLength = 28;
export const adminField = 20;
const nameField = 19;
const planField = 25;

export type CourseLanguage = BuildConfig["lessonLanguage"];
const courseLanguages: readonly string[] = ["Spanish", "French", "German", "Italian", "Portuguese"];

export function isCourseLanguage(text: string): text is CourseLanguage {
  return courseLanguages.includes(text);
}

const zeros = (count: number) => Array(count).fill("0").join(":");
const options = "on:fastFirst:4:both";

/** Long enough for every lesson of every build: a short list would lose the scores past its end. */
export function newRecord(name: string, isAdmin: boolean): string[] {
  const record: string[] = Array(recordLength).fill("0");
  const [vocab, convo, verb, block] = [zeros(136), zeros(85), zeros(220), zeros(113)];
  record.splice(
    4,
    12,
    options,
    vocab,
    vocab,
    options,
    convo,
    convo,
    options,
    verb,
    verb,
    options,
    block,
    block,
  );
  record[16] = zeros(78);
  record[nameField] = withReadableCommas(name);
  record[adminField] = isAdmin ? "yes" : "no";
  record[22] = zeros(20);
  record[23] = "";
  record[24] = `${zeros(18)}:500000`;
  record[planField] = "";
  record[26] = "";
  record[27] = "0:0|0|0|0|0|0|0|0|0|0|0:0";
  return record;
}

/** Free text that may hold commas, written so that they don't cut the record. */
export function withReadableCommas(text: string): string {
  return text.replace(/,\s*/g, ", ").trim();
}

/** How what a device sends meets what the record holds; without a rule it takes its place. */
type Join = (sent: string, kept: string) => string;

const joinScores: Join = (sent, kept) => withEndOf(mergeScores(sent, kept), kept);

/**
 * The fields that a learner's device may change. Every send carries a whole list, and a device that logged in
 * earlier knows nothing of what another has sent since: where lists only grow, both are joined.
 */
export const sentFields: ReadonlyMap<string, { field: number; join?: Join }> = new Map([
  ["userUse", { field: 0 }],
  ["vocabOptions", { field: 4 }],
  ["vocabStars", { field: 5 }],
  ["vocabScores", { field: 6, join: joinScores }],
  ["convoOptions", { field: 7 }],
  ["convoStars", { field: 8 }],
  ["convoScores", { field: 9, join: joinScores }],
  ["verbOptions", { field: 10 }],
  ["verbStars", { field: 11 }],
  ["verbScores", { field: 12, join: joinScores }],
  ["blockOptions", { field: 13 }],
  ["blockStars", { field: 14 }],
  ["blockScores", { field: 15, join: joinScores }],
  ["pronunStars", { field: 16 }],
  ["pronun", { field: 16 }],
  ["slides", { field: 22, join: mergeSlides }],
  ["goals", { field: 23, join: mergeGoals }],
  ["extraScores", { field: 24 }],
  ["cards", { field: 26 }],
  ["leftoff", { field: 27 }],
]);

/** The four score lists, which an administrator may read of a member. */
export const scoreFields = [6, 9, 12, 15] as const;

/** A comma or an outer blank would shift the fields behind it. */
export function withoutCuts(value: string): string {
  return value.replaceAll(",", "").trim();
}
