import { entriesOf, numberIn } from "./stored-list.ts";

// What the learner changed on one device meets what others changed meanwhile. A device keeps of every list what it
// and the server last had in common, and sends it along: only entries that differ from it are taken over.
//
// Phone and laptop have "5:0". The laptop makes it "6:0", and the phone "5:2", which it sends with "5:0" in common: the
// server takes over the 2 alone, and has "6:2".
//
// Until the server has confirmed a change, its entry in common is the value sent and the number of that send, "3~17".
// The server knows which sends of the device it has taken, and takes none of their changes twice: another device may
// have changed the entry again since.

/** Makes one entry of three; what a list lacks is "0". */
export type MergeEntry = (ours: string, theirs: string, common: string) => string;

/** Makes one list of three, entry by entry. */
export type MergeLists = (ours: string, theirs: string, common: string, choose: MergeEntry) => string;

function parseBaseEntry(entry: string): { value: string; turn: number } {
  const [, value = entry, turn = "0"] = /^(.*)~(\d+)$/s.exec(entry) ?? [];
  return { value, turn: Number(turn) };
}

/** Takes our changes into their list, but for those of sends that were `taken` before. */
export function mergeChanges(combine: MergeLists, ours: string, theirs: string, common: string, taken = 0) {
  return combine(ours, theirs, common, (our, their, known) => {
    const { value, turn } = parseBaseEntry(known);
    return our !== value || turn > taken ? our : their;
  });
}

/** What is in common while a list is on its way. */
export function markSent(combine: MergeLists, list: string, common: string, turn: number): string {
  return combine(list, common, common, (entry, _, known) =>
    entry === parseBaseEntry(known).value ? known : `${entry}~${turn}`,
  );
}

/** The server has taken a send, and with it all before. */
export function markConfirmed(combine: MergeLists, common: string, confirmed: number): string {
  return combine(common, common, common, (_, __, known) => {
    const { value, turn } = parseBaseEntry(known);
    return turn <= confirmed ? value : known;
  });
}

/** What is in common when the device has taken over the server's list: changes on their way may still arrive. */
export function baseFromServer(combine: MergeLists, onServer: string, common: string): string {
  return combine(common, onServer, common, (_, entry, known) =>
    parseBaseEntry(known).turn > 0 ? known : entry,
  );
}

/** Whether sends wait for their confirmation. */
export function hasUnconfirmed(common: string): boolean {
  return /~\d/.test(common);
}

/** Lists with an entry for every lesson, sound or setting. Where ours is empty or ends early, it says nothing. */
export const mergeByPosition: MergeLists = (ours, theirs, common, choose) => {
  const [now, others, before] = [entriesOf(ours), entriesOf(theirs), entriesOf(common)];
  return Array.from({ length: Math.max(now.length, others.length) }, (_, place) => {
    const other = others[place] ?? "0";
    return now[place] ? choose(now[place], other, before[place] || "0") : other;
  }).join(":");
};

/** Entries that have names, in the order of their lists. One that is missing was taken out, and is "0". */
export type NamedEntries = ReadonlyMap<string, string>;

export function mergeByName(
  ours: NamedEntries,
  theirs: NamedEntries,
  common: NamedEntries,
  choose: MergeEntry,
): [name: string, entry: string][] {
  const names = new Set([...ours.keys(), ...theirs.keys(), ...common.keys()]);
  const entryIn = (list: NamedEntries, name: string) => list.get(name) ?? "0";
  return [...names]
    .map((name): [string, string] => [
      name,
      choose(entryIn(ours, name), entryIn(theirs, name), entryIn(common, name)),
    ])
    .filter(([, entry]) => entry !== "0");
}

// Which of two entries holds when nobody knows what both sides had before.

/** Part by part the larger number: of "90|40" and "80|60|10" it makes "90|60|10". What is no number gives way. */
export const keepLarger: MergeEntry = (ours, theirs) => {
  const [parts, others] = [ours.split("|"), theirs.split("|")];
  const most = parts.length > others.length ? parts : others;
  return most.map((_, place) => largerNumber(parts[place], others[place])).join("|");
};

function largerNumber(our = "", their = ""): string {
  return Number.parseInt(our, 10) >= numberIn(their) ? our : their || our;
}

export const keepOurs: MergeEntry = (ours) => ours;
/** Unless they have none. */
export const keepTheirs: MergeEntry = (ours, theirs) => (theirs === "0" ? ours : theirs);
/** An entry that one side lacks is the other's. */
export const keepExisting =
  (choose: MergeEntry): MergeEntry =>
  (ours, theirs, common) =>
    ours === "0" ? theirs : theirs === "0" ? ours : choose(ours, theirs, common);
