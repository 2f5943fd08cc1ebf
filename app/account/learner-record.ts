// Copies the learner's record to the device. The server answers every login with this record, one text of 28
// fields.

import { withVersionMark } from "../progress/language-practice-scores.ts";
import type { Learner, StoredTexts } from "../progress/learner.ts";
import { positionInRecord } from "../progress/learner-record-fields.ts";
import { choosePlan, currentPlanChoice, forgetPlanChoice, isTeacherPlan } from "../progress/plan-choice.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";
import {
  findSyncedField,
  loginCountField,
  type SyncedField,
  syncedFields,
} from "../progress/synced-fields.ts";
import type { LoggedInLearner } from "./logged-in-learner.ts";
import type { LoginPlace } from "./login-variants.ts";
import {
  forgetSyncState,
  isRecordIdOfNewAccount,
  mergeBase,
  mergeWithServer,
  setMergeBaseFromServer,
  storeRecordId,
  unconfirmedFields,
} from "./sync-state.ts";

export type LearnerRecord = readonly string[];

/** Commas inside a field are followed by a blank. */
export function splitLearnerRecord(text: string): LearnerRecord {
  return text.split(/,(?! )/);
}

export const nameInRecord = (record: LearnerRecord) => record[positionInRecord("name")] ?? "";
/** Counts the learner's logins, including this one. */
export const loginCountInRecord = (record: LearnerRecord) =>
  Number(record[loginCountField.position] || Number.NaN) + 1;

const practice = findSyncedField("extraScores")!;
const slidesField = findSyncedField("slides")!;
const resumeField = findSyncedField("leftoff")!;
const listFields = syncedFields.filter((field) => field !== resumeField);

/** Older accounts have lists that are too short for all lessons. They are lengthened and sent back. */
const lengthRules = [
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

function withAllLessons(list: string, { separatorsNeeded, added, longest }: (typeof lengthRules)[number]) {
  const entries = list.split(":");
  if (entries.length > separatorsNeeded) return list;
  const longer = [...entries, ...Array(added).fill("0")].slice(0, longest);
  return longer.map((entry) => entry || "0").join(":");
}

/**
 * An e-mail address may be given to a new learner, as in a school. Their account must not get the progress that
 * the device still has of the former one. Returns whether there was a former learner.
 */
export function forgetFormerLearner(storedTexts: StoredTexts, record: LearnerRecord): boolean {
  const isNewAccount = isRecordIdOfNewAccount(storedTexts, record[positionInRecord("database")] ?? "");
  const formerName = storedTexts.get("nameSTORE");
  if (!isNewAccount || formerName === null || formerName === nameInRecord(record)) return false;
  storedTexts.remove("wasOfflineSTORE");
  forgetSyncState(storedTexts);
  return true;
}

export function copyRecordToDevice(learner: LoggedInLearner, record: LearnerRecord, place: LoginPlace): void {
  storeRecordId(learner.storedTexts, record[positionInRecord("database")]);
  for (const field of place === "home" ? syncedFields : listFields) {
    const value = mergedValue(record, field, learner);
    const lengthening = place === "home" && lengthRules.find((one) => one.field === field.name);
    const complete = lengthening ? withAllLessons(value, lengthening) : value;
    if (storeField(learner, record, field, complete) === "lacking") learner.sendField(field.name, complete);
  }
  // A lesson page keeps the device's own resume positions. They become the merge base, so that only later
  // changes are sent.
  if (place === "lesson" && mergeBase(learner.storedTexts, resumeField) === null) {
    setMergeBaseFromServer(learner.storedTexts, resumeField, resumeField.read(learner.storedTexts)!);
  }
  if (place === "home") {
    const marked = withVersionMark(practice.read(learner.storedTexts) ?? "");
    if (marked) learner.sendField(practice.name, marked);
    storeServerFields(learner, record);
    learner.storedTexts.remove(unsentKey);
  }
  learner.storedTexts.set("numUseSTORE", record[loginCountField.position] ?? "");
  sendLoginCount(learner, numberIn(record[loginCountField.position]) + 1, place);
}

/** Returns the record's value if the device has none, or was never in sync with the server. */
function mergedValue(record: LearnerRecord, field: SyncedField, learner: LoggedInLearner): string {
  const onServer = record[field.position] ?? "";
  const onDevice = field.read(learner.storedTexts);
  // A device that was full may have unsent changes without a merge base.
  const isUnsent =
    unconfirmedFields(learner.storedTexts).includes(field) || wasUnsent(learner.storedTexts, field);
  const isNew = mergeBase(learner.storedTexts, field) === null && !isUnsent;
  return isNew || onDevice === null
    ? onServer
    : mergeWithServer(learner.storedTexts, field, onDevice, onServer);
}

/** Stored by the first version of the app, with the names of unsent fields: "vocabStars|9x:cards|a1". */
const unsentKey = "unsentSTORE";

function wasUnsent(storedTexts: StoredTexts, { name }: SyncedField): boolean {
  return entriesOf(storedTexts.get(unsentKey) ?? "").some((entry) => entry.startsWith(`${name}|`));
}

/**
 * Returns whether the server lacks the value. If the device has "no room", it keeps the old value and sends
 * nothing.
 */
function storeField(learner: LoggedInLearner, record: LearnerRecord, field: SyncedField, value: string) {
  if (!field.store(learner.storedTexts, value)) return "no room";
  const onServer = record[field.position] ?? "";
  // Updates that the server hasn't confirmed may still arrive there. Sending the value again replaces them.
  const isUnconfirmed = setMergeBaseFromServer(learner.storedTexts, field, onServer);
  return isUnconfirmed || value !== onServer ? "lacking" : "known";
}

function sendLoginCount(learner: LoggedInLearner, uses: number, place: LoginPlace): void {
  if (place === "home") learner.sendField(loginCountField.name, String(uses));
  else learner.sendLoginCountFromLesson(uses);
}

function storeServerFields(learner: Learner, record: LearnerRecord): void {
  learner.storedTexts.set("nameSTORE", nameInRecord(record));
  learner.storedTexts.set("adminSTORE", record[positionInRecord("admin")] ?? "");
  storeTeacherPlan(learner, record[positionInRecord("teacherPlan")] ?? "");
}

function storeTeacherPlan(learner: Learner, plan: string): void {
  const isPlan = isTeacherPlan(plan);
  // Shows a teacher's plan when it is new or changed, whatever the learner chose before.
  if (isPlan && plan !== learner.storedTexts.get("teacherSTORE")) choosePlan(learner, "teach");
  learner.storedTexts.set("teacherSTORE", isPlan ? plan : "");
  if (isPlan) currentPlanChoice(learner);
  else forgetPlanChoice(learner);
}

const betweenSendsMs = 100;

/** A list that the device lacks is only copied from the server, not sent back. */
export function mergeRecordAfterOfflineUse(
  learner: LoggedInLearner,
  record: LearnerRecord,
  place: LoginPlace,
  use: "new use" | "same use" = "new use",
): void {
  learner.storedTexts.remove("wasOfflineSTORE");
  storeRecordId(learner.storedTexts, record[positionInRecord("database")]);
  storeServerFields(learner, record);
  const uses = numberIn(learner.storedTexts.get("numUseSTORE") ?? "") + (use === "new use" ? 1 : 0);
  if (numberIn(record[loginCountField.position]) <= uses) sendLoginCount(learner, uses, place);
  for (const [index, field] of listFields.entries()) {
    const onServer = record[field.position] ?? "";
    const onDevice = field.read(learner.storedTexts);
    const hasOwn = onDevice !== null && (field.name !== "goals" || onDevice.includes(":"));
    const value = hasOwn ? mergeWithServer(learner.storedTexts, field, onDevice, onServer) : onServer;
    const state = storeField(learner, record, field, value);
    // Lists that are equal on both sides are sent, too: an older value may still be in flight, and would
    // arrive last.
    const isDue = state === "known" && hasOwn && !(place === "home" && field === slidesField);
    if (state === "lacking" || isDue) learner.sendFieldLater((index + 1) * betweenSendsMs, field.name, value);
  }
}
