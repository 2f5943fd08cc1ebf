import type { ModuleKey } from "../../course/modules.ts";
import type { Learner } from "../account/learner.ts";
import { cards } from "./cards.ts";
import { byCard, byDay, byLesson, byPlace, type Combine, withChanges } from "./changes.ts";
import { extraScores } from "./extra-scores.ts";
import { goals } from "./goals.ts";
import type { SentList } from "./list.ts";
import {
  mergeCards,
  mergeExtraScores,
  mergeGoals,
  mergeLarger,
  mergeScores,
  mergeSlides,
  withEndOf,
} from "./merge.ts";
import { keepOptionsRecord, keptOptionsRecord } from "./options.ts";
import { pronun } from "./pronun.ts";
import { keepResumeRecord, resumeRecord } from "./resume.ts";
import { scores } from "./scores.ts";
import { slides } from "./slides.ts";
import { stars } from "./stars.ts";

// Everything that the account server keeps of a learner, and the device too. A new stored list is one entry of
// `sharedFields`: the app copies, merges and sends it, and the server takes it, by what stands here.

type Keeper = Pick<Learner, "kept">;

/** A text of the learner's record. */
export interface AccountField {
  /** As requests name it. */
  name: string;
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
  /** One value of two, when nobody knows what the two had in common. */
  merge(device: string, server: string): string;
  /** Its entries, where they can be changed back. Entries that only rise are merged at any time. */
  combine?: Combine;
  /** The server merges what an app sends alone, too. Other fields take the place of what the record holds. */
  isAlwaysMerged?: boolean;
}

/** How often the learner has logged in. */
export const useCount: AccountField = { name: "userUse", at: 0, start: "0" };

/** What the server alone decides, by its place in the record. */
export const serverFields = { name: 19, admin: 20, teacherPlan: 25 } as const;

/** Shorter texts are what an empty plan leaves behind. */
const shortestPlan = 17;

export function isTeacherPlan(text: string | null): boolean {
  return (text?.length ?? 0) >= shortestPlan;
}

/** The fields in the order in which a login sends them. */
export const sharedFields: readonly SharedField[] = [
  ...fieldsOf("vocab", 4, 136),
  ...fieldsOf("convo", 7, 85),
  ...fieldsOf("verb", 10, 220),
  ...fieldsOf("block", 13, 113),
  { ...list(pronun, 16, zeros(78), mergeLarger, byPlace), name: "pronunStars" },
  { ...list(goals, 23, "", mergeGoals, byDay), isAlwaysMerged: true },
  list(extraScores, 24, `${zeros(18)}:500000`, mergeExtraScores),
  list(cards, 26, "", mergeCards, byCard),
  { ...list(slides, 22, zeros(20), mergeSlides), isAlwaysMerged: true },
  {
    name: "leftoff",
    at: 27,
    start: "0:0|0|0|0|0|0|0|0|0|0|0:0",
    onDevice: resumeRecord,
    keep: keepResumeRecord,
    merge: deviceWins,
    combine: byLesson,
  },
];

/** Long enough for every lesson of every build: a short list would lose what stands past its end. */
function fieldsOf(module: ModuleKey, at: number, lessons: number): SharedField[] {
  return [
    {
      name: `${module}Options`,
      at,
      start: "on:fastFirst:4:both",
      onDevice: (learner) => keptOptionsRecord(learner, module, ""),
      keep: (learner, value) => keepOptionsRecord(learner, module, value),
      merge: deviceWins,
      combine: byPlace,
    },
    list(stars(module), at + 1, zeros(lessons), mergeLarger, byPlace),
    {
      ...list(scores(module), at + 2, zeros(lessons), mergeScores),
      isAlwaysMerged: true,
    },
  ];
}

function list<Value>(
  { key, field }: SentList<Value>,
  at: number,
  start: string,
  merge: SharedField["merge"],
  combine?: Combine,
): SharedField {
  return {
    name: field,
    at,
    start,
    onDevice: ({ kept }) => kept.get(key),
    keep: ({ kept }, value) => kept.set(key, value),
    merge,
    ...(combine && { combine }),
  };
}

function zeros(count: number): string {
  return Array(count).fill("0").join(":");
}

function deviceWins(device: string): string {
  return device;
}

/** One value of two that were changed apart from each other since both sides had `common`. */
export function joined(field: SharedField, ours: string, theirs: string, common: string, taken?: number) {
  if (field.combine) return withChanges(field.combine, ours, theirs, common, taken);
  return withEndOf(field.merge(ours, theirs), theirs);
}

/** The pronunciation list goes by two names. */
const otherNames: Readonly<Record<string, string>> = { [pronun.field]: "pronunStars" };

/** The field that a request means; undefined for a name that no device may change. */
export function sharedField(name: string): SharedField | undefined {
  const listed = Object.hasOwn(otherNames, name) ? otherNames[name] : name;
  return sharedFields.find((field) => field.name === listed);
}
