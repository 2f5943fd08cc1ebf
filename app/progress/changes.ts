import { entriesOf } from "./list.ts";

// What the learner changed on one device meets what others changed meanwhile. A device keeps of every list what it
// and the server last had in common, and sends it along: only entries that differ from it are taken over.
//
// Until the server has confirmed a change, its entry in common is the value sent and the number of that send, "3~17".
// The server knows which sends of the device it has taken, and takes none of their changes twice: another device may
// have changed the entry again since.

/** Makes one entry of three; what a list lacks is "0". */
export type Choose = (ours: string, theirs: string, common: string) => string;

/** Makes one list of three, entry by entry. */
export type Combine = (ours: string, theirs: string, common: string, choose: Choose) => string;

function sent(entry: string): { value: string; turn: number } {
  const [, value = entry, turn = "0"] = /^(.*)~(\d+)$/s.exec(entry) ?? [];
  return { value, turn: Number(turn) };
}

/** Takes our changes into their list, but for those of sends that were `taken` before. */
export function withChanges(combine: Combine, ours: string, theirs: string, common: string, taken = 0) {
  return combine(ours, theirs, common, (our, their, known) => {
    const { value, turn } = sent(known);
    return our !== value || turn > taken ? our : their;
  });
}

/** What is in common while a list is on its way. */
export function withSend(combine: Combine, list: string, common: string, turn: number): string {
  return combine(list, common, common, (entry, _, known) =>
    entry === sent(known).value ? known : `${entry}~${turn}`,
  );
}

/** The server has taken a send, and with it all before. */
export function withConfirmed(combine: Combine, common: string, confirmed: number): string {
  return combine(common, common, common, (_, __, known) => {
    const { value, turn } = sent(known);
    return turn <= confirmed ? value : known;
  });
}

/** What is in common when the device has taken over the server's list: changes on their way may still arrive. */
export function withRecord(combine: Combine, onServer: string, common: string): string {
  return combine(common, onServer, common, (_, entry, known) => (sent(known).turn > 0 ? known : entry));
}

/** Whether sends wait for their confirmation. */
export function isUnsure(common: string): boolean {
  return /~\d/.test(common);
}

/** Lists with an entry for every lesson, sound or setting. Where ours is empty or ends early, it says nothing. */
export const byPlace: Combine = (ours, theirs, common, choose) => {
  const [now, others, before] = [entriesOf(ours), entriesOf(theirs), entriesOf(common)];
  return Array.from({ length: Math.max(now.length, others.length) }, (_, place) => {
    const other = others[place] ?? "0";
    return now[place] ? choose(now[place], other, before[place] || "0") : other;
  }).join(":");
};

const partsOfDay = 7;

/** The calendar: each goal of a day is an entry. No day is ever taken out. */
export const byDay: Combine = (ours, theirs, common, choose) => {
  const [before, days] = [daysIn(common), daysIn(theirs)];
  for (const [key, flags] of daysIn(ours)) {
    days.set(key, byPlace(flags, days.get(key) ?? "", before.get(key) ?? "", choose));
  }
  return [...days].map(([key, flags]) => `${key}:${flags}`).join(":");
};

function daysIn(calendar: string): Map<string, string> {
  const items = entriesOf(calendar);
  const days = new Map<string, string>();
  for (let start = 0; start + partsOfDay <= items.length; start += partsOfDay) {
    days.set(items[start]!, items.slice(start + 1, start + partsOfDay).join(":"));
  }
  return days;
}

/** Entries that have names, in the order of their lists. One that is missing was taken out, and is "0". */
type Named = ReadonlyMap<string, string>;

function byName(ours: Named, theirs: Named, common: Named, choose: Choose): [name: string, entry: string][] {
  const names = new Set([...ours.keys(), ...theirs.keys(), ...common.keys()]);
  const entryIn = (list: Named, name: string) => list.get(name) ?? "0";
  return [...names]
    .map((name): [string, string] => [
      name,
      choose(entryIn(ours, name), entryIn(theirs, name), entryIn(common, name)),
    ])
    .filter(([, entry]) => entry !== "0");
}

/** Flash cards, with how often each is shown. */
export const byCard: Combine = (ours, theirs, common, choose) =>
  byName(cardsIn(ours), cardsIn(theirs), cardsIn(common), choose)
    .map(([card, times]) => (times === "1" ? card : `${card}|${times}`))
    .join(":");

/** What is no card, like the "0" of an empty deck, is left out. */
function cardsIn(deck: string): Named {
  return new Map(
    entriesOf(deck).flatMap((entry): [string, string][] => {
      const [lesson, item, category, times = "1"] = entry.split("|");
      return category ? [[`${lesson}|${item}|${category}`, times]] : [];
    }),
  );
}

/** The resume record: the item at which each lesson was left, how far menus were scrolled, and the last screen. */
export const byLesson: Combine = (ours, theirs, common, choose) => {
  const [now, others, before] = [resumeIn(ours), resumeIn(theirs), resumeIn(common)];
  const lessons = byName(now.lessons, others.lessons, before.lessons, choose);
  return [
    lessons.map(([lesson, item]) => `${lesson}|${item}`).join(":") || "0",
    choose(now.scrolled, others.scrolled, before.scrolled),
    choose(now.screen, others.screen, before.screen),
  ].join(":");
};

function resumeIn(record: string) {
  const parts = record.split(":");
  const [screen = "0", scrolled = "0"] = [parts.pop(), parts.pop()];
  const lessons = parts.filter((entry) => entry.includes("|"));
  return { lessons: new Map(lessons.map((entry) => entry.split("|") as [string, string])), scrolled, screen };
}
