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

export function beginSend(kept: KeyedTexts, field: SharedField, value: string, random: () => number): Send {
  const turn = nextTurn(kept, random);
  const infoInCommon = field.onlyRises
    ? ""
    : withSend(field.combine, value, known(kept, field), numberOf(turn));
  write(kept, field, infoInCommon);
  return { infoInCommon, turn, database: kept.get(databaseName) ?? "" };
}

export function confirmSend(kept: KeyedTexts, field: SharedField, { turn }: Send): void {
  const common = inCommon(kept, field);
  if (common !== null && common !== bygone && !field.onlyRises)
    write(kept, field, withConfirmed(field.combine, common, numberOf(turn)));
}

const numberOf = (turn: string) => numberIn(turn.split("|")[1]);

const lastTurn = "turnSTORE";
const newName = (random: () => number) => Math.floor(random() * 1e12).toString(36);

function nextTurn(kept: KeyedTexts, random: () => number): string {
  const [device = newName(random), last] = entriesOf(kept.get(lastTurn) ?? "", "|");
  const number = numberIn(last) + 1;
  // A number that could not be kept would come a second time.
  return `${kept.set(lastTurn, `${device}|${number}`) ? device : newName(random)}|${number}`;
}

/**
 * Another device sends under this one's name: whoever moves to a new phone takes everything kept along. The numbers
 * go on, because changes are known by them.
 */
export function takeNewName(kept: KeyedTexts, { turn }: Send, random: () => number): void {
  kept.set(lastTurn, `${newName(random)}|${numberOf(turn)}`);
}
