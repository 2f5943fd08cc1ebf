import { serverFields, sharedField, sharedFields, useCount } from "../progress/account-fields.ts";
import { withMark } from "../progress/extra-scores.ts";
import { numberIn } from "../progress/list.ts";
import type { FieldUpdates } from "./field-updates.ts";
import type { KeyedTexts, Learner } from "./learner.ts";
import { unsentNames } from "./unsent.ts";

// The account server answers a login with everything it knows of the learner, as one text of 28 fields. An online
// login copies them to the device. Whatever the server may not have yet is merged with its record first.

export type UserRecord = readonly string[];

/** A learner at the moment of their login. */
export type NewlyLoggedIn = Pick<Learner, "kept"> & FieldUpdates;

/** Commas inside a field are followed by a blank. */
export function splitUserRecord(text: string): UserRecord {
  return text.split(/,(?! )/);
}

export const nameIn = (record: UserRecord) => record[serverFields.name] ?? "";
/** The use count with the login that brought the record. */
export const useCountIn = (record: UserRecord) => Number(record[useCount.at] || Number.NaN) + 1;

const practice = sharedField("extraScores")!;
const slidesField = sharedField("slides")!;
const resumeField = sharedField("leftoff")!;
/** The resume record has a copy of its own, and takes no part in a merge after offline use. */
const listFields = sharedFields.filter((field) => field !== resumeField);

/** Older accounts have shorter lists. Each is lengthened to hold every lesson, and sent back. */
const lengthenings = [
  { field: "vocabStars", separatorsNeeded: 107, added: 29 },
  { field: "vocabScores", separatorsNeeded: 107, added: 29 },
  { field: "convoStars", separatorsNeeded: 79, added: 50, longest: 85 },
  { field: "convoScores", separatorsNeeded: 79, added: 50 },
  { field: "verbStars", separatorsNeeded: 210, added: 136, longest: 220 },
  { field: "verbScores", separatorsNeeded: 210, added: 136, longest: 220 },
  { field: "blockStars", separatorsNeeded: 110, added: 24 },
  { field: "blockScores", separatorsNeeded: 110, added: 24 },
  { field: "extraScores", separatorsNeeded: 15, added: 3 },
];

function lengthened(list: string, { separatorsNeeded, added, longest }: (typeof lengthenings)[number]) {
  const entries = list.split(":");
  if (entries.length > separatorsNeeded) return list;
  const longer = [...entries, ...Array(added).fill("0")].slice(0, longest);
  return longer.map((entry) => entry || "0").join(":");
}

export type LoginPlace = "home" | "lesson";

/** The server's record becomes the device's, but for what the server may not have yet. */
export function copyRecord(learner: NewlyLoggedIn, given: UserRecord, place: LoginPlace): void {
  const record = [...given];
  const unsent = unsentNames(learner.kept);
  for (const shared of sharedFields) {
    const onDevice = unsent.includes(shared.name) ? shared.onDevice(learner) : null;
    if (onDevice === null) continue;
    const merged = shared.merge(onDevice, record[shared.at] ?? "");
    record[shared.at] = merged;
    learner.updateDatabase(shared.name, merged);
  }
  if (place === "home") completeLists(learner, record);
  for (const { at, keep } of listFields) keep(learner, record[at] ?? "");
  if (place === "home") {
    resumeField.keep(learner, record[resumeField.at] ?? "");
    learner.kept.set("nameSTORE", nameIn(record));
    learner.kept.set("adminSTORE", record[serverFields.admin] ?? "");
    keepTeacherPlan(learner.kept, record[serverFields.teacherPlan] ?? "");
  }
  learner.kept.set("numUseSTORE", record[useCount.at] ?? "");
  sendUseCount(learner, numberIn(record[useCount.at]) + 1, place);
}

function sendUseCount(learner: NewlyLoggedIn, uses: number, place: LoginPlace): void {
  if (place === "home") learner.updateDatabase(useCount.name, String(uses));
  else learner.updateGroup(useCount.name, String(uses));
}

function completeLists(learner: NewlyLoggedIn, record: string[]): void {
  for (const lengthening of lengthenings) {
    const { name, at } = sharedField(lengthening.field)!;
    const before = record[at] ?? "";
    record[at] = lengthened(before, lengthening);
    if (record[at] !== before) learner.updateDatabase(name, record[at]);
  }
  const marked = withMark(record[practice.at] ?? "");
  if (marked) learner.updateDatabase("extraScores", marked);
}

function keepTeacherPlan(kept: KeyedTexts, plan: string): void {
  const isPlan = plan.length > 16;
  kept.set("teacherSTORE", isPlan ? plan : "");
  if (!isPlan) kept.remove("filterSTORE2");
  else if (!kept.get("tOverwrite")) kept.set("filterSTORE2", "teach");
  else if (kept.get("filterSTORE2") === null) kept.set("filterSTORE2", "0");
}

const betweenSendsMs = 100;

/**
 * After offline use the device's progress and the server's become one, on both sides. A list that the device has
 * not got is taken from the server: sent back from here later, it would replace the server's.
 */
export function mergeRecord(learner: NewlyLoggedIn, record: UserRecord, place: LoginPlace): void {
  learner.kept.remove("wasOfflineSTORE");
  const uses = numberIn(learner.kept.get("numUseSTORE") ?? "") + 1;
  if (numberIn(record[useCount.at]) <= uses) sendUseCount(learner, uses, place);
  for (const [index, shared] of listFields.entries()) {
    const onServer = record[shared.at] ?? "";
    const onDevice = shared.onDevice(learner);
    const hasOwn = onDevice !== null && (shared.name !== "goals" || onDevice.includes(":"));
    const merged = hasOwn ? shared.merge(onDevice, onServer) : onServer;
    shared.keep(learner, merged);
    const isKnown = shared === slidesField && place === "home" && merged === onServer;
    if (hasOwn && !isKnown) learner.updateLater((index + 1) * betweenSendsMs, shared.name, merged);
  }
}
