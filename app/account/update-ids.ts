// Gives each update that this device sends an id, such as "c3|1780000000000": a random name for the device, and the
// time in milliseconds. Under one name the numbers only rise, so the server can ignore an update that arrives twice or
// too late.
//
// After a pause the device takes a new name, because its data may have been copied to a new phone, which then uses the
// same name.

import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { entriesOf, parseNumber } from "../progress/stored-list.ts";

export interface UpdateIdFields {
  turn: string;
  /** The last id under each former name of the device: "c3|52:b2|25". */
  earlierTurns: string;
}

export const updateNumberOf = ({ turn }: Pick<UpdateIdFields, "turn">) => parseNumber(turn.split("|")[1]);

/** Under this key the device stores its last id, then the last one under each former name: "d7|3600052:c3|52:b2|25". */
const lastIdsKey = "turnSTORE";

export const storedUpdateIds = (storedTexts: StoredTexts) => storedTexts.get(lastIdsKey);

const maxNumberGap = 100;

/**
 * `isAllConfirmed` returns whether the server has confirmed all earlier updates. Only then may the device forget its
 * former names.
 */
export function nextUpdateId(
  storedTexts: StoredTexts,
  { scope, random }: Pick<Platform, "scope" | "random">,
  isAllConfirmed: () => boolean,
): UpdateIdFields {
  const clockTime = scope.clock.now();
  const earlier = earlierUpdates(storedTexts, timeWithLead(storedTexts, clockTime), isAllConfirmed);
  const { name = newDeviceName(random), lastNumber, formerIds } = earlier;
  const time = timeForNextNumber(lastNumber, storedTexts, clockTime);
  // Two windows may send at the same moment. Random gaps between the numbers keep them from using the same one.
  const number = Math.max(lastNumber, time) + 1 + Math.floor(random() * maxNumberGap);
  const isStored = storedTexts.set(lastIdsKey, [`${name}|${number}`, ...formerIds].join(":"));
  // If the device is too full to store this number, the next update may get the same one, and the server would ignore
  // it. So this update is sent under a device name that is used only once.
  return { turn: `${isStored ? name : newDeviceName(random)}|${number}`, earlierTurns: formerIds.join(":") };
}

/**
 * Gives the device a new name, because the server has a higher number under the old one. Either another device uses the
 * old name, or the clock was set back.
 */
export function renameDevice(storedTexts: StoredTexts, last: UpdateIdFields, random: () => number): void {
  storedTexts.set(lastIdsKey, `${newDeviceName(random)}|${updateNumberOf(last)}`);
}

const newDeviceName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

const maxPauseWithSameNameMs = 15 * 60 * 1000;
export const maxFormerDeviceNames = 20;

interface EarlierUpdates {
  /** Missing if the device needs a new name. */
  name?: string;
  lastNumber: number;
  formerIds: string[];
}

function earlierUpdates(
  storedTexts: StoredTexts,
  time: number,
  isAllConfirmed: () => boolean,
): EarlierUpdates {
  const ids = entriesOf(storedTexts.get(lastIdsKey) ?? "");
  const [name = "", number] = entriesOf(ids[0] ?? "", "|");
  const lastNumber = parseNumber(number);
  const withSameName = { name, lastNumber, formerIds: ids.slice(1) };
  const withNewName = { lastNumber, formerIds: ids };
  if (name && Math.abs(time - lastNumber) < maxPauseWithSameNameMs) return withSameName;
  if (isAllConfirmed()) return { lastNumber: 0, formerIds: [] };
  // Keeps the device's name if the clock was set back. The last update may still be on its way, and the server can only
  // tell which of two updates is newer if both have the same name.
  const wasClockSetBack = lastNumber > time;
  return wasClockSetBack || ids.length > maxFormerDeviceNames ? withSameName : withNewName;
}

/** After the clock was set back, update numbers are the clock's time plus the milliseconds stored under this key. */
const leadKey = "turnLeadSTORE";

const timeWithLead = (storedTexts: StoredTexts, clockTime: number) =>
  clockTime + parseNumber(storedTexts.get(leadKey) ?? "");

/**
 * The clock counts as set back if the last update number is further ahead of it than this. Smaller differences come
 * from the random gaps between update numbers.
 */
const maxAheadMs = 10_000;
const dayMs = 24 * 60 * 60 * 1000;

/**
 * Returns the time for the next update number. This is the clock's time, unless the clock was set back. Then it is one
 * day after the last stored number, because a crash may have deleted higher ones.
 */
function timeForNextNumber(lastNumber: number, storedTexts: StoredTexts, clockTime: number): number {
  if (lastNumber === 0) {
    storedTexts.remove(leadKey);
    return clockTime;
  }
  const time = timeWithLead(storedTexts, clockTime);
  const wasClockSetBack = lastNumber - time > maxAheadMs;
  if (!wasClockSetBack) return time;
  const laterTime = lastNumber + dayMs;
  storedTexts.set(leadKey, String(laterTime - clockTime));
  return laterTime;
}
