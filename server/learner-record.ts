// Defines how the server stores and merges learners' records. A record for one course language is a list of texts
// joined by ",". The app splits it at each "," that no blank follows.

import {
  type AccountField,
  mergeValues,
  mergeWithoutBase,
  modulesInRecordOrder,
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

export function isCourseLanguage(text: string): text is CourseLanguage {
  return (languageNames as readonly string[]).includes(text);
}

export function newLearnerRecord(name: string, isAdmin: boolean): string[] {
  const record = recordFields.map(() => "0");
  for (const { position, initial } of [useCount, ...sharedFields]) record[position] = initial;
  record[serverFields.name] = withSpacedCommas(name);
  record[serverFields.admin] = isAdmin ? "yes" : "no";
  record[serverFields.teacherPlan] = "";
  return record;
}

/** Adds a blank after each comma in a free text, so that the app doesn't split the record there. */
export function withSpacedCommas(text: string): string {
  return (
    text
      .replace(/,\s*/g, ", ")
      // Removes commas and blanks at the end. The lookbehind avoids a new search from every comma in a long row, which
      // would take very long.
      .replace(/(?<![,\s])[,\s]+$/, "")
      .trim()
  );
}

/**
 * Returns the record field with this name. Returns undefined if devices may not change the field, or if it doesn't
 * exist.
 */
export function fieldThatDevicesChange(name: string): AccountField | SharedField | undefined {
  return name === useCount.name ? useCount : sharedField(name);
}

/** A field's value, as a device sends it. */
export interface FieldUpdate {
  value: string;
  /** The last value that device and server had in common, as the base of a merge. Older apps don't send it. */
  common?: string | undefined;
  /** Id of the database that the device last logged in to. */
  database?: string | undefined;
  /** Number of this device's last update that the server has stored. */
  taken?: number | undefined;
}

export function mergedFieldValue(
  { value, common, database, taken }: FieldUpdate,
  field: AccountField | SharedField,
  kept: string,
  ownDatabase: string,
): string {
  if (!("mergeLists" in field) || (common === undefined && !field.isAlwaysMerged)) return value;
  // After a restore from a backup, the server's value may be older than the common one. So all entries of both values
  // are kept.
  if (database && database !== ownDatabase) return mergeWithoutBase(field, value, kept);
  return mergeValues(field, value, kept, common ?? null, taken);
}

/** Positions of the record fields that contain scores of lessons. Administrators may read them. */
export const scoreFields = modulesInRecordOrder.map((module) => sharedField(scores(module).field)!.position);

/** Removes commas and outer blanks from a value. They would shift the fields that follow in the record. */
export function withoutSeparators(value: string): string {
  return value.replaceAll(",", "").trim();
}
