// Keeps track of the progress that the server may lack. For each field the device stores a merge base: the last value
// that device and server both had. A value that differs from its merge base may not have reached the server.

import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import {
  hasUnconfirmedEntries,
  mergeBaseAfterConfirmation,
  mergeBaseAfterReceiving,
  mergeBaseAfterSending,
} from "../progress/list-merge.ts";
import { parseNumber } from "../progress/stored-list.ts";
import {
  mergeFieldValues,
  mergeKeepingAllEntries,
  type SyncedField,
  syncedFields,
} from "../progress/synced-fields.ts";
import { nextUpdateId, storedUpdateIds, type UpdateIdFields, updateNumberOf } from "./update-ids.ts";

interface UpdateMergeFields extends UpdateIdFields {
  infoInCommon: string;
  database: string;
}

const baseKey = ({ name }: SyncedField) => `commonSTORE${name}`;

function storeBase(storedTexts: StoredTexts, field: SyncedField, text: string): void {
  // If the device has no room for the new value, removes the old one. An outdated value would make changes from other
  // devices look like changes made here.
  if (!storedTexts.set(baseKey(field), text)) storedTexts.remove(baseKey(field));
}

/**
 * Returns the last value that device and server both had, or null if the device stores none. In "3~17", the 3 was sent
 * with update 17, which the server hasn't confirmed yet. Returns "" for lists whose numbers only rise, because the
 * higher number always wins.
 */
export function storedMergeBase(storedTexts: StoredTexts, field: SyncedField): string | null {
  return storedTexts.get(baseKey(field));
}

/**
 * Stored in place of a merge base (the last value that device and server both had) after the server has lost progress.
 */
const unknownBase = "?";

const recordIdKey = "databaseSTORE";

/**
 * Stores the id of the learner's record on the server. If the id has changed, the server has lost progress: it was
 * restored from a backup, or the account was removed and added again. Then marks all merge bases as unknown, so that the
 * next merge keeps the progress of both sides.
 */
export function storeRecordId(storedTexts: StoredTexts, id: string | undefined): void {
  const before = storedTexts.get(recordIdKey);
  // Older servers send no id.
  if (!parseNumber(id) || id === before) return;
  if (before)
    for (const field of syncedFields)
      if (storedMergeBase(storedTexts, field) !== null) storeBase(storedTexts, field, unknownBase);
  storedTexts.set(recordIdKey, id!);
}

/**
 * Returns whether the e-mail address belongs to another account than at the last login on this device. Compares the
 * account's number, which is 77 in the record id "5021-77". Old accounts have no number, and can't be told apart.
 */
export function isIdOfOtherAccount(storedTexts: StoredTexts, id: string): boolean {
  const before = storedTexts.get(recordIdKey);
  return before !== null && parseNumber(id) > 0 && before.split("-")[1] !== id.split("-")[1];
}

export function forgetSyncState(storedTexts: StoredTexts): void {
  for (const field of syncedFields) {
    storedTexts.remove(baseKey(field));
    storedTexts.remove(unconfirmedKey(field));
  }
}

const knownBase = (storedTexts: StoredTexts, field: SyncedField) => {
  const base = storedMergeBase(storedTexts, field) ?? "";
  return base === unknownBase ? "" : base;
};

export function mergeWithServerValue(
  storedTexts: StoredTexts,
  field: SyncedField,
  onDevice: string,
  onServer: string,
) {
  const base = storedMergeBase(storedTexts, field);
  return base === unknownBase
    ? mergeKeepingAllEntries(field, onDevice, onServer)
    : mergeFieldValues(field, onDevice, onServer, base);
}

/**
 * Stores the server's value as the last one that device and server both had. Returns whether the server has yet to
 * confirm changes made here.
 */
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

export function beginUpdate(
  storedTexts: StoredTexts,
  field: SyncedField,
  value: string,
  platform: Pick<Platform, "scope" | "random">,
): UpdateMergeFields {
  const isAllConfirmed = () =>
    !syncedFields.some((field) => hasUnconfirmedEntries(storedMergeBase(storedTexts, field) ?? ""));
  const updateId = nextUpdateId(storedTexts, platform, isAllConfirmed);
  const infoInCommon = field.onlyRises
    ? ""
    : mergeBaseAfterSending(field.mergeLists, value, knownBase(storedTexts, field), updateNumberOf(updateId));
  storeBase(storedTexts, field, infoInCommon);
  storedTexts.set(unconfirmedKey(field), String(updateNumberOf(updateId)));
  return { infoInCommon, ...updateId, database: storedTexts.get(recordIdKey) ?? "" };
}

export function confirmUpdate(storedTexts: StoredTexts, field: SyncedField, update: UpdateMergeFields): void {
  const isLast = parseNumber(storedTexts.get(unconfirmedKey(field)) ?? "") <= updateNumberOf(update);
  if (isLast) storedTexts.remove(unconfirmedKey(field));
  const base = storedMergeBase(storedTexts, field);
  if (base !== null && base !== unknownBase && !field.onlyRises)
    storeBase(storedTexts, field, mergeBaseAfterConfirmation(field.mergeLists, base, updateNumberOf(update)));
}

/**
 * This key exists while the server hasn't confirmed a field's last change. Its value is the number of the update, or
 * "0" if the change isn't sent yet.
 */
const unconfirmedKey = ({ name }: SyncedField) => `unconfirmedSTORE${name}`;

export function markFieldUnconfirmed(storedTexts: StoredTexts, field: SyncedField): void {
  if (!isFieldUnconfirmed(storedTexts, field)) storedTexts.set(unconfirmedKey(field), "0");
}

export function markFieldSynced(storedTexts: StoredTexts, field: SyncedField, value: string): void {
  storeBase(storedTexts, field, field.onlyRises ? "" : value);
  storedTexts.remove(unconfirmedKey(field));
}

/** Returns whether the server has the value already. If so, the field no longer counts as unconfirmed. */
export function confirmIfUnchanged(storedTexts: StoredTexts, field: SyncedField, value: string): boolean {
  if (storedMergeBase(storedTexts, field) !== value) return false;
  storedTexts.remove(unconfirmedKey(field));
  return true;
}

export function isFieldUnconfirmed(storedTexts: StoredTexts, field: SyncedField): boolean {
  return storedTexts.get(unconfirmedKey(field)) !== null;
}

export function unconfirmedFields(storedTexts: StoredTexts): SyncedField[] {
  return syncedFields.filter((field) => isFieldUnconfirmed(storedTexts, field));
}

/** Returns a text that changes whenever any window sends an update or receives a confirmation. */
export function syncStateFingerprint(storedTexts: StoredTexts): string {
  return [storedUpdateIds(storedTexts), ...unconfirmedFields(storedTexts).map(({ name }) => name)].join();
}
