// Merges lists that were changed on several devices. A device sends its list together with the merge base: the
// last list that the device and the server both had. The server takes over only the entries that the device has
// changed since then.
//
// Example: the server has "6:0". A phone sends the list "5:2" with the merge base "5:0". The phone has changed
// only the second entry, so the server stores "6:2".
//
// In the merge base, "3~17" is the value 3 that the device has sent with update 17, and that the server hasn't
// confirmed yet. If update 17 arrives twice, the server sees this number, and keeps newer changes from other
// devices.

import { entriesOf, parseNumber } from "./stored-list.ts";

/**
 * Merges one entry of two lists. `base` is the value that both lists had before they were changed. A missing
 * entry is "0".
 */
export type EntryMerger = (ours: string, theirs: string, base: string) => string;

/** Merges two lists entry by entry. `mergeEntry` chooses the value of each entry. */
export type ListMerger = (ours: string, theirs: string, base: string, mergeEntry: EntryMerger) => string;

function parseBaseEntry(entry: string): { value: string; updateNumber: number } {
  const [, value = entry, updateNumber = "0"] = /^(.*)~(\d+)$/s.exec(entry) ?? [];
  return { value, updateNumber: Number(updateNumber) };
}

/**
 * Returns `theirs` with the entries that `ours` has changed since `base`. Changes up to `lastStoredUpdate` are in
 * `theirs` already.
 */
export function applyOurChanges(
  mergeLists: ListMerger,
  ours: string,
  theirs: string,
  base: string,
  lastStoredUpdate = 0,
) {
  return mergeLists(ours, theirs, base, (ourEntry, theirEntry, baseEntry) => {
    const { value, updateNumber } = parseBaseEntry(baseEntry);
    const isChanged = ourEntry !== value;
    const isUnstored = updateNumber > lastStoredUpdate;
    return isChanged || isUnstored ? ourEntry : theirEntry;
  });
}

/**
 * Returns the merge base after sending a list. Each changed entry gets the number of the update: "3~17" is the
 * value 3, sent with update 17.
 */
export function mergeBaseAfterSending(
  mergeLists: ListMerger,
  list: string,
  base: string,
  updateNumber: number,
): string {
  return mergeLists(list, base, base, (entry, _, baseEntry) =>
    entry === parseBaseEntry(baseEntry).value ? baseEntry : `${entry}~${updateNumber}`,
  );
}

/** Returns the merge base without the numbers of confirmed updates: "3~17" becomes "3". */
export function mergeBaseAfterConfirmation(
  mergeLists: ListMerger,
  base: string,
  confirmedUpdate: number,
): string {
  return mergeLists(base, base, base, (_, __, baseEntry) => {
    const { value, updateNumber } = parseBaseEntry(baseEntry);
    return updateNumber <= confirmedUpdate ? value : baseEntry;
  });
}

/**
 * Returns the merge base after receiving the server's list. Entries that were sent but not confirmed stay as
 * they are, because their updates may still arrive.
 */
export function mergeBaseAfterReceiving(mergeLists: ListMerger, onServer: string, base: string): string {
  return mergeLists(base, onServer, base, (_, entry, baseEntry) =>
    parseBaseEntry(baseEntry).updateNumber > 0 ? baseEntry : entry,
  );
}

export function hasUnconfirmedEntries(base: string): boolean {
  return /~\d/.test(base);
}

/**
 * Merges lists in which each position has a fixed meaning, such as lesson 5. If an entry is empty or missing in
 * `ours`, the one in `theirs` is taken.
 */
export const mergeByPosition: ListMerger = (ours, theirs, base, mergeEntry) => {
  const [ourEntries, theirEntries, baseEntries] = [entriesOf(ours), entriesOf(theirs), entriesOf(base)];
  return Array.from({ length: Math.max(ourEntries.length, theirEntries.length) }, (_, index) => {
    const [ourEntry, theirEntry = "0"] = [ourEntries[index], theirEntries[index]];
    return ourEntry ? mergeEntry(ourEntry, theirEntry, baseEntries[index] || "0") : theirEntry;
  }).join(":");
};

/** For example, the number of copies of each flash card. A name that isn't in the map has the entry "0". */
export type EntriesByName = ReadonlyMap<string, string>;

export function mergeByName(
  ours: EntriesByName,
  theirs: EntriesByName,
  base: EntriesByName,
  mergeEntry: EntryMerger,
): [name: string, entry: string][] {
  const names = new Set([...ours.keys(), ...theirs.keys(), ...base.keys()]);
  const entryIn = (list: EntriesByName, name: string) => list.get(name) ?? "0";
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
  return most.map((_, index) => largerNumber(parts[index], others[index])).join("|");
};

function largerNumber(one = "", other = ""): string {
  return Number.parseInt(one, 10) >= parseNumber(other) ? one : other || one;
}

export const keepOurs: EntryMerger = (ours) => ours;
export const keepTheirsUnlessMissing: EntryMerger = (ours, theirs) => (theirs === "0" ? ours : theirs);
/** If one entry is "0" (missing), returns the other one. Otherwise `mergeEntry` decides. */
export const mergeUnlessMissing =
  (mergeEntry: EntryMerger): EntryMerger =>
  (ours, theirs, base) =>
    ours === "0" ? theirs : theirs === "0" ? ours : mergeEntry(ours, theirs, base);
