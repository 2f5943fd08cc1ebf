// Numbers the updates that a device sends. Every update carries the device's name and a number that only
// grows. The server ignores numbers that aren't higher than the last one: such an update is a retry, or was
// overtaken by a later one.

import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";

export interface SequenceNumber {
  /** The device's name and the update's number: "name|number". */
  turn: string;
  /**
   * The last updates under the device's former names, joined by ":". The server may have received them although the
   * device got no confirmation.
   */
  earlierTurns: string;
}

export const updateNumberOf = ({ turn }: Pick<SequenceNumber, "turn">) => numberIn(turn.split("|")[1]);

/** Key of the last update, followed by the last ones under the device's former names: "c3|40:b2|25". */
const key = "turnSTORE";

export const lastSequenceNumbers = (kept: KeyedTexts) => kept.get(key);

const newName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

/**
 * After a pause of this length the device takes a new name. A phone that was set up as a copy of another one
 * has the same name, and the server can't tell their updates apart.
 */
const longestPauseMs = 15 * 60 * 1000;

/**
 * How many former names are stored. After as many without a confirmed update, the device keeps its current
 * name.
 */
export const maxFormerNames = 20;

/** The device's name and its last number. The name is missing if the device needs a new one. */
function previousSequenceNumber(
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
  // Whether the device's clock was set back. Updates in flight have higher numbers than the clock then, so
  // the device must keep its name.
  const isAhead = last > now;
  return isAhead || turns.length > maxFormerNames ? sameName : { last, earlier: turns };
}

const widestGap = 100;

/**
 * Returns the name and number for the next update. The number is the time: a counter would repeat numbers after a crash
 * or a restored backup, and the server would ignore those updates. Random gaps keep numbers apart when the clock was
 * set back, or when two windows send at the same moment. `isConfirmed` tells whether the server has confirmed
 * everything that was sent.
 */
export function nextSequenceNumber(
  kept: KeyedTexts,
  { scope, random }: Pick<Platform, "scope" | "random">,
  isConfirmed: () => boolean,
): SequenceNumber {
  const now = scope.clock.now();
  const { name = newName(random), last, earlier } = previousSequenceNumber(kept, now, isConfirmed);
  const number = Math.max(last, now) + 1 + Math.floor(random() * widestGap);
  // Gives this update a new device name if the device has no room to store its number, because the next
  // update would repeat the number.
  const isKept = kept.set(key, [`${name}|${number}`, ...earlier].join(":"));
  return { turn: `${isKept ? name : newName(random)}|${number}`, earlierTurns: earlier.join(":") };
}

/**
 * Gives the device a new name. Called when the server already has a higher number under the old one: another
 * device uses that name too, or the clock was set back. The number stays, because unconfirmed changes are
 * stored with it.
 */
export function takeNewName(kept: KeyedTexts, send: SequenceNumber, random: () => number): void {
  kept.set(key, `${newName(random)}|${updateNumberOf(send)}`);
}
