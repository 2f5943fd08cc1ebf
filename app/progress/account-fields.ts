import { type ModuleKey, moduleKeys, modules } from "../../course/modules.ts";
import { cards, mergeCards } from "./flash-cards.ts";
import { goals, mergeDays } from "./goal-calendar.ts";
import { extraScores, mergePracticeScores } from "./language-practice-scores.ts";
import type { Learner } from "./learner.ts";
import { pathPositions } from "./learning-path-position.ts";
import {
  keepExisting,
  keepLarger,
  keepOurs,
  keepTheirs,
  type MergeEntry,
  type MergeLists,
  mergeByPosition,
  mergeChanges,
} from "./list-merge.ts";
import { optionsText, storeOptionsText } from "./presentation-options.ts";
import { pronun } from "./pronunciation-progress.ts";
import { type FieldName, recordFields } from "./record-fields.ts";
import { mergeResumeText, resumeText, storeResumeText } from "./resume-positions.ts";
import { scores } from "./scores.ts";
import { stars } from "./stars.ts";
import type { SentList } from "./stored-list.ts";
import { slides } from "./tip-slides.ts";

// Everything that the account server keeps of a learner, and the device too. A new stored list is a name in
// `recordFields` and an entry of `sharedFields`: the app copies, merges and sends it, and the server takes it, by what
// stands here.

const positionOf = (field: FieldName): number => recordFields.indexOf(field);

/** The server tells a member's scores in this order, too. */
export const modulesInRecordOrder = [...moduleKeys].sort(
  (one, other) => positionOf(`${one}Scores`) - positionOf(`${other}Scores`),
);

type LearnerStore = Pick<Learner, "kept">;

/** A text of the learner's record. */
export interface AccountField {
  /** As requests name it. */
  name: FieldName;
  /** Its place in the record. */
  position: number;
  /** What a new account has. */
  initial: string;
}

/** A field that every device of the learner changes. */
export interface SharedField extends AccountField {
  onDevice(learner: LearnerStore): string | null;
  /** False when the device has no room for it. */
  store(learner: LearnerStore, value: string): boolean;
  /** How its entries meet those of another copy. */
  mergeLists: MergeLists;
  /** Which of two entries holds, when nobody knows what both copies had in common. */
  mergeEntry: MergeEntry;
  /** Entries are never changed back: `choose` is right at any time. */
  onlyRises?: true;
  /** The server merges what an app sends alone, too. Other fields take the place of what the record holds. */
  isAlwaysMerged?: true;
}

/** How often the learner has logged in. */
export const useCount: AccountField = { name: "userUse", position: positionOf("userUse"), initial: "0" };

/** What the server alone decides, by its place in the record. */
export const serverFields = {
  /** Names what the server keeps everything in. */
  database: positionOf("database"),
  name: positionOf("name"),
  admin: positionOf("admin"),
  teacherPlan: positionOf("teacherPlan"),
};

/** Shorter texts are what an empty plan leaves behind. */
const shortestPlan = 17;

export function isTeacherPlan(text: string | null): boolean {
  return (text?.length ?? 0) >= shortestPlan;
}

/** The fields in the order in which a login sends them. */
export const sharedFields: readonly SharedField[] = [
  ...modulesInRecordOrder.flatMap(moduleFields),
  listField({ ...pronun, field: "pronunStars" }, zeros(78), mergeByPosition, keepLarger),
  { ...listField(goals, "", mergeDays, keepOurs), isAlwaysMerged: true },
  { ...listField(extraScores, `${zeros(18)}:500000`, mergePracticeScores, keepLarger), onlyRises: true },
  listField(cards, "", mergeCards, keepTheirs),
  listField(pathPositions, "0", mergeByPosition, keepTheirs),
  { ...listField(slides, zeros(20), mergeByPosition, keepLarger), onlyRises: true, isAlwaysMerged: true },
  {
    name: "leftoff",
    position: positionOf("leftoff"),
    initial: "0:0|0|0|0|0|0|0|0|0|0|0:0",
    onDevice: resumeText,
    store: storeResumeText,
    mergeLists: mergeResumeText,
    mergeEntry: keepOurs,
  },
];

function moduleFields(module: ModuleKey): SharedField[] {
  const name = `${module}Options` as const;
  const start = zeros(modules[module].entries);
  return [
    {
      name,
      position: positionOf(name),
      initial: "on:fastFirst:4:both",
      onDevice: (learner) => optionsText(learner, module, ""),
      store: (learner, value) => storeOptionsText(learner, module, value),
      mergeLists: mergeByPosition,
      mergeEntry: keepOurs,
    },
    listField(stars(module), start, mergeByPosition, keepLarger),
    {
      ...listField(scores(module), start, mergeByPosition, keepLarger),
      onlyRises: true,
      isAlwaysMerged: true,
    },
  ];
}

function listField<Value>(
  { key, field }: SentList<Value>,
  initial: string,
  mergeLists: MergeLists,
  mergeEntry: MergeEntry,
): SharedField {
  return {
    name: field,
    position: positionOf(field),
    initial,
    onDevice: ({ kept }) => kept.get(key),
    store: ({ kept }, value) => kept.set(key, value),
    mergeLists,
    mergeEntry,
  };
}

function zeros(count: number): string {
  return Array(count).fill("0").join(":");
}

/**
 * One value of two that were changed apart from each other since both sides had `common`. Null: nobody knows what that
 * was.
 */
export function mergeValues(
  { mergeLists, mergeEntry, onlyRises }: SharedField,
  ours: string,
  theirs: string,
  common: string | null,
  taken?: number,
): string {
  if (onlyRises || common === null) return mergeLists(ours, theirs, "", mergeEntry);
  return mergeChanges(mergeLists, ours, theirs, common, taken);
}

/** One value of two, one of which is older than what both had in common: neither loses an entry. */
export function mergeWithoutBase(
  { mergeLists, mergeEntry }: SharedField,
  ours: string,
  theirs: string,
): string {
  return mergeLists(ours, theirs, "", keepExisting(mergeEntry));
}

/** The field that a request means; undefined for a name that no device may change. */
export function sharedField(name: string): SharedField | undefined {
  // The pronunciation list goes by two names.
  const listed = name === pronun.field ? "pronunStars" : name;
  return sharedFields.find((field) => field.name === listed);
}
