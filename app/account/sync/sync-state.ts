// Stores what this device knows of the server's copy of the learner's progress. For each field it stores the merge base:
// the last value that device and server both had.
//
// Example: both have the list "5:0", and update 17 sends "5:3". Until the server confirms it, the merge base is "5:3~17",
// and then "5:3". Lists whose numbers only rise need none, because the higher number is always right.

import type { Platform } from "../../platform/platform.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import {
  hasUnconfirmedEntries,
  mergeBaseAfterConfirmation,
  mergeBaseAfterReceiving,
  mergeBaseAfterSending,
} from "../../progress/list-merge.ts";
import { parseNumber } from "../../progress/stored-list.ts";
import {
  mergeFieldValues,
  mergeKeepingAllEntries,
  type SyncedField,
  syncedFields,
} from "../../progress/synced-fields.ts";
import { lastUpdateIds, nextUpdateId, type UpdateIdFields, updateNumberOf } from "./sent-update-ids.ts";

const baseKey = ({ name }: SyncedField) => `commonSTORE${name}`;

/** Stored in place of all merge bases after the server has lost progress. */
const unknownBase = "?";

/**
 * Returns null before the first exchange with the server, or if the device's storage was too full for the merge base.
 */
export function storedMergeBase(storedTexts: StoredTexts, field: SyncedField): string | null {
  return storedTexts.get(baseKey(field));
}

function knownBase(storedTexts: StoredTexts, field: SyncedField): string {
  const base = storedMergeBase(storedTexts, field) ?? "";
  return base === unknownBase ? "" : base;
}

function storeBase(storedTexts: StoredTexts, field: SyncedField, text: string): void {
  // If the device's storage is full, removes the old value. An outdated value would make changes from other devices
  // look like changes made here.
  if (!storedTexts.set(baseKey(field), text)) storedTexts.remove(baseKey(field));
}

export function mergeWithServerValue(
  storedTexts: StoredTexts,
  field: SyncedField,
  onDevice: string,
  onServer: string,
): string {
  const base = storedMergeBase(storedTexts, field);
  return base === unknownBase
    ? mergeKeepingAllEntries(field, onDevice, onServer)
    : mergeFieldValues(field, onDevice, onServer, base);
}

/** Returns whether unconfirmed updates of this device may still overwrite the received value on the server. */
export function setMergeBaseFromServer(
  storedTexts: StoredTexts,
  field: SyncedField,
  onServer: string,
): boolean {
  const { mergeLists, onlyRises } = field;
  const base = onlyRises ? "" : mergeBaseAfterReceiving(mergeLists, onServer, knownBase(storedTexts, field));
  storeBase(storedTexts, field, base);
  return hasUnconfirmedEntries(base);
}

interface UpdateMergeFields extends UpdateIdFields {
  infoInCommon: string;
  database: string;
}

/** Call this before sending a value. Returns what the server needs to merge it. */
export function beginUpdate(
  storedTexts: StoredTexts,
  field: SyncedField,
  value: string,
  platform: Pick<Platform, "scope" | "random">,
): UpdateMergeFields {
  const areAllUpdatesConfirmed = !syncedFields.some((one) =>
    hasUnconfirmedEntries(knownBase(storedTexts, one)),
  );
  const updateId = nextUpdateId(storedTexts, platform, areAllUpdatesConfirmed);
  const number = updateNumberOf(updateId);
  const infoInCommon = field.onlyRises
    ? ""
    : mergeBaseAfterSending(field.mergeLists, value, knownBase(storedTexts, field), number);
  storeBase(storedTexts, field, infoInCommon);
  storedTexts.set(unconfirmedKey(field), String(number));
  return { infoInCommon, ...updateId, database: storedTexts.get(recordIdKey) ?? "" };
}

export function confirmUpdate(storedTexts: StoredTexts, field: SyncedField, update: UpdateMergeFields): void {
  const number = updateNumberOf(update);
  const isLast = parseNumber(storedTexts.get(unconfirmedKey(field)) ?? "") <= number;
  if (isLast) storedTexts.remove(unconfirmedKey(field));
  const base = knownBase(storedTexts, field);
  if (hasUnconfirmedEntries(base))
    storeBase(storedTexts, field, mergeBaseAfterConfirmation(field.mergeLists, base, number));
}

/**
 * This key exists while the server hasn't confirmed a field's last change. Its value is the number of the update, or
 * "0" if the change isn't sent yet.
 */
const unconfirmedKey = ({ name }: SyncedField) => `unconfirmedSTORE${name}`;

export function isFieldUnconfirmed(storedTexts: StoredTexts, field: SyncedField): boolean {
  return storedTexts.get(unconfirmedKey(field)) !== null;
}

export function unconfirmedFields(storedTexts: StoredTexts): SyncedField[] {
  return syncedFields.filter((field) => isFieldUnconfirmed(storedTexts, field));
}

export function markFieldUnconfirmed(storedTexts: StoredTexts, field: SyncedField): void {
  if (!isFieldUnconfirmed(storedTexts, field)) storedTexts.set(unconfirmedKey(field), "0");
}

export function markFieldSynced(storedTexts: StoredTexts, field: SyncedField, value: string): void {
  storeBase(storedTexts, field, field.onlyRises ? "" : value);
  storedTexts.remove(unconfirmedKey(field));
}

export function confirmIfServerHasValue(
  storedTexts: StoredTexts,
  field: SyncedField,
  value: string,
): boolean {
  if (storedMergeBase(storedTexts, field) !== value) return false;
  storedTexts.remove(unconfirmedKey(field));
  return true;
}

/** Returns a text that changes whenever any window sends an update or receives a confirmation. */
export function syncStateFingerprint(storedTexts: StoredTexts): string {
  return [lastUpdateIds(storedTexts), ...unconfirmedFields(storedTexts).map(({ name }) => name)].join();
}

export function forgetSyncState(storedTexts: StoredTexts): void {
  for (const field of syncedFields) {
    storedTexts.remove(baseKey(field));
    storedTexts.remove(unconfirmedKey(field));
  }
}

/** Under this key the device stores the id of the learner's record on the server, such as "5021-77". */
const recordIdKey = "databaseSTORE";

/**
 * Stores the id of the learner's record on the server. A new id means that the server has lost progress. Then marks
 * all merge bases as unknown, so that the next merge keeps the progress of both sides.
 */
export function storeRecordId(storedTexts: StoredTexts, id: string | undefined): void {
  const before = storedTexts.get(recordIdKey);
  // Does nothing if the id is missing, because older servers send none.
  if (!parseNumber(id) || id === before) return;
  if (before)
    for (const field of syncedFields)
      if (storedMergeBase(storedTexts, field) !== null) storeBase(storedTexts, field, unknownBase);
  storedTexts.set(recordIdKey, id!);
}

/**
 * Returns whether the e-mail address now belongs to another account: the record id "5021-77" is of account 77. Old
 * accounts have no number.
 */
export function isIdOfOtherAccount(storedTexts: StoredTexts, id: string): boolean {
  const before = storedTexts.get(recordIdKey);
  return before !== null && parseNumber(id) > 0 && before.split("-")[1] !== id.split("-")[1];
}
