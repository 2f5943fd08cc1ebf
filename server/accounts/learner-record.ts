// A record is a text with a learner's progress in one course language. The app splits it at each comma that
// no blank follows.

import { learnerRecordFields, positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { moduleScores } from "../../app/progress/scores.ts";
import {
  findSyncedField,
  type LearnerRecordField,
  loginCountField,
  mergeFieldValues,
  mergeKeepingAllEntries,
  modulesInRecordOrder,
  type SyncedField,
  syncedFields,
} from "../../app/progress/synced-fields.ts";
import { type CourseLanguage, languageNames } from "../../course/language-basics.ts";
import type { ModuleKey } from "../../course/modules.ts";

export function isCourseLanguage(text: string): text is CourseLanguage {
  return (languageNames as readonly string[]).includes(text);
}

export function newLearnerRecord(name: string, isAdmin: boolean): string[] {
  const record = learnerRecordFields.map(() => "0");
  for (const { position, valueInNewAccount } of [loginCountField, ...syncedFields])
    record[position] = valueInNewAccount;
  record[positionInRecord("name")] = withSpacedCommas(name);
  record[positionInRecord("admin")] = isAdmin ? "yes" : "no";
  record[positionInRecord("teacherPlan")] = "";
  return record;
}

/**
 * Adds a blank after each comma, and removes commas at the end. The app splits a record at each comma that no
 * blank follows.
 */
export function withSpacedCommas(text: string): string {
  return (
    text
      .replace(/,\s*/g, ", ")
      // Searches only from the first comma in a long row of commas. A search from each of them would take very
      // long.
      .replace(/(?<![,\s])[,\s]+$/, "")
      .trim()
  );
}

export function findDeviceWritableField(name: string): LearnerRecordField | SyncedField | undefined {
  return name === loginCountField.name ? loginCountField : findSyncedField(name);
}

export interface FieldUpdate {
  value: string;
  /** The last value that device and server both had. Older apps don't send it. */
  mergeBase?: string | undefined;
  /**
   * The id that the record had at the device's last login. If the record has another id now, the server has
   * lost progress, and the entries of both sides are kept.
   */
  recordId?: string | undefined;
  /**
   * The number of this device's last update that the server has stored. Changes up to this number are not
   * merged again.
   */
  lastStoredUpdate?: number | undefined;
}

export function mergedFieldValue(
  { value, mergeBase, recordId, lastStoredUpdate }: FieldUpdate,
  field: LearnerRecordField | SyncedField,
  stored: string,
  currentRecordId: string,
): string {
  if (!("mergeLists" in field) || (mergeBase === undefined && !field.isAlwaysMerged)) return value;
  // The record has a new id if the database was restored from a backup. Then the server has lost progress, so
  // all entries of both values are kept.
  if (recordId && recordId !== currentRecordId) return mergeKeepingAllEntries(field, value, stored);
  return mergeFieldValues(field, value, stored, mergeBase ?? null, lastStoredUpdate);
}

export const positionOfScoresInRecord = (module: ModuleKey) =>
  findSyncedField(moduleScores(module).field)!.position;

/** Administrators may read these fields of their members' records. */
export const positionsOfAllScoresInRecord = modulesInRecordOrder.map(positionOfScoresInRecord);

/** Removes commas, because they would shift the fields that follow in the record. */
export function withoutCommas(value: string): string {
  return value.replaceAll(",", "").trim();
}
