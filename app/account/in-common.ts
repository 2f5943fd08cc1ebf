import type { Platform } from "../platform/platform.ts";
import { joined, reunited, type SharedField, sharedFields } from "../progress/account-fields.ts";
import { isUnsure, withConfirmed, withRecord, withSend } from "../progress/changes.ts";
import { entriesOf, numberIn } from "../progress/list.ts";
import type { KeyedTexts } from "./learner.ts";

// For each field the device keeps what it and the server last had in common. What its own list has beyond that is
// what the server may not know yet: there is no other queue.

/** What goes with a field's value on its way to the server. */
export interface Send {
  infoInCommon: string;
  /** Names the device and numbers its sends: an older one that comes late changes nothing any more. */
  turn: string;
  /** The last sends under former names, as long as the server may have taken some of them unnoticed. */
  earlierTurns: string;
  /** Names the server's database, as the device knows it. */
  database: string;
}

const keyOf = ({ name }: SharedField) => `commonSTORE${name}`;

function write(kept: KeyedTexts, field: SharedField, text: string): void {
  // An older text in its place would pass off others' changes as this device's.
  if (!kept.set(keyOf(field), text)) kept.remove(keyOf(field));
}

/** Null before the first login on this device. */
export function inCommon(kept: KeyedTexts, field: SharedField): string | null {
  return kept.get(keyOf(field));
}

/** Stands in place of a list after the server has gone back to a time before it. */
const bygone = "?";

const databaseName = "databaseSTORE";

/**
 * A login brings the name of the server's database. Another one than before belongs to a backup that was put back:
 * whatever the device has beyond it was not taken out by anybody.
 */
export function noteDatabase(kept: KeyedTexts, name: string | undefined): void {
  const before = kept.get(databaseName);
  // Older servers have none.
  if (!numberIn(name) || name === before) return;
  if (before)
    for (const field of sharedFields) if (inCommon(kept, field) !== null) write(kept, field, bygone);
  kept.set(databaseName, name!);
}

const known = (kept: KeyedTexts, field: SharedField) => {
  const common = inCommon(kept, field) ?? "";
  return common === bygone ? "" : common;
};

/** What the device and the server make together of their values. */
export function joinedWithServer(kept: KeyedTexts, field: SharedField, onDevice: string, onServer: string) {
  const common = inCommon(kept, field);
  return common === bygone ? reunited(field, onDevice, onServer) : joined(field, onDevice, onServer, common);
}

/** The device has taken over the server's text. Tells whether an earlier send may still arrive there. */
export function noteRecord(kept: KeyedTexts, field: SharedField, onServer: string): boolean {
  const { combine, onlyRises } = field;
  const common = onlyRises ? "" : withRecord(combine, onServer, known(kept, field));
  write(kept, field, common);
  return isUnsure(common);
}

export function beginSend(
  kept: KeyedTexts,
  field: SharedField,
  value: string,
  device: Pick<Platform, "scope" | "random">,
): Send {
  const turns = nextTurn(kept, device);
  const infoInCommon = field.onlyRises
    ? ""
    : withSend(field.combine, value, known(kept, field), numberOf(turns.turn));
  write(kept, field, infoInCommon);
  kept.set(unconfirmedKey(field), String(numberOf(turns.turn)));
  return { infoInCommon, ...turns, database: kept.get(databaseName) ?? "" };
}

export function confirmSend(kept: KeyedTexts, field: SharedField, { turn }: Send): void {
  const isLast = numberIn(kept.get(unconfirmedKey(field)) ?? "") <= numberOf(turn);
  if (isLast) kept.remove(unconfirmedKey(field));
  const common = inCommon(kept, field);
  if (common !== null && common !== bygone && !field.onlyRises)
    write(kept, field, withConfirmed(field.combine, common, numberOf(turn)));
}

/** Holds the number of a field's last send until the server has confirmed it. */
const unconfirmedKey = ({ name }: SharedField) => `unconfirmedSTORE${name}`;

/** The field will be sent in a moment, if the page stands so long. */
export function noteWaiting(kept: KeyedTexts, field: SharedField): void {
  if (kept.get(unconfirmedKey(field)) === null) kept.set(unconfirmedKey(field), "0");
}

/** Whether the server has this value already, and no other is on its way. */
export function isConfirmed(kept: KeyedTexts, field: SharedField, value: string): boolean {
  if (inCommon(kept, field) !== value) return false;
  kept.remove(unconfirmedKey(field));
  return true;
}

/** Fields that may not have reached the server: the page was left before it answered, or nobody could. */
export function unconfirmedFields(kept: KeyedTexts): SharedField[] {
  return sharedFields.filter((field) => kept.get(unconfirmedKey(field)) !== null);
}

const numberOf = (turn: string) => numberIn(turn.split("|")[1]);

/** The device's last send, and behind it the last ones under its former names: "c3|40:b2|25". */
const lastTurns = "turnSTORE";
/** Changes with every send, from any window of the device. */
export const lastTurn = (kept: KeyedTexts) => kept.get(lastTurns);
const newName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

/**
 * After a pause the device sends under a new name. Whoever moves to a new phone takes the old one's name along, and may
 * go on using both: the server would take what one of them sends for news of the other.
 */
const longestPauseMs = 15 * 60 * 1000;
/** A device that stays without a connection for long keeps its last name. */
export const mostFormerNames = 20;

/** The name and number that the next send goes on from. Without a name the device needs a new one. */
function turnBefore(kept: KeyedTexts, now: number): { name?: string; last: number; earlier: string[] } {
  const turns = entriesOf(kept.get(lastTurns) ?? "");
  const [name = "", number] = entriesOf(turns[0] ?? "", "|");
  const last = numberIn(number);
  const sameName = { name, last, earlier: turns.slice(1) };
  if (name && Math.abs(now - last) < longestPauseMs) return sameName;
  const isSettled = !sharedFields.some((field) => isUnsure(inCommon(kept, field) ?? ""));
  if (isSettled) return { last: 0, earlier: [] };
  // The clock was set back: what is under way has the higher numbers.
  const isAhead = last > now;
  return isAhead || turns.length > mostFormerNames ? sameName : { last, earlier: turns };
}

const widestGap = 100;

/**
 * Numbers a send by the clock: after a crash, and on a device that was set up from a backup, the stored number is an
 * older one, and the server would pass over a number that it has taken already. The gaps keep numbers apart where the
 * clock can't: after it was set back, or when two windows send at the same moment.
 */
function nextTurn(kept: KeyedTexts, { scope, random }: Pick<Platform, "scope" | "random">) {
  const now = scope.clock.now();
  const { name = newName(random), last, earlier } = turnBefore(kept, now);
  const number = Math.max(last, now) + 1 + Math.floor(random() * widestGap);
  // A number that could not be kept would come a second time.
  const isKept = kept.set(lastTurns, [`${name}|${number}`, ...earlier].join(":"));
  return { turn: `${isKept ? name : newName(random)}|${number}`, earlierTurns: earlier.join(":") };
}

/**
 * Another device sends under this one's name, or this one's clock was set back. The numbers go on, because changes are
 * known by them.
 */
export function takeNewName(kept: KeyedTexts, { turn }: Send, random: () => number): void {
  kept.set(lastTurns, `${newName(random)}|${numberOf(turn)}`);
}
