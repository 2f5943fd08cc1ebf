// Reads and changes the lists that the device stores for a learner, and sends them to the account server:
//
//   const levels = readStored(learner, lessonKnowledgeLevels("block"));
//   changeAndSend(learner, lessonKnowledgeLevels("block"), (levels) => withKnowledgeLevel(levels, 12, 3));
//
// Each change reads the list again, because another window may have changed it.

import type { Learner, StoredTexts } from "./learner.ts";
import type { RecordFieldName, RequestFieldName } from "./learner-record-fields.ts";

export interface StoredList<Value> {
  key: string;
  /**
   * `text` is "" if nothing is stored. Damaged entries must not throw errors: they are left out, or become
   * empty values.
   */
  parse(text: string): Value;
  /** Returns the text to store, or null to remove the key. */
  format(value: Value): string | null;
}

export interface SyncedList<Value, Name = RecordFieldName> extends StoredList<Value> {
  field: Name;
}

export function readStored<Value>(learner: Learner, list: StoredList<Value>): Value {
  return list.parse(learner.storedTexts.get(list.key) ?? "");
}

/**
 * Changes a list on the device, without sending it. Returns the stored list. If `change` returns the same list
 * object, nothing is written.
 */
export function changeStored<Value>(
  learner: Learner,
  list: StoredList<Value>,
  change: (value: Value) => Value,
): Value {
  const before = readStored(learner, list);
  const after = change(before);
  return after === before || store(learner, list, after) ? after : before;
}

/**
 * Changes a list on the device, and sends it to the account server. If the device's storage is full, the list stays
 * as it was, and nothing is sent.
 */
export function changeAndSend<Value>(
  learner: Learner,
  list: SyncedList<Value, RequestFieldName>,
  change: (value: Value) => Value,
): Value {
  const before = readStored(learner, list);
  const after = change(before);
  if (after === before || !store(learner, list, after)) return before;
  sendStored(learner, list);
  return after;
}

function sendStored<Value>(learner: Learner, list: SyncedList<Value, RequestFieldName>): void {
  learner.sendField(list.field, learner.storedTexts.get(list.key) ?? "");
}

function store<Value>(learner: Learner, list: StoredList<Value>, value: Value): boolean {
  return setOrRemoveText(learner.storedTexts, list.key, list.format(value));
}

export function setOrRemoveText(storedTexts: StoredTexts, key: string, text: string | null): boolean {
  if (text !== null) return storedTexts.set(key, text);
  storedTexts.remove(key);
  return true;
}

/** Returns the whole number at the beginning of a text, or 0. */
export function parseNumber(text: string | undefined): number {
  return Number.parseInt(text ?? "", 10) || 0;
}

/**
 * Returns the whole number at the beginning of a text. Returns 0 if it is negative or above `max`, which
 * happens in a damaged store or a forged request.
 */
export function parseNumberIfAtMost(text: string, max: number): number {
  const number = parseNumber(text);
  return number >= 0 && number <= max ? number : 0;
}

export function entriesOf(text: string, separator = ":"): string[] {
  return text === "" ? [] : text.split(separator);
}

/** Returns a copy with one item replaced. A list that is too short is extended with `filler`. */
export function withItemAt<Item>(items: readonly Item[], index: number, item: Item, filler: Item): Item[] {
  const longer = Array.from({ length: Math.max(items.length, index + 1) }, (_, i) => items[i] ?? filler);
  longer[index] = item;
  return longer;
}
