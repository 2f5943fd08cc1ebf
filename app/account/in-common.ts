import type { SharedField } from "../progress/account-fields.ts";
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

/** The device has taken over the server's text. Tells whether an earlier send may still arrive there. */
export function noteRecord(kept: KeyedTexts, field: SharedField, onServer: string): boolean {
  const { combine, onlyRises } = field;
  const common = onlyRises ? "" : withRecord(combine, onServer, inCommon(kept, field) ?? "");
  write(kept, field, common);
  return isUnsure(common);
}

export function beginSend(kept: KeyedTexts, field: SharedField, value: string, random: () => number): Send {
  const turn = nextTurn(kept, random);
  const common = inCommon(kept, field) ?? "";
  const infoInCommon = field.onlyRises ? "" : withSend(field.combine, value, common, numberOf(turn));
  write(kept, field, infoInCommon);
  return { infoInCommon, turn };
}

export function confirmSend(kept: KeyedTexts, field: SharedField, { turn }: Send): void {
  const common = inCommon(kept, field);
  if (common !== null && !field.onlyRises)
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
