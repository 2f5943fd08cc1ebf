import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";

// Every send carries the device's name and a number that only grows. The server ignores a number that it has seen, or
// one lower than that: a retry, or a request that was overtaken by a later one.

export interface SendNumber {
  /** "name|number" */
  turn: string;
  /** The last sends under former names, joined by ":". The server may have taken them without the device knowing. */
  earlierTurns: string;
}

export const numberOf = ({ turn }: Pick<SendNumber, "turn">) => numberIn(turn.split("|")[1]);

/** The last send, then the last ones under former names: "c3|40:b2|25". */
const key = "turnSTORE";

export const lastSend = (kept: KeyedTexts) => kept.get(key);

const newName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

/**
 * After a pause the device takes a new name. A phone that was set up from another one has its name, too, and the server
 * can't tell their sends apart while both use it.
 */
const longestPauseMs = 15 * 60 * 1000;

/** After so many names without a confirmed send the device keeps its last one. */
export const mostFormerNames = 20;

/** The name and number to continue from. Without a name the device needs a new one. */
function previousSend(
  kept: KeyedTexts,
  now: number,
  isConfirmed: () => boolean,
): { name?: string; last: number; earlier: string[] } {
  const turns = entriesOf(kept.get(key) ?? "");
  const [name = "", number] = entriesOf(turns[0] ?? "", "|");
  const last = numberIn(number);
  const sameName = { name, last, earlier: turns.slice(1) };
  if (name && Math.abs(now - last) < longestPauseMs) return sameName;
  if (isConfirmed()) return { last: 0, earlier: [] };
  // The clock was set back. Requests in flight have higher numbers than the clock, so the old name must go on.
  const isAhead = last > now;
  return isAhead || turns.length > mostFormerNames ? sameName : { last, earlier: turns };
}

const widestGap = 100;

/**
 * The number is the time. A counter would repeat numbers after a crash or on a device restored from a backup, because
 * the stored count is an older one then, and the server would ignore those sends. Random gaps keep numbers apart when
 * the clock can't: after it was set back, or when two windows send at the same moment.
 *
 * `isConfirmed`: the server has confirmed everything that was sent.
 */
export function nextSend(
  kept: KeyedTexts,
  { scope, random }: Pick<Platform, "scope" | "random">,
  isConfirmed: () => boolean,
): SendNumber {
  const now = scope.clock.now();
  const { name = newName(random), last, earlier } = previousSend(kept, now, isConfirmed);
  const number = Math.max(last, now) + 1 + Math.floor(random() * widestGap);
  // A full device can't store the number and would use it again, so the send gets a name of its own.
  const isKept = kept.set(key, [`${name}|${number}`, ...earlier].join(":"));
  return { turn: `${isKept ? name : newName(random)}|${number}`, earlierTurns: earlier.join(":") };
}

/**
 * For a send that the server found late: another device has the same name, or the clock was set back. The number stays,
 * because unconfirmed changes are stored with it.
 */
export function takeNewName(kept: KeyedTexts, send: SendNumber, random: () => number): void {
  kept.set(key, `${newName(random)}|${numberOf(send)}`);
}
