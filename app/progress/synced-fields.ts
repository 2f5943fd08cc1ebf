// Lists the progress that device and server both store. To add a list, add its name to `learnerRecordFields`
// and an entry to `syncedFields`.

import { type ModuleKey, moduleKeys, modules } from "../../course/modules.ts";
import { activityCalendar, mergeActivityDays } from "./activity-calendar.ts";
import { flashCards, mergeCards } from "./flash-cards.ts";
import { languagePracticeScores, mergeLanguagePracticeScores } from "./language-practice-scores.ts";
import type { StoredTexts } from "./learner.ts";
import { positionInRecord, type RecordFieldName } from "./learner-record-fields.ts";
import { pathPositions } from "./learning-path-position.ts";
import { lessonKnowledgeLevels } from "./lesson-knowledge-levels.ts";
import {
  applyOurChanges,
  type EntryMerger,
  keepLarger,
  keepOurs,
  keepTheirsUnlessMissing,
  type ListMerger,
  mergeByPosition,
  mergeUnlessMissing,
} from "./list-merge.ts";
import { readSettingsText, storeSettingsText } from "./module-settings.ts";
import { pronunciationProgress } from "./pronunciation-progress.ts";
import { mergeResumeStates, readResumeState, storeResumeState } from "./resume-state.ts";
import { moduleScores } from "./scores.ts";
import { seenIntroTips } from "./seen-intro-tips.ts";
import type { SyncedList } from "./stored-list.ts";

export const modulesInRecordOrder = [...moduleKeys].sort(
  (one, other) => positionInRecord(`${one}Scores`) - positionInRecord(`${other}Scores`),
);

export interface LearnerRecordField {
  name: RecordFieldName;
  position: number;
  valueInNewAccount: string;
}

export interface SyncedField extends LearnerRecordField {
  read(storedTexts: StoredTexts): string | null;
  store(storedTexts: StoredTexts, value: string): boolean;
  mergeLists: ListMerger;
  /** Merges two different values of an entry when nobody knows which is newer. */
  mergeEntry: EntryMerger;
  /** Set if numbers in the list never fall, so that the larger one is always right. */
  onlyRises?: true;
  /**
   * Old apps don't say which entries they changed. If this is set, the server merges their lists with its own.
   * Otherwise their list replaces the stored one.
   */
  isAlwaysMerged?: true;
}

export const loginCountField: LearnerRecordField = {
  name: "userUse",
  position: positionInRecord("userUse"),
  valueInNewAccount: "0",
};

export const syncedFields: readonly SyncedField[] = [
  ...modulesInRecordOrder.flatMap(moduleFields),
  listField(
    { ...pronunciationProgress, field: "pronunStars" },
    { valueInNewAccount: zeros(78), mergeLists: mergeByPosition, mergeEntry: keepLarger },
  ),
  listField(activityCalendar, {
    valueInNewAccount: "",
    mergeLists: mergeActivityDays,
    mergeEntry: keepOurs,
    isAlwaysMerged: true,
  }),
  listField(languagePracticeScores, {
    valueInNewAccount: `${zeros(18)}:500000`,
    mergeLists: mergeLanguagePracticeScores,
    mergeEntry: keepLarger,
    onlyRises: true,
  }),
  listField(flashCards, {
    valueInNewAccount: "",
    mergeLists: mergeCards,
    mergeEntry: keepTheirsUnlessMissing,
  }),
  listField(pathPositions, {
    valueInNewAccount: "0",
    mergeLists: mergeByPosition,
    mergeEntry: keepTheirsUnlessMissing,
  }),
  listField(seenIntroTips, {
    valueInNewAccount: zeros(20),
    mergeLists: mergeByPosition,
    mergeEntry: keepLarger,
    onlyRises: true,
    isAlwaysMerged: true,
  }),
  {
    name: "leftoff",
    position: positionInRecord("leftoff"),
    valueInNewAccount: "0:0|0|0|0|0|0|0|0|0|0|0:0",
    read: readResumeState,
    store: storeResumeState,
    mergeLists: mergeResumeStates,
    mergeEntry: keepOurs,
  },
];

function moduleFields(module: ModuleKey): SyncedField[] {
  const name = `${module}Options` as const;
  const levelsAndScores = {
    valueInNewAccount: zeros(modules[module].newListLength),
    mergeLists: mergeByPosition,
    mergeEntry: keepLarger,
  };
  return [
    {
      name,
      position: positionInRecord(name),
      valueInNewAccount: "on:fastFirst:4:both",
      read: (storedTexts) => readSettingsText(storedTexts, module, ""),
      store: (storedTexts, value) => storeSettingsText(storedTexts, module, value),
      mergeLists: mergeByPosition,
      mergeEntry: keepOurs,
    },
    listField(lessonKnowledgeLevels(module), levelsAndScores),
    listField(moduleScores(module), { ...levelsAndScores, onlyRises: true, isAlwaysMerged: true }),
  ];
}

function listField<Value>(
  { key, field }: SyncedList<Value>,
  rules: Omit<SyncedField, "name" | "position" | "read" | "store">,
): SyncedField {
  return {
    name: field,
    position: positionInRecord(field),
    read: (storedTexts) => storedTexts.get(key),
    store: (storedTexts, value) => storedTexts.set(key, value),
    ...rules,
  };
}

function zeros(count: number): string {
  return Array(count).fill("0").join(":");
}

/** Merges two values of a field. `base` is the last value that both sides had, or null if it is unknown. */
export function mergeFieldValues(
  { mergeLists, mergeEntry, onlyRises }: SyncedField,
  ours: string,
  theirs: string,
  base: string | null,
  lastStoredUpdate?: number,
): string {
  if (onlyRises || base === null) return mergeLists(ours, theirs, "", mergeEntry);
  return applyOurChanges(mergeLists, ours, theirs, base, lastStoredUpdate);
}

/**
 * Merges two values of a field, and keeps every entry of both. This is needed after the server has lost
 * progress, because it was restored from a backup.
 */
export function mergeKeepingAllEntries(
  { mergeLists, mergeEntry }: SyncedField,
  ours: string,
  theirs: string,
): string {
  return mergeLists(ours, theirs, "", mergeUnlessMissing(mergeEntry));
}

/**
 * Finds a field whose values device and server merge. Returns undefined for all others, such as the login
 * count.
 */
export function findSyncedField(name: string): SyncedField | undefined {
  const listed = name === "pronun" ? "pronunStars" : name;
  return syncedFields.find((field) => field.name === listed);
}
