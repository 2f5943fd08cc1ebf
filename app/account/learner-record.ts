// Copies the learner's record to the device. The server answers every login with this record, one text of 28
// fields.

import { withVersionMark } from "../progress/language-practice-scores.ts";
import type { Learner, StoredTexts } from "../progress/learner.ts";
import { choosePlan, currentPlanChoice, forgetPlanChoice } from "../progress/plan-choice.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";
import {
  findSyncedField,
  isTeacherPlan,
  type SyncedField,
  serverFieldPositions,
  syncedFields,
  useCountField,
} from "../progress/synced-fields.ts";
import type { ProgressSender } from "./progress-sender.ts";
import {
  forgetSyncState,
  isOfNewAccount,
  mergeBase,
  mergeWithServer,
  setMergeBaseFromServer,
  storeRecordId,
  unconfirmedFields,
} from "./sync-state.ts";

export type LearnerRecord = readonly string[];

type NewlyLoggedIn = Pick<Learner, "storedTexts"> & ProgressSender;

/** Commas inside a field are followed by a blank. */
export function splitLearnerRecord(text: string): LearnerRecord {
  return text.split(/,(?! )/);
}

export const nameInRecord = (record: LearnerRecord) => record[serverFieldPositions.name] ?? "";
/** Counts the learner's logins, including this one. */
export const useCountInRecord = (record: LearnerRecord) =>
  Number(record[useCountField.position] || Number.NaN) + 1;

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
 * the device still has of the former one.
 */
export function forgetFormerLearner(storedTexts: StoredTexts, record: LearnerRecord): void {
  const isNewAccount = isOfNewAccount(storedTexts, record[serverFieldPositions.database] ?? "");
  const formerName = storedTexts.get("nameSTORE");
  if (!isNewAccount || formerName === null || formerName === nameInRecord(record)) return;
  storedTexts.remove("wasOfflineSTORE");
  forgetSyncState(storedTexts);
}

export type LoginPlace = "home" | "lesson";

export function copyRecordToDevice(learner: NewlyLoggedIn, record: LearnerRecord, place: LoginPlace): void {
  storeRecordId(learner.storedTexts, record[serverFieldPositions.database]);
  for (const field of place === "home" ? syncedFields : listFields) {
    const value = mergedValue(record, field, learner);
    const lengthening = place === "home" && lengthRules.find((one) => one.field === field.name);
    const complete = lengthening ? withAllLessons(value, lengthening) : value;
    if (storeField(learner, record, field, complete) === "lacking")
      learner.updateDatabase(field.name, complete);
  }
  // A lesson page keeps the device's own resume positions. They become the merge base, so that only later
  // changes are sent.
  if (place === "lesson" && mergeBase(learner.storedTexts, resumeField) === null) {
    setMergeBaseFromServer(learner.storedTexts, resumeField, resumeField.onDevice(learner)!);
  }
  if (place === "home") {
    const marked = withVersionMark(practice.onDevice(learner) ?? "");
    if (marked) learner.updateDatabase(practice.name, marked);
    storeServerFields(learner.storedTexts, record);
    learner.storedTexts.remove(unsentKey);
  }
  learner.storedTexts.set("numUseSTORE", record[useCountField.position] ?? "");
  sendUseCount(learner, numberIn(record[useCountField.position]) + 1, place);
}

/** Returns the record's value if the device has none, or was never in sync with the server. */
function mergedValue(record: LearnerRecord, field: SyncedField, learner: NewlyLoggedIn): string {
  const onServer = record[field.position] ?? "";
  const onDevice = field.onDevice(learner);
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
function storeField(learner: NewlyLoggedIn, record: LearnerRecord, field: SyncedField, value: string) {
  if (!field.store(learner, value)) return "no room";
  const onServer = record[field.position] ?? "";
  // Updates that the server hasn't confirmed may still arrive there. Sending the value again replaces them.
  const isUnconfirmed = setMergeBaseFromServer(learner.storedTexts, field, onServer);
  return isUnconfirmed || value !== onServer ? "lacking" : "known";
}

function sendUseCount(learner: NewlyLoggedIn, uses: number, place: LoginPlace): void {
  if (place === "home") learner.updateDatabase(useCountField.name, String(uses));
  else learner.updateGroup(useCountField.name, String(uses));
}

function storeServerFields(storedTexts: StoredTexts, record: LearnerRecord): void {
  storedTexts.set("nameSTORE", nameInRecord(record));
  storedTexts.set("adminSTORE", record[serverFieldPositions.admin] ?? "");
  storeTeacherPlan(storedTexts, record[serverFieldPositions.teacherPlan] ?? "");
}

function storeTeacherPlan(storedTexts: StoredTexts, plan: string): void {
  const isPlan = isTeacherPlan(plan);
  // Shows a teacher's plan when it is new or changed, whatever the learner chose before.
  if (isPlan && plan !== storedTexts.get("teacherSTORE")) choosePlan({ storedTexts }, "teach");
  storedTexts.set("teacherSTORE", isPlan ? plan : "");
  if (isPlan) currentPlanChoice({ storedTexts });
  else forgetPlanChoice({ storedTexts });
}

const betweenSendsMs = 100;

/** A list that the device lacks is only copied from the server, not sent back. */
export function mergeRecordAfterOfflineUse(
  learner: NewlyLoggedIn,
  record: LearnerRecord,
  place: LoginPlace,
  use: "new use" | "same use" = "new use",
): void {
  learner.storedTexts.remove("wasOfflineSTORE");
  storeRecordId(learner.storedTexts, record[serverFieldPositions.database]);
  storeServerFields(learner.storedTexts, record);
  const uses = numberIn(learner.storedTexts.get("numUseSTORE") ?? "") + (use === "new use" ? 1 : 0);
  if (numberIn(record[useCountField.position]) <= uses) sendUseCount(learner, uses, place);
  for (const [index, field] of listFields.entries()) {
    const onServer = record[field.position] ?? "";
    const onDevice = field.onDevice(learner);
    const hasOwn = onDevice !== null && (field.name !== "goals" || onDevice.includes(":"));
    const value = hasOwn ? mergeWithServer(learner.storedTexts, field, onDevice, onServer) : onServer;
    const state = storeField(learner, record, field, value);
    // Lists that are equal on both sides are sent, too: an older value may still be in flight, and would
    // arrive last.
    const isDue = state === "known" && hasOwn && !(place === "home" && field === slidesField);
    if (state === "lacking" || isDue) learner.updateLater((index + 1) * betweenSendsMs, field.name, value);
  }
}
