import type { Learner } from "./learner.ts";
import type { FieldName, SentName } from "./record-fields.ts";

// How to use a stored list. Read it:      const levels = readKept(learner, stars("block"));
// Change it and tell the server:          changeAndSend(learner, stars("block"), (levels) => withStars(levels, 12, 3));
// A list is read again at every change, because a second window may have changed it meanwhile.

/** A list that the device keeps for a learner, as text under a key. */
export interface StoredList<Value> {
  key: string;
  /** An absent list is parsed from "". What is missing or damaged reads as nothing yet. */
  parse(text: string): Value;
  /** Null: there is nothing to keep, and the key goes. */
  format(value: Value): string | null;
}

/** A stored list that the account server keeps too, always as a whole. */
export interface SentList<Value, Name = FieldName> extends StoredList<Value> {
  field: Name;
}

type LearnerStore = Pick<Learner, "kept">;
export type ProgressSender = Pick<Learner, "kept" | "updateDatabase">;

export function readStored<Value>(learner: LearnerStore, list: StoredList<Value>): Value {
  return list.parse(learner.kept.get(list.key) ?? "");
}

/**
 * Reads, changes and writes a list in one step, and returns what the device keeps then. A change that returns the
 * value it was given writes nothing.
 */
export function changeStored<Value>(
  learner: LearnerStore,
  list: StoredList<Value>,
  change: (value: Value) => Value,
): Value {
  const before = readStored(learner, list);
  const after = change(before);
  return after === before || store(learner, list, after) ? after : before;
}

/** As `changeKept`; what was changed is also sent to the account server, but never what the device can't keep. */
export function changeAndSend<Value>(
  learner: ProgressSender,
  list: SentList<Value, SentName>,
  change: (value: Value) => Value,
): Value {
  const before = readStored(learner, list);
  const after = change(before);
  if (after === before || !store(learner, list, after)) return before;
  sendStored(learner, list);
  return after;
}

/** Sends a list as the device keeps it. */
function sendStored<Value>(learner: ProgressSender, list: SentList<Value, SentName>): void {
  learner.updateDatabase(list.field, learner.kept.get(list.key) ?? "");
}

function store<Value>(learner: LearnerStore, list: StoredList<Value>, value: Value): boolean {
  return setOrRemove(learner, list.key, list.format(value));
}

/** False when the device has no room for the text. */
export function setOrRemove({ kept }: LearnerStore, key: string, text: string | null): boolean {
  if (text !== null) return kept.set(key, text);
  kept.remove(key);
  return true;
}

/** The whole number that a text begins with; 0 without one. */
export function numberIn(text: string | undefined): number {
  return Number.parseInt(text ?? "", 10) || 0;
}

/** As `numberIn`; also 0 for what can't be true, which a damaged store or a forged request may hold. */
export function numberUpTo(most: number, text: string): number {
  const number = numberIn(text);
  return number >= 0 && number <= most ? number : 0;
}

/** The entries of a list text; none for an absent or empty list. */
export function entriesOf(text: string, separator = ":"): string[] {
  return text === "" ? [] : text.split(separator);
}

/** A copy with one item set; items that were missing before it are filled in. */
export function withItem<Item>(items: readonly Item[], index: number, item: Item, filler: Item): Item[] {
  const longer = Array.from({ length: Math.max(items.length, index + 1) }, (_, i) => items[i] ?? filler);
  longer[index] = item;
  return longer;
}
