import type { Platform } from "../platform/platform.ts";
import { mergeValues, mergeWithoutBase, type SharedField, sharedFields } from "../progress/account-fields.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { baseFromServer, hasUnconfirmed, markConfirmed, markSent } from "../progress/list-merge.ts";
import { numberIn } from "../progress/stored-list.ts";
import { lastSend, nextSend, numberOf, type SendNumber } from "./send-numbers.ts";

// For each field the device keeps the last value that it and the server both had. Where its own list differs from that
// value, the server may not know the change yet. There is no other queue of unsent changes.

/** What is sent along with a field's value. */
export interface Send extends SendNumber {
  infoInCommon: string;
  /** The name of the server's database, as the device knows it. */
  database: string;
}

const baseKey = ({ name }: SharedField) => `commonSTORE${name}`;

function storeBase(kept: KeyedTexts, field: SharedField, text: string): void {
  // On a full device the older text must go: compared with it, changes of other devices would look like this one's.
  if (!kept.set(baseKey(field), text)) kept.remove(baseKey(field));
}

/** Null before the first login on this device. */
export function mergeBase(kept: KeyedTexts, field: SharedField): string | null {
  return kept.get(baseKey(field));
}

/** Replaces the value in common when the server was restored from a backup, and may not have that value any more. */
const unknownBase = "?";

const databaseNameKey = "databaseSTORE";

/**
 * A login brings the name of the server's database. A new name means that the server was restored from a backup. An entry
 * that only the device has was lost there then, and not deleted by another device.
 */
export function storeDatabaseName(kept: KeyedTexts, name: string | undefined): void {
  const before = kept.get(databaseNameKey);
  // Older servers have none.
  if (!numberIn(name) || name === before) return;
  if (before)
    for (const field of sharedFields)
      if (mergeBase(kept, field) !== null) storeBase(kept, field, unknownBase);
  kept.set(databaseNameKey, name!);
}

const knownBase = (kept: KeyedTexts, field: SharedField) => {
  const common = mergeBase(kept, field) ?? "";
  return common === unknownBase ? "" : common;
};

/** Merges the device's value with the server's. */
export function mergeWithServer(kept: KeyedTexts, field: SharedField, onDevice: string, onServer: string) {
  const common = mergeBase(kept, field);
  return common === unknownBase
    ? mergeWithoutBase(field, onDevice, onServer)
    : mergeValues(field, onDevice, onServer, common);
}

/** Stores the server's value as the one in common. Returns whether some changes are still unconfirmed. */
export function storeServerValue(kept: KeyedTexts, field: SharedField, onServer: string): boolean {
  const { mergeLists, onlyRises } = field;
  const common = onlyRises ? "" : baseFromServer(mergeLists, onServer, knownBase(kept, field));
  storeBase(kept, field, common);
  return hasUnconfirmed(common);
}

export function beginSend(
  kept: KeyedTexts,
  field: SharedField,
  value: string,
  device: Pick<Platform, "scope" | "random">,
): Send {
  const isConfirmed = () => !sharedFields.some((field) => hasUnconfirmed(mergeBase(kept, field) ?? ""));
  const send = nextSend(kept, device, isConfirmed);
  const infoInCommon = field.onlyRises
    ? ""
    : markSent(field.mergeLists, value, knownBase(kept, field), numberOf(send));
  storeBase(kept, field, infoInCommon);
  kept.set(unconfirmedKey(field), String(numberOf(send)));
  return { infoInCommon, ...send, database: kept.get(databaseNameKey) ?? "" };
}

export function confirmSend(kept: KeyedTexts, field: SharedField, send: Send): void {
  const isLast = numberIn(kept.get(unconfirmedKey(field)) ?? "") <= numberOf(send);
  if (isLast) kept.remove(unconfirmedKey(field));
  const common = mergeBase(kept, field);
  if (common !== null && common !== unknownBase && !field.onlyRises)
    storeBase(kept, field, markConfirmed(field.mergeLists, common, numberOf(send)));
}

/** The number of the field's last send. Removed when the server confirms it. */
const unconfirmedKey = ({ name }: SharedField) => `unconfirmedSTORE${name}`;

/** For a field that is sent after a delay: the page may be left before. */
export function markUnconfirmed(kept: KeyedTexts, field: SharedField): void {
  if (kept.get(unconfirmedKey(field)) === null) kept.set(unconfirmedKey(field), "0");
}

/** Whether the server has this value, and no other one is in flight. */
export function isConfirmed(kept: KeyedTexts, field: SharedField, value: string): boolean {
  if (mergeBase(kept, field) !== value) return false;
  kept.remove(unconfirmedKey(field));
  return true;
}

/** Fields whose last send was never confirmed: there was no connection, or the page was left first. */
export function unconfirmedFields(kept: KeyedTexts): SharedField[] {
  return sharedFields.filter((field) => kept.get(unconfirmedKey(field)) !== null);
}

/** Changes with every send and every confirmation, from any window of the device. */
export function sendState(kept: KeyedTexts): string {
  return [lastSend(kept), ...unconfirmedFields(kept).map(({ name }) => name)].join();
}
