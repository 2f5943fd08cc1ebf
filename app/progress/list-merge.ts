// Merges lists that were changed on several devices. Each device stores a merge base: the last list that it and
// the server both had. It sends the base along, and the server takes over only the entries that differ from it.
//
// Example: phone and laptop have "5:0". The laptop changes it to "6:0". The phone changes it to "5:2", and sends
// that with the base "5:0". The server takes over only the 2, and has "6:2".
//
// Until the server confirms an update, the merge base holds the value sent and the update's number: "3~17". If
// the update arrives twice, the server knows its number, and doesn't undo later changes from other devices.

import { entriesOf, numberIn } from "./stored-list.ts";

/** `base` is the last value that both devices had. A missing entry is "0". */
export type EntryMerger = (ours: string, theirs: string, base: string) => string;

export type ListMerger = (ours: string, theirs: string, base: string, mergeEntry: EntryMerger) => string;

function parseBaseEntry(entry: string): { value: string; turn: number } {
  const [, value = entry, turn = "0"] = /^(.*)~(\d+)$/s.exec(entry) ?? [];
  return { value, turn: Number(turn) };
}

/**
 * Applies our changes to their list. `taken` is the number of our last update that their list already
 * contains.
 */
export function mergeChanges(mergeLists: ListMerger, ours: string, theirs: string, base: string, taken = 0) {
  return mergeLists(ours, theirs, base, (our, their, known) => {
    const { value, turn } = parseBaseEntry(known);
    return our !== value || turn > taken ? our : their;
  });
}

/** Returns the merge base after sending a list. Each changed entry gets the number of the update: "3~17". */
export function markSent(mergeLists: ListMerger, list: string, base: string, turn: number): string {
  return mergeLists(list, base, base, (entry, _, known) =>
    entry === parseBaseEntry(known).value ? known : `${entry}~${turn}`,
  );
}

/** Removes the marks of confirmed updates from the merge base: "3~17" becomes "3". */
export function markConfirmed(mergeLists: ListMerger, base: string, confirmed: number): string {
  return mergeLists(base, base, base, (_, __, known) => {
    const { value, turn } = parseBaseEntry(known);
    return turn <= confirmed ? value : known;
  });
}

/**
 * Returns the merge base after receiving the server's list. Unconfirmed entries stay, because their updates
 * may still arrive.
 */
export function mergeBaseFromServer(mergeLists: ListMerger, onServer: string, base: string): string {
  return mergeLists(base, onServer, base, (_, entry, known) =>
    parseBaseEntry(known).turn > 0 ? known : entry,
  );
}

export function hasUnconfirmedEntries(base: string): boolean {
  return /~\d/.test(base);
}

/** For lists with an entry for every lesson, sound or setting. Where ours is empty, theirs is kept. */
export const mergeByPosition: ListMerger = (ours, theirs, base, mergeEntry) => {
  const [now, others, before] = [entriesOf(ours), entriesOf(theirs), entriesOf(base)];
  return Array.from({ length: Math.max(now.length, others.length) }, (_, place) => {
    const other = others[place] ?? "0";
    return now[place] ? mergeEntry(now[place], other, before[place] || "0") : other;
  }).join(":");
};

/** A missing entry was removed, and counts as "0". */
export type NamedEntries = ReadonlyMap<string, string>;

export function mergeByName(
  ours: NamedEntries,
  theirs: NamedEntries,
  base: NamedEntries,
  mergeEntry: EntryMerger,
): [name: string, entry: string][] {
  const names = new Set([...ours.keys(), ...theirs.keys(), ...base.keys()]);
  const entryIn = (list: NamedEntries, name: string) => list.get(name) ?? "0";
  return [...names]
    .map((name): [string, string] => [
      name,
      mergeEntry(entryIn(ours, name), entryIn(theirs, name), entryIn(base, name)),
    ])
    .filter(([, entry]) => entry !== "0");
}

/** Keeps the larger number of each part: "90|40" and "80|60|10" become "90|60|10". */
export const keepLarger: EntryMerger = (ours, theirs) => {
  const [parts, others] = [ours.split("|"), theirs.split("|")];
  const most = parts.length > others.length ? parts : others;
  return most.map((_, place) => largerNumber(parts[place], others[place])).join("|");
};

function largerNumber(our = "", their = ""): string {
  return Number.parseInt(our, 10) >= numberIn(their) ? our : their || our;
}

export const keepOurs: EntryMerger = (ours) => ours;
export const keepTheirs: EntryMerger = (ours, theirs) => (theirs === "0" ? ours : theirs);
/** If only one side has an entry, it stays. If both have it, `mergeEntry` decides. */
export const mergeUnlessMissing =
  (mergeEntry: EntryMerger): EntryMerger =>
  (ours, theirs, base) =>
    ours === "0" ? theirs : theirs === "0" ? ours : mergeEntry(ours, theirs, base);
