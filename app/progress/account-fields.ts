import { type ModuleKey, moduleKeys, modules } from "../../course/modules.ts";
import { byCard, cards } from "./flash-cards.ts";
import { byDay, goals } from "./goal-calendar.ts";
import { byCounter, extraScores } from "./language-practice-scores.ts";
import type { Learner } from "./learner.ts";
import { places } from "./learning-path-position.ts";
import {
  byPlace,
  type Choose,
  type Combine,
  largerHolds,
  oursHolds,
  theirsHolds,
  whateverThereIs,
  withChanges,
} from "./list-merge.ts";
import { keepOptionsText, optionsText } from "./presentation-options.ts";
import { pronun } from "./pronunciation-progress.ts";
import { type FieldName, recordFields } from "./record-fields.ts";
import { byLesson, keepResumeText, resumeText } from "./resume-positions.ts";
import { scores } from "./scores.ts";
import { stars } from "./stars.ts";
import type { SentList } from "./stored-list.ts";
import { slides } from "./tip-slides.ts";

// Everything that the account server keeps of a learner, and the device too. A new stored list is a name in
// `recordFields` and an entry of `sharedFields`: the app copies, merges and sends it, and the server takes it, by what
// stands here.

const placeOf = (field: FieldName): number => recordFields.indexOf(field);

/** The server tells a member's scores in this order, too. */
export const modulesInRecord = [...moduleKeys].sort(
  (one, other) => placeOf(`${one}Scores`) - placeOf(`${other}Scores`),
);

type Keeper = Pick<Learner, "kept">;

/** A text of the learner's record. */
export interface AccountField {
  /** As requests name it. */
  name: FieldName;
  /** Its place in the record. */
  at: number;
  /** What a new account has. */
  start: string;
}

/** A field that every device of the learner changes. */
export interface SharedField extends AccountField {
  onDevice(learner: Keeper): string | null;
  /** False when the device has no room for it. */
  keep(learner: Keeper, value: string): boolean;
  /** How its entries meet those of another copy. */
  combine: Combine;
  /** Which of two entries holds, when nobody knows what both copies had in common. */
  choose: Choose;
  /** Entries are never changed back: `choose` is right at any time. */
  onlyRises?: true;
  /** The server merges what an app sends alone, too. Other fields take the place of what the record holds. */
  isAlwaysMerged?: true;
}

/** How often the learner has logged in. */
export const useCount: AccountField = { name: "userUse", at: placeOf("userUse"), start: "0" };

/** What the server alone decides, by its place in the record. */
export const serverFields = {
  /** Names what the server keeps everything in. */
  database: placeOf("database"),
  name: placeOf("name"),
  admin: placeOf("admin"),
  teacherPlan: placeOf("teacherPlan"),
};

/** Shorter texts are what an empty plan leaves behind. */
const shortestPlan = 17;

export function isTeacherPlan(text: string | null): boolean {
  return (text?.length ?? 0) >= shortestPlan;
}

/** The fields in the order in which a login sends them. */
export const sharedFields: readonly SharedField[] = [
  ...modulesInRecord.flatMap(fieldsOf),
  list({ ...pronun, field: "pronunStars" }, zeros(78), byPlace, largerHolds),
  { ...list(goals, "", byDay, oursHolds), isAlwaysMerged: true },
  { ...list(extraScores, `${zeros(18)}:500000`, byCounter, largerHolds), onlyRises: true },
  list(cards, "", byCard, theirsHolds),
  list(places, "0", byPlace, theirsHolds),
  { ...list(slides, zeros(20), byPlace, largerHolds), onlyRises: true, isAlwaysMerged: true },
  {
    name: "leftoff",
    at: placeOf("leftoff"),
    start: "0:0|0|0|0|0|0|0|0|0|0|0:0",
    onDevice: resumeText,
    keep: keepResumeText,
    combine: byLesson,
    choose: oursHolds,
  },
];

function fieldsOf(module: ModuleKey): SharedField[] {
  const name = `${module}Options` as const;
  const start = zeros(modules[module].entries);
  return [
    {
      name,
      at: placeOf(name),
      start: "on:fastFirst:4:both",
      onDevice: (learner) => optionsText(learner, module, ""),
      keep: (learner, value) => keepOptionsText(learner, module, value),
      combine: byPlace,
      choose: oursHolds,
    },
    list(stars(module), start, byPlace, largerHolds),
    { ...list(scores(module), start, byPlace, largerHolds), onlyRises: true, isAlwaysMerged: true },
  ];
}

function list<Value>(
  { key, field }: SentList<Value>,
  start: string,
  combine: Combine,
  choose: Choose,
): SharedField {
  return {
    name: field,
    at: placeOf(field),
    start,
    onDevice: ({ kept }) => kept.get(key),
    keep: ({ kept }, value) => kept.set(key, value),
    combine,
    choose,
  };
}

function zeros(count: number): string {
  return Array(count).fill("0").join(":");
}

/**
 * One value of two that were changed apart from each other since both sides had `common`. Null: nobody knows what that
 * was.
 */
export function joined(
  { combine, choose, onlyRises }: SharedField,
  ours: string,
  theirs: string,
  common: string | null,
  taken?: number,
): string {
  if (onlyRises || common === null) return combine(ours, theirs, "", choose);
  return withChanges(combine, ours, theirs, common, taken);
}

/** One value of two, one of which is older than what both had in common: neither loses an entry. */
export function reunited({ combine, choose }: SharedField, ours: string, theirs: string): string {
  return combine(ours, theirs, "", whateverThereIs(choose));
}

/** The field that a request means; undefined for a name that no device may change. */
export function sharedField(name: string): SharedField | undefined {
  // The pronunciation list goes by two names.
  const listed = name === pronun.field ? "pronunStars" : name;
  return sharedFields.find((field) => field.name === listed);
}
