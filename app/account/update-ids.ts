// Numbers each update that a device sends. The server ignores an update that it already has, or that a later
// one has overtaken.

import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";

export interface UpdateIdFields {
  /** The device's name and the update's number, such as "c3|40". */
  turn: string;
  /** The last update under each former name of the device: "b2|25:a1|10". The server may already have them. */
  earlierTurns: string;
}

export const updateNumberOf = ({ turn }: Pick<UpdateIdFields, "turn">) => numberIn(turn.split("|")[1]);

/** Key of the last update, followed by the last ones under the device's former names: "c3|40:b2|25". */
const key = "turnSTORE";

export const lastUpdateIds = (storedTexts: StoredTexts) => storedTexts.get(key);

const newName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

/**
 * After a longer pause the device takes a new name. A phone that was set up as a copy of another one has the
 * same name, and the server can't tell their updates apart.
 */
const longestPauseMs = 15 * 60 * 1000;

export const maxFormerDeviceNames = 20;

/** Returns no name if the device needs a new one. */
function previousUpdateId(
  storedTexts: StoredTexts,
  now: number,
  isAllConfirmed: () => boolean,
): { name?: string; last: number; earlier: string[] } {
  const turns = entriesOf(storedTexts.get(key) ?? "");
  const [name = "", number] = entriesOf(turns[0] ?? "", "|");
  const last = numberIn(number);
  const sameName = { name, last, earlier: turns.slice(1) };
  if (name && Math.abs(now - last) < longestPauseMs) return sameName;
  if (isAllConfirmed()) return { last: 0, earlier: [] };
  // If the clock was set back, updates in flight have higher numbers, so the device must keep its name.
  const isAhead = last > now;
  return isAhead || turns.length > maxFormerDeviceNames ? sameName : { last, earlier: turns };
}

/** Update numbers that are sent in quick succession run ahead of the clock, but never this far. */
const longestBurstMs = 10_000;
const dayMs = 24 * 60 * 60 * 1000;

/** Key of the time in ms by which update numbers are ahead of the clock, after the clock was set back. */
const leadKey = "turnLeadSTORE";

const timeWithLead = (storedTexts: StoredTexts, clockTime: number) =>
  clockTime + numberIn(storedTexts.get(leadKey) ?? "");

/**
 * Returns the clock's time, or a later time if the clock was set back. The device may have crashed then, and
 * have forgotten its last numbers. A lead of a day avoids them.
 */
function timeAfter(last: number, storedTexts: StoredTexts, clockTime: number): number {
  if (last === 0) {
    storedTexts.remove(leadKey);
    return clockTime;
  }
  const time = timeWithLead(storedTexts, clockTime);
  if (last - time <= longestBurstMs) return time;
  storedTexts.set(leadKey, String(last + dayMs - clockTime));
  return last + dayMs;
}

const widestGap = 100;

/**
 * Returns the device's name and the update's number, which is the time. A counter would repeat numbers after
 * a crash. Random gaps keep two windows apart that send at the same moment.
 */
export function nextUpdateId(
  storedTexts: StoredTexts,
  { scope, random }: Pick<Platform, "scope" | "random">,
  isAllConfirmed: () => boolean,
): UpdateIdFields {
  const now = scope.clock.now();
  const previous = previousUpdateId(storedTexts, timeWithLead(storedTexts, now), isAllConfirmed);
  const { name = newName(random), last, earlier } = previous;
  const time = timeAfter(last, storedTexts, now);
  const number = Math.max(last, time) + 1 + Math.floor(random() * widestGap);
  // Without room to store this number, the device would use it again. Then this update gets a device name of
  // its own.
  const isKept = storedTexts.set(key, [`${name}|${number}`, ...earlier].join(":"));
  return { turn: `${isKept ? name : newName(random)}|${number}`, earlierTurns: earlier.join(":") };
}

/**
 * Called when the server has a higher number under the old name: another device uses that name, or the clock
 * was set back.
 */
export function renameDevice(storedTexts: StoredTexts, last: UpdateIdFields, random: () => number): void {
  storedTexts.set(key, `${newName(random)}|${updateNumberOf(last)}`);
}
