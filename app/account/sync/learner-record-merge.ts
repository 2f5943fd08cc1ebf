// Merges the progress on the device with the learner's record on the server, a text with 28 fields between commas.

import { withCurrentVersionMark } from "../../progress/language-practice-scores.ts";
import { takeMenuOfSavedPageFromAccount } from "../../progress/last-menu.ts";
import type { Learner, StoredTexts } from "../../progress/learner.ts";
import { positionInRecord, type RecordFieldName } from "../../progress/learner-record-fields.ts";
import {
  chooseLearningPath,
  containsTeacherPlan,
  forgetLearningPathChoice,
  updateLearningPathChoice,
} from "../../progress/learning-path-choice.ts";
import { parseNumber } from "../../progress/stored-list.ts";
import {
  findSyncedField,
  loginCountField,
  type SyncedField,
  syncedFields,
} from "../../progress/synced-fields.ts";
import type { LearnerWithSender } from "../logged-in-learner.ts";
import type { LoginPageKind } from "../login/login-texts-and-timeouts.ts";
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

/** Ignores case and accents, because somebody has typed the name again after the account was removed. */
const isSameName = (one: string, other: string) =>
  one.localeCompare(other, "en", { sensitivity: "base" }) === 0;

/** If the e-mail address now belongs to another learner, deletes the former owner's unsent changes and returns true. */
export function forgetFormerEmailOwner(storedTexts: StoredTexts, record: LearnerRecord): boolean {
  const isNewAccount = isIdOfOtherAccount(storedTexts, record[positionInRecord("database")] ?? "");
  const formerName = storedTexts.get("nameSTORE");
  if (!isNewAccount || formerName === null || isSameName(formerName, nameInRecord(record))) return false;
  storedTexts.remove("wasOfflineSTORE");
  // The former owner may have decided against the teacher's plan. Deletes the plan here, so that it counts as new for
  // the new owner.
  storedTexts.remove("teacherSTORE");
  forgetSyncState(storedTexts);
  return true;
}

const languagePracticeField = findSyncedField("extraScores")!;
const seenTipsField = findSyncedField("slides")!;
const resumeField = findSyncedField("leftoff")!;
const listFields = syncedFields.filter((field) => field !== resumeField);

export function mergeRecordAfterOnlineUse(learner: LearnerWithSender, record: LearnerRecord): void {
  const { storedTexts } = learner;
  storeRecordId(storedTexts, record[positionInRecord("database")]);
  for (const field of syncedFields) {
    const merged = mergedValue(storedTexts, record, field);
    storeAndSend(learner, record, field, withAllLessons(field, merged));
  }
  takeMenuOfSavedPageFromAccount(learner);
  storeServerFields(learner, record);
  const marked = withCurrentVersionMark(languagePracticeField.read(storedTexts) ?? "");
  if (marked) learner.sendField(languagePracticeField.name, marked);
  storedTexts.set("numUseSTORE", record[loginCountField.position] ?? "");
  learner.sendField(loginCountField.name, String(loginCountIn(record) + 1));
}

/** Merges only part of the record. The next login on the home screen merges all of it. */
export function mergeRecordForLessonPage(learner: LearnerWithSender, record: LearnerRecord): void {
  const { storedTexts } = learner;
  storeRecordId(storedTexts, record[positionInRecord("database")]);
  for (const field of listFields)
    storeAndSend(learner, record, field, mergedValue(storedTexts, record, field));
  // Doesn't merge the unfinished lessons. If the device has never synced them, treats its own list as the server's, so
  // that only later changes are sent.
  if (storedMergeBase(storedTexts, resumeField) === null)
    setMergeBaseFromServer(storedTexts, resumeField, resumeField.read(storedTexts)!);
  if (storedTexts.get("nameSTORE") === null) storeServerFields(learner, record);
  storedTexts.set("numUseSTORE", record[loginCountField.position] ?? "");
  learner.sendLoginCountFromLesson(loginCountIn(record) + 1);
}

const betweenSendsMs = 100;

/**
 * Merges all lists, but leaves the positions in lessons as they are on the device. The home screen also syncs in this
 * way, without a login.
 */
export function mergeRecordAfterOfflineUse(
  learner: LearnerWithSender,
  record: LearnerRecord,
  loginPage: LoginPageKind | "no login",
): void {
  const { storedTexts } = learner;
  storedTexts.remove("wasOfflineSTORE");
  storeRecordId(storedTexts, record[positionInRecord("database")]);
  const countOnDevice = parseNumber(storedTexts.get("numUseSTORE") ?? "");
  const loginCount = loginPage === "no login" ? countOnDevice : countOnDevice + 1;
  if (loginCount >= loginCountIn(record)) {
    if (loginPage === "home") learner.sendField(loginCountField.name, String(loginCount));
    else learner.sendLoginCountFromLesson(loginCount);
  }
  for (const [index, field] of listFields.entries()) {
    const onServer = record[field.position] ?? "";
    const onDevice = field.read(storedTexts);
    const isEmptyCalendar = field.name === "goals" && !onDevice?.includes(":");
    const isMerged = onDevice !== null && !isEmptyCalendar;
    const value = isMerged ? mergeWithServerValue(storedTexts, field, onDevice, onServer) : onServer;
    if (!field.store(storedTexts, value)) continue;
    const isUnconfirmed = setMergeBaseFromServer(storedTexts, field, onServer);
    // A login sends all merged lists. A sync without a login comes often, and sends only what the server lacks.
    const isSentAnyway =
      isMerged && loginPage !== "no login" && !(loginPage === "home" && field === seenTipsField);
    if (isUnconfirmed || value !== onServer || isSentAnyway)
      learner.sendFieldLater((index + 1) * betweenSendsMs, field.name, value);
  }
  storeServerFields(learner, record);
}

const loginCountIn = (record: LearnerRecord) => parseNumber(record[loginCountField.position]);

function mergedValue(storedTexts: StoredTexts, record: LearnerRecord, field: SyncedField): string {
  const onServer = record[field.position] ?? "";
  const onDevice = field.read(storedTexts);
  const wasSyncedOrChanged =
    storedMergeBase(storedTexts, field) !== null || isFieldUnconfirmed(storedTexts, field);
  return onDevice !== null && wasSyncedOrChanged
    ? mergeWithServerValue(storedTexts, field, onDevice, onServer)
    : onServer;
}

function storeAndSend(
  { storedTexts, sendField }: LearnerWithSender,
  record: LearnerRecord,
  field: SyncedField,
  value: string,
): void {
  const onServer = record[field.position] ?? "";
  if (!field.store(storedTexts, value)) return;
  const isUnconfirmed = setMergeBaseFromServer(storedTexts, field, onServer);
  if (isUnconfirmed || value !== onServer) sendField(field.name, value);
}

interface LengthRule {
  minLength: number;
  added: number;
  maxLength?: number;
}

/** Lists of older accounts with fewer than `minLength` entries get `added` zeros, up to `maxLength` entries. */
const lengthRules: Partial<Record<RecordFieldName, LengthRule>> = {
  vocabStars: { minLength: 108, added: 29 },
  vocabScores: { minLength: 108, added: 29 },
  convoStars: { minLength: 80, added: 50, maxLength: 85 },
  convoScores: { minLength: 80, added: 50 },
  verbStars: { minLength: 211, added: 136, maxLength: 220 },
  verbScores: { minLength: 211, added: 136, maxLength: 220 },
  blockStars: { minLength: 111, added: 24 },
  blockScores: { minLength: 111, added: 24 },
  extraScores: { minLength: 16, added: 3 },
};

function withAllLessons({ name }: SyncedField, list: string): string {
  const rule = lengthRules[name];
  const entries = list.split(":");
  if (!rule || entries.length >= rule.minLength) return list;
  const longer = [...entries, ...Array(rule.added).fill("0")].slice(0, rule.maxLength);
  return longer.map((entry) => entry || "0").join(":");
}

/**
 * Stores the fields that only the server changes: the learner's name, their rights and the teacher's plan. Call it after
 * merging the lists, because they say how far the learner is in the plan.
 */
function storeServerFields(learner: Learner, record: LearnerRecord): void {
  learner.storedTexts.set("nameSTORE", nameInRecord(record));
  learner.storedTexts.set("adminSTORE", record[positionInRecord("admin")] ?? "");
  storeTeacherPlan(learner, record[positionInRecord("teacherPlan")] ?? "");
}

function storeTeacherPlan(learner: Learner, plan: string): void {
  const isPlan = containsTeacherPlan(plan);
  // A new or changed teacher's plan replaces the learning path that the learner has chosen.
  if (isPlan && plan !== learner.storedTexts.get("teacherSTORE")) chooseLearningPath(learner, "teach");
  learner.storedTexts.set("teacherSTORE", isPlan ? plan : "");
  updateLearningPathChoice(learner);
  if (!isPlan) forgetLearningPathChoice(learner);
}
