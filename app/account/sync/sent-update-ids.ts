// Gives each update that this device sends an id, so that the server can ignore an update that arrives twice or too late.
// The id "c3|1780000000000" consists of a random name for the device, and the time in milliseconds. Under one name the
// numbers only rise, even if the clock is set back.
//
// After a pause the device takes a new name, because its data may have been copied to another device. It also sends the
// last ids under its former names, so that the server knows which changes it has already.

import type { Platform } from "../../platform/platform.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import { entriesOf, parseNumber } from "../../progress/stored-list.ts";

export interface UpdateIdFields {
  turn: string;
  /** The last id under each name that the device had before: "c3|12:b2|5". */
  earlierTurns: string;
}

export const updateNumberOf = ({ turn }: Pick<UpdateIdFields, "turn">) => parseNumber(turn.split("|")[1]);

/**
 * Key of the last update's id, followed by `earlierTurns`. "d7|50:c3|12:b2|5": the device's name is "d7" now, and was
 * "b2" and "c3" before.
 */
const lastIdsKey = "turnSTORE";

export const lastUpdateIds = (storedTexts: StoredTexts) => storedTexts.get(lastIdsKey);

/**
 * Key of the milliseconds that are added to the clock's time after the clock was set back, so that update numbers still
 * rise.
 */
const leadKey = "turnLeadSTORE";

const maxPauseWithSameNameMs = 15 * 60 * 1000;
export const maxFormerDeviceNames = 20;
const maxNumberGap = 100;
/** If the last number is further ahead of the clock, the clock was set back. Smaller leads come from random gaps. */
const maxAheadMs = 10_000;
const dayMs = 24 * 60 * 60 * 1000;

export function nextUpdateId(
  storedTexts: StoredTexts,
  { scope, random }: Pick<Platform, "scope" | "random">,
  areAllUpdatesConfirmed: boolean,
): UpdateIdFields {
  const { name, time, formerIds } = chooseNameAndTime(
    storedTexts,
    scope.clock.now(),
    random,
    areAllUpdatesConfirmed,
  );
  // Two windows may send at the same moment. Random gaps between the numbers keep them from using the same one.
  const number = time + 1 + Math.floor(random() * maxNumberGap);
  const isStored = storedTexts.set(lastIdsKey, [`${name}|${number}`, ...formerIds].join(":"));
  // If the device's storage is full, this number isn't stored, and the next update may get the same one. A name that
  // is used only once keeps their ids different.
  return { turn: `${isStored ? name : newDeviceName(random)}|${number}`, earlierTurns: formerIds.join(":") };
}

function chooseNameAndTime(
  storedTexts: StoredTexts,
  clockTime: number,
  random: () => number,
  areAllUpdatesConfirmed: boolean,
): { name: string; time: number; formerIds: string[] } {
  const ids = entriesOf(storedTexts.get(lastIdsKey) ?? "");
  const [name = "", number] = entriesOf(ids[0] ?? "", "|");
  const lastNumber = parseNumber(number);
  const time = clockTime + parseNumber(storedTexts.get(leadKey) ?? "");
  const wasPaused = Math.abs(time - lastNumber) >= maxPauseWithSameNameMs;

  const isFirstUpdate = lastNumber === 0;
  // Starts with a new name. The server needs the ids under earlier names only while an update is unconfirmed.
  if (isFirstUpdate || (wasPaused && areAllUpdatesConfirmed)) {
    storedTexts.remove(leadKey);
    return { name: newDeviceName(random), time: clockTime, formerIds: [] };
  }

  const wasClockSetBack = lastNumber - time > maxAheadMs;
  if (wasClockSetBack) {
    // Keeps the name, so that the server can compare this number with the last one. Skips the numbers of a day, because
    // a crash may have deleted the last ones.
    const laterTime = lastNumber + dayMs;
    storedTexts.set(leadKey, String(laterTime - clockTime));
    return { name, time: laterTime, formerIds: ids.slice(1) };
  }

  const latest = Math.max(lastNumber, time);
  return wasPaused && ids.length <= maxFormerDeviceNames
    ? { name: newDeviceName(random), time: latest, formerIds: ids }
    : { name, time: latest, formerIds: ids.slice(1) };
}

/**
 * Gives the device a new name, because the server has a higher number under the old one. Either another device uses the
 * old name, or the clock was set back.
 */
export function renameDevice(storedTexts: StoredTexts, last: UpdateIdFields, random: () => number): void {
  storedTexts.set(lastIdsKey, `${newDeviceName(random)}|${updateNumberOf(last)}`);
}

const newDeviceName = (random: () => number) => Math.floor(random() * 1e12).toString(36);
