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

// A learner's record for one course language is a list of texts joined by ",". The app splits it at each "," that no
// blank follows.

export function isCourseLanguage(text: string): text is CourseLanguage {
  return (languageNames as readonly string[]).includes(text);
}

export function newRecord(name: string, isAdmin: boolean): string[] {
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
      // The lookbehind avoids a new search from every comma in a long row, which would take very long.
      .replace(/(?<![,\s])[,\s]+$/, "")
      .trim()
  );
}

/** Returns the record field with this name. Undefined if there is none, or if devices may not change it. */
export function fieldForDevices(name: string): AccountField | SharedField | undefined {
  return name === useCount.name ? useCount : sharedField(name);
}

/** A field's value, as a device sends it. */
export interface SentValue {
  value: string;
  /** The last value that device and server had in common. Older apps don't send it. */
  common?: string | undefined;
  /** Id of the database that the device last logged in to. */
  database?: string | undefined;
  /** Number of this device's last send that the server has stored. */
  taken?: number | undefined;
}

export function mergedValue(
  { value, common, database, taken }: SentValue,
  field: AccountField | SharedField,
  kept: string,
  ownDatabase: string,
): string {
  if (!("mergeLists" in field) || (common === undefined && !field.isAlwaysMerged)) return value;
  // The database was restored from a backup, so its value may be older than the common one. All entries of both are
  // kept.
  if (database && database !== ownDatabase) return mergeWithoutBase(field, value, kept);
  return mergeValues(field, value, kept, common ?? null, taken);
}

/** The fields with the scores of lessons, which administrators may read. */
export const scoreFields = modulesInRecordOrder.map((module) => sharedField(scores(module).field)!.position);

/** Removes commas and outer blanks, which would shift the fields that follow in the record. */
export function withoutSeparators(value: string): string {
  return value.replaceAll(",", "").trim();
}
