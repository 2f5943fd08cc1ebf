// Merges the progress on the device with the learner's record on the server. The server answers every login with this
// record, a text with 28 fields, which are separated by commas.

import { withCurrentVersionMark } from "../progress/language-practice-scores.ts";
import type { Learner, StoredTexts } from "../progress/learner.ts";
import { positionInRecord } from "../progress/learner-record-fields.ts";
import {
  choosePath,
  countsAsTeacherPlan,
  forgetPathChoice,
  updatePathChoice,
} from "../progress/path-choice.ts";
import { entriesOf, parseNumber } from "../progress/stored-list.ts";
import {
  findSyncedField,
  loginCountField,
  type SyncedField,
  syncedFields,
} from "../progress/synced-fields.ts";
import type { LearnerWithSender } from "./logged-in-learner.ts";
import type { HomeOrLesson } from "./login-variants.ts";
import {
  forgetSyncState,
  isFieldUnconfirmed,
  isIdOfOtherAccount,
  mergeWithServerValue,
  setMergeBaseFromServer,
  storedMergeBase,
  storeRecordId,
} from "./sync-state.ts";

export type LearnerRecord = readonly string[];

/** Splits the record at its commas. A comma with a blank after it belongs to a field's text. */
export function splitLearnerRecord(text: string): LearnerRecord {
  return text.split(/,(?! )/);
}

export const nameInRecord = (record: LearnerRecord) => record[positionInRecord("name")] ?? "";

/** Returns 5 for the fifth login. The record counts only the 4 logins before. */
export const numberOfThisLogin = (record: LearnerRecord) =>
  Number(record[loginCountField.position] || Number.NaN) + 1;

const languagePracticeField = findSyncedField("extraScores")!;
const slidesField = findSyncedField("slides")!;
const resumeField = findSyncedField("leftoff")!;
const listFields = syncedFields.filter((field) => field !== resumeField);

/**
 * Lists of older accounts are too short, because the course had fewer lessons then. A list with fewer than
 * `separatorsNeeded` colons gets `added` zeros at its end, but never more than `longest` entries in all.
 */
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
 * Returns whether the e-mail address now belongs to another learner, because a school gave it to somebody else. If so,
 * also forgets the former owner's unconfirmed changes, so that the new owner doesn't get them.
 */
export function handleReassignedEmail(storedTexts: StoredTexts, record: LearnerRecord): boolean {
  const isNewAccount = isIdOfOtherAccount(storedTexts, record[positionInRecord("database")] ?? "");
  const formerName = storedTexts.get("nameSTORE");
  if (!isNewAccount || formerName === null || formerName === nameInRecord(record)) return false;
  storedTexts.remove("wasOfflineSTORE");
  // Makes a plan for the whole class count as new, because the former owner may have decided against it.
  storedTexts.remove("teacherSTORE");
  forgetSyncState(storedTexts);
  return true;
}

export function mergeRecordAfterOnlineUse(
  learner: LearnerWithSender,
  record: LearnerRecord,
  extent: "everything" | "lists",
): void {
  const mergesEverything = extent === "everything";
  storeRecordId(learner.storedTexts, record[positionInRecord("database")]);
  for (const field of mergesEverything ? syncedFields : listFields) {
    const value = mergedValue(record, field, learner);
    const lengthening = mergesEverything && lengthRules.find((one) => one.field === field.name);
    const complete = lengthening ? withAllLessons(value, lengthening) : value;
    if (storeField(learner, record, field, complete) === "server lacks it")
      learner.sendField(field.name, complete);
  }
  // A lesson page doesn't merge the list of unfinished lessons with the server's. If this device has never synced the
  // list, assume that the server has the same one, so that only later changes are sent.
  if (!mergesEverything && storedMergeBase(learner.storedTexts, resumeField) === null) {
    setMergeBaseFromServer(learner.storedTexts, resumeField, resumeField.read(learner.storedTexts)!);
  }
  // Stores the learner's name and the teacher's plan for the home screen. Lesson pages use neither, and only store them
  // if the device has none yet.
  if (mergesEverything || learner.storedTexts.get("nameSTORE") === null) storeServerFields(learner, record);
  if (mergesEverything) {
    const marked = withCurrentVersionMark(languagePracticeField.read(learner.storedTexts) ?? "");
    if (marked) learner.sendField(languagePracticeField.name, marked);
    learner.storedTexts.remove(unsentKey);
  }
  learner.storedTexts.set("numUseSTORE", record[loginCountField.position] ?? "");
  sendLoginCount(
    learner,
    parseNumber(record[loginCountField.position]) + 1,
    mergesEverything ? "home" : "lesson",
  );
}

/**
 * Merges the values of device and server. Takes the server's if the device has neither a merge base (the last value
 * that device and server both had) nor unconfirmed changes.
 */
function mergedValue(record: LearnerRecord, field: SyncedField, learner: LearnerWithSender): string {
  const onServer = record[field.position] ?? "";
  const onDevice = field.read(learner.storedTexts);
  // Whether the device has changes that the server hasn't confirmed.
  const isUnconfirmed =
    isFieldUnconfirmed(learner.storedTexts, field) || wasUnsent(learner.storedTexts, field);
  const isNew = storedMergeBase(learner.storedTexts, field) === null && !isUnconfirmed;
  return isNew || onDevice === null
    ? onServer
    : mergeWithServerValue(learner.storedTexts, field, onDevice, onServer);
}

/**
 * Key where the first version of the app listed the fields that it hadn't sent. "vocabStars|9x:cards|a1" names the
 * fields vocabStars and cards. The rest doesn't matter.
 */
const unsentKey = "unsentSTORE";

function wasUnsent(storedTexts: StoredTexts, { name }: SyncedField): boolean {
  return entriesOf(storedTexts.get(unsentKey) ?? "").some((entry) => entry.startsWith(`${name}|`));
}

function storeField(learner: LearnerWithSender, record: LearnerRecord, field: SyncedField, value: string) {
  if (!field.store(learner.storedTexts, value)) return "device has no room";
  const onServer = record[field.position] ?? "";
  // The value is sent again while earlier updates are unconfirmed, even if the server has it: an earlier update may
  // still arrive, and would overwrite it.
  const isUnconfirmed = setMergeBaseFromServer(learner.storedTexts, field, onServer);
  return isUnconfirmed || value !== onServer ? "server lacks it" : "server has it";
}

function sendLoginCount(learner: LearnerWithSender, loginCount: number, pageKind: HomeOrLesson): void {
  if (pageKind === "home") learner.sendField(loginCountField.name, String(loginCount));
  else learner.sendLoginCountFromLesson(loginCount);
}

function storeServerFields(learner: Learner, record: LearnerRecord): void {
  learner.storedTexts.set("nameSTORE", nameInRecord(record));
  learner.storedTexts.set("adminSTORE", record[positionInRecord("admin")] ?? "");
  storeTeacherPlan(learner, record[positionInRecord("teacherPlan")] ?? "");
}

function storeTeacherPlan(learner: Learner, plan: string): void {
  const isPlan = countsAsTeacherPlan(plan);
  // A new or changed teacher's plan replaces the learning path that the learner has chosen.
  if (isPlan && plan !== learner.storedTexts.get("teacherSTORE")) choosePath(learner, "teach");
  learner.storedTexts.set("teacherSTORE", isPlan ? plan : "");
  if (isPlan) updatePathChoice(learner);
  else forgetPathChoice(learner);
}

const betweenSendsMs = 100;

/**
 * Merges the record with the progress made offline, and sends the merged lists. Lists that the device lacks are only
 * copied from the record.
 */
export function mergeRecordAfterOfflineUse(
  learner: LearnerWithSender,
  record: LearnerRecord,
  pageKind: HomeOrLesson,
  login: "new login" | "same login" = "new login",
): void {
  learner.storedTexts.remove("wasOfflineSTORE");
  storeRecordId(learner.storedTexts, record[positionInRecord("database")]);
  storeServerFields(learner, record);
  const storedCount = parseNumber(learner.storedTexts.get("numUseSTORE") ?? "");
  const loginCount = login === "new login" ? storedCount + 1 : storedCount;
  if (parseNumber(record[loginCountField.position]) <= loginCount)
    sendLoginCount(learner, loginCount, pageKind);
  for (const [index, field] of listFields.entries()) {
    const onServer = record[field.position] ?? "";
    const onDevice = field.read(learner.storedTexts);
    const hasOwn = onDevice !== null && (field.name !== "goals" || onDevice.includes(":"));
    const value = hasOwn ? mergeWithServerValue(learner.storedTexts, field, onDevice, onServer) : onServer;
    const outcome = storeField(learner, record, field, value);
    // Sends a list again even if the server has it: an older update may still arrive, and would overwrite it.
    const isSentAgain =
      outcome === "server has it" && hasOwn && !(pageKind === "home" && field === slidesField);
    if (outcome === "server lacks it" || isSentAgain)
      learner.sendFieldLater((index + 1) * betweenSendsMs, field.name, value);
  }
}
