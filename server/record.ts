import type { BuildConfig } from "../app/config.ts";
import {
  type AccountField,
  type SharedField,
  serverFields,
  sharedField,
  sharedFields,
  useCount,
} from "../app/progress/account-fields.ts";
import { scores } from "../app/progress/scores.ts";

// A learner's record for one course language: 28 texts, sent joined by ",". The app cuts it at every "," that
// no blank follows.

const recordLength = 28;

export type CourseLanguage = BuildConfig["lessonLanguage"];
const courseLanguages: readonly string[] = ["Spanish", "French", "German", "Italian", "Portuguese"];

export function isCourseLanguage(text: string): text is CourseLanguage {
  return courseLanguages.includes(text);
}

export function newRecord(name: string, isAdmin: boolean): string[] {
  const record: string[] = Array(recordLength).fill("0");
  for (const { at, start } of [useCount, ...sharedFields]) record[at] = start;
  record[serverFields.name] = withReadableCommas(name);
  record[serverFields.admin] = isAdmin ? "yes" : "no";
  record[serverFields.teacherPlan] = "";
  return record;
}

/** Free text that may hold commas, written so that they don't cut the record. */
export function withReadableCommas(text: string): string {
  return text.replace(/,\s*/g, ", ").trim();
}

/** The field that a learner's device may change by this name. */
export function sentField(name: string): (AccountField & Pick<SharedField, "join">) | undefined {
  return name === useCount.name ? useCount : sharedField(name);
}

/** The four score lists, which an administrator may read of a member. */
export const scoreFields = (["vocab", "convo", "verb", "block"] as const).map(
  (module) => sharedField(scores(module).field)!.at,
);

/** A comma or an outer blank would shift the fields behind it. */
export function withoutCuts(value: string): string {
  return value.replaceAll(",", "").trim();
}
