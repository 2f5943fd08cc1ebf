import {
  type AccountField,
  joined,
  modulesInRecord,
  reunited,
  type SharedField,
  serverFields,
  sharedField,
  sharedFields,
  useCount,
} from "../app/progress/account-fields.ts";
import { recordFields } from "../app/progress/record-fields.ts";
import { scores } from "../app/progress/scores.ts";
import { type LanguageName as CourseLanguage, languageNames } from "../course/language-basics.ts";

export type { LanguageName as CourseLanguage } from "../course/language-basics.ts";

// A learner's record for one course language: texts sent joined by ",". The app cuts it at every "," that
// no blank follows.

export function isCourseLanguage(text: string): text is CourseLanguage {
  return (languageNames as readonly string[]).includes(text);
}

export function newRecord(name: string, isAdmin: boolean): string[] {
  const record = recordFields.map(() => "0");
  for (const { at, start } of [useCount, ...sharedFields]) record[at] = start;
  record[serverFields.name] = withSpacedCommas(name);
  record[serverFields.admin] = isAdmin ? "yes" : "no";
  record[serverFields.teacherPlan] = "";
  return record;
}

/** Free text that may hold commas, written so that they don't cut the record. */
export function withSpacedCommas(text: string): string {
  return (
    text
      .replace(/,\s*/g, ", ")
      // Looked for once, and not again from each comma of a long row.
      .replace(/(?<![,\s])[,\s]+$/, "")
      .trim()
  );
}

/** The field that a learner's device may change by this name. */
export function fieldForDevices(name: string): AccountField | SharedField | undefined {
  return name === useCount.name ? useCount : sharedField(name);
}

/** What a device sends of a field. */
export interface SentValue {
  value: string;
  /** What the device and the record had in common before. Older apps don't tell. */
  common?: string | undefined;
  /** The database that the device knows. */
  database?: string | undefined;
  /** Number of the device's last send of this field that was taken over. */
  taken?: number | undefined;
}

/** How a value that is sent meets what the record in a database holds. */
export function mergedValue(
  { value, common, database, taken }: SentValue,
  field: AccountField | SharedField,
  kept: string,
  ownDatabase: string,
): string {
  if (!("combine" in field) || (common === undefined && !field.isAlwaysMerged)) return value;
  // This one was put back from a backup since.
  if (database && database !== ownDatabase) return reunited(field, value, kept);
  return joined(field, value, kept, common ?? null, taken);
}

/** The four score lists, which an administrator may read of a member. */
export const scoreFields = modulesInRecord.map((module) => sharedField(scores(module).field)!.at);

/** A comma or an outer blank would shift the fields behind it. */
export function withoutSeparators(value: string): string {
  return value.replaceAll(",", "").trim();
}
