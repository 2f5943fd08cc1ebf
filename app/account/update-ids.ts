// Gives each update that this device sends an id, such as "c3|40": the device's name and a number. Under the same name,
// numbers only rise. So the server can ignore an update that arrives twice, or after a newer one.
//
// The number is the time in milliseconds. A counter wouldn't do: after a crash the device may have forgotten its last
// numbers, and would use them again.
//
// The name is random, and changes after a pause. A new phone may have been set up as a copy of this one, and the server
// couldn't tell the updates of two devices with the same name apart.
//
// Example: a phone sends the updates "c3|40" and "c3|52". An hour later it takes a new name, and sends "d7|3600052". If
// the server hasn't confirmed all earlier updates yet, the phone sends "c3|52" along. From this the server knows which
// of the phone's changes it already has.

import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { entriesOf, parseNumber } from "../progress/stored-list.ts";

export interface UpdateIdFields {
  turn: string;
  /**
   * The last id under each former name that the device still remembers: "c3|52:b2|25". It forgets them when it takes a new
   * name after the server has confirmed everything.
   */
  earlierTurns: string;
}

export const updateNumberOf = ({ turn }: Pick<UpdateIdFields, "turn">) => parseNumber(turn.split("|")[1]);

/** Key of the last id, followed by the last one under each former name: "d7|3600052:c3|52:b2|25". */
const lastIdsKey = "turnSTORE";

export const storedUpdateIds = (storedTexts: StoredTexts) => storedTexts.get(lastIdsKey);

const maxNumberGap = 100;

/** `isAllConfirmed` returns whether the server has confirmed all earlier updates. */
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
  // A full device can't store the number, and may use it again. So this update gets a name that no other update has.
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
  /** The device's name. If it is missing, the device needs a new one. */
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
  // If the clock was set back, the last update may have been sent just now, and still be in flight. So the device keeps
  // its name: the server can tell which of two updates is newer only if they have the same name.
  const wasClockSetBack = lastNumber > time;
  return wasClockSetBack || ids.length > maxFormerDeviceNames ? withSameName : withNewName;
}

/** Key of the milliseconds by which update numbers are ahead of the clock. Only stored after the clock was set back. */
const leadKey = "turnLeadSTORE";

const timeWithLead = (storedTexts: StoredTexts, clockTime: number) =>
  clockTime + parseNumber(storedTexts.get(leadKey) ?? "");

/**
 * If the last update number is further ahead of the time than this, the clock was set back. A smaller lead is normal after
 * many updates at once, because there are gaps between their numbers.
 */
const maxAheadMs = 10_000;
const dayMs = 24 * 60 * 60 * 1000;

/**
 * Returns the clock's time. If the clock was set back, returns a time one day after the last number instead, because
 * the device may also have crashed, and have forgotten some higher numbers. Later updates keep this lead.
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
