// Knows which progress the server may lack. For each field the device stores a merge base: the last value
// that device and server both had. A value that differs from its merge base may not have reached the server.

import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { hasUnconfirmed, markConfirmed, markSent, mergeBaseFromServer } from "../progress/list-merge.ts";
import { numberIn } from "../progress/stored-list.ts";
import { mergeValues, mergeWithoutBase, type SyncedField, syncedFields } from "../progress/synced-fields.ts";
import {
  lastSequenceNumbers,
  nextSequenceNumber,
  type SequenceNumber,
  updateNumberOf,
} from "./sequence-numbers.ts";

export interface SentUpdate extends SequenceNumber {
  infoInCommon: string;
  database: string;
}

const baseKey = ({ name }: SyncedField) => `commonSTORE${name}`;

function storeBase(kept: KeyedTexts, field: SyncedField, text: string): void {
  // If the device has no room for the new value, the old one must go. With it, changes from other devices
  // would look like changes made here.
  if (!kept.set(baseKey(field), text)) kept.remove(baseKey(field));
}

/** The last value that device and server both had. Null before the first login on this device. */
export function mergeBase(kept: KeyedTexts, field: SyncedField): string | null {
  return kept.get(baseKey(field));
}

/** Stands for an unknown merge base, after the server has lost progress. */
const unknownBase = "?";

const recordIdKey = "databaseSTORE";

/**
 * A new id means that the server was restored from a backup, or that the account was removed and added again.
 * Progress that the record lacks was lost then, not deleted by another device.
 */
export function storeRecordId(kept: KeyedTexts, id: string | undefined): void {
  const before = kept.get(recordIdKey);
  // Older servers send no id.
  if (!numberIn(id) || id === before) return;
  if (before)
    for (const field of syncedFields)
      if (mergeBase(kept, field) !== null) storeBase(kept, field, unknownBase);
  kept.set(recordIdKey, id!);
}

/** A record's id is "5021-77": the numbers of the server's database and of the account. Old accounts have none. */
export function isOfNewAccount(kept: KeyedTexts, id: string): boolean {
  const before = kept.get(recordIdKey);
  return before !== null && numberIn(id) > 0 && before.split("-")[1] !== id.split("-")[1];
}

export function forgetSyncState(kept: KeyedTexts): void {
  for (const field of syncedFields) {
    kept.remove(baseKey(field));
    kept.remove(unconfirmedKey(field));
  }
}

const knownBase = (kept: KeyedTexts, field: SyncedField) => {
  const common = mergeBase(kept, field) ?? "";
  return common === unknownBase ? "" : common;
};

export function mergeWithServer(kept: KeyedTexts, field: SyncedField, onDevice: string, onServer: string) {
  const common = mergeBase(kept, field);
  return common === unknownBase
    ? mergeWithoutBase(field, onDevice, onServer)
    : mergeValues(field, onDevice, onServer, common);
}

/** Returns whether some changes are still unconfirmed. */
export function setMergeBaseFromServer(kept: KeyedTexts, field: SyncedField, onServer: string): boolean {
  const { mergeLists, onlyRises } = field;
  const common = onlyRises ? "" : mergeBaseFromServer(mergeLists, onServer, knownBase(kept, field));
  storeBase(kept, field, common);
  return hasUnconfirmed(common);
}

export function beginUpdate(
  kept: KeyedTexts,
  field: SyncedField,
  value: string,
  device: Pick<Platform, "scope" | "random">,
): SentUpdate {
  const isConfirmed = () => !syncedFields.some((field) => hasUnconfirmed(mergeBase(kept, field) ?? ""));
  const send = nextSequenceNumber(kept, device, isConfirmed);
  const infoInCommon = field.onlyRises
    ? ""
    : markSent(field.mergeLists, value, knownBase(kept, field), updateNumberOf(send));
  storeBase(kept, field, infoInCommon);
  kept.set(unconfirmedKey(field), String(updateNumberOf(send)));
  return { infoInCommon, ...send, database: kept.get(recordIdKey) ?? "" };
}

export function confirmUpdate(kept: KeyedTexts, field: SyncedField, send: SentUpdate): void {
  const isLast = numberIn(kept.get(unconfirmedKey(field)) ?? "") <= updateNumberOf(send);
  if (isLast) kept.remove(unconfirmedKey(field));
  const common = mergeBase(kept, field);
  if (common !== null && common !== unknownBase && !field.onlyRises)
    storeBase(kept, field, markConfirmed(field.mergeLists, common, updateNumberOf(send)));
}

/** Key of the number of a field's last update. It is stored until the server confirms the update. */
const unconfirmedKey = ({ name }: SyncedField) => `unconfirmedSTORE${name}`;

export function markUnconfirmed(kept: KeyedTexts, field: SyncedField): void {
  if (kept.get(unconfirmedKey(field)) === null) kept.set(unconfirmedKey(field), "0");
}

export function markSynced(kept: KeyedTexts, field: SyncedField, value: string): void {
  storeBase(kept, field, field.onlyRises ? "" : value);
  kept.remove(unconfirmedKey(field));
}

/** Whether the server has this value, and no other value is in flight. */
export function isConfirmed(kept: KeyedTexts, field: SyncedField, value: string): boolean {
  if (mergeBase(kept, field) !== value) return false;
  kept.remove(unconfirmedKey(field));
  return true;
}

export function unconfirmedFields(kept: KeyedTexts): SyncedField[] {
  return syncedFields.filter((field) => kept.get(unconfirmedKey(field)) !== null);
}

/** Returns a text that changes whenever any window sends an update or receives a confirmation. */
export function syncStateFingerprint(kept: KeyedTexts): string {
  return [lastSequenceNumbers(kept), ...unconfirmedFields(kept).map(({ name }) => name)].join();
}
