import type { ModuleKey } from "../addresses.ts";
import { cards } from "../progress/cards.ts";
import { extraScores, withMark } from "../progress/extra-scores.ts";
import { goals } from "../progress/goals.ts";
import { numberIn } from "../progress/list.ts";
import {
  mergeCards,
  mergeExtraScores,
  mergeGoals,
  mergeLarger,
  mergeScores,
  mergeSlides,
} from "../progress/merge.ts";
import { keepOptionsRecord, keptOptionsRecord } from "../progress/options.ts";
import { pronun } from "../progress/pronun.ts";
import { keepResumeRecord, resumeRecord } from "../progress/resume.ts";
import { scores } from "../progress/scores.ts";
import { slides } from "../progress/slides.ts";
import { stars } from "../progress/stars.ts";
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

const optionsAt: Record<ModuleKey, number> = { vocab: 4, convo: 7, verb: 10, block: 13 };
const at = { useCount: 0, name: 19, admin: 20, practice: 24, teacherPlan: 25, resume: 27 };

export const nameIn = (record: UserRecord) => record[at.name] ?? "";
/** The use count with the login that brought the record. */
export const useCountIn = (record: UserRecord) => Number(record[at.useCount] || Number.NaN) + 1;

/** A field that both sides change, and the rule that makes one value of two. */
interface SharedField {
  field: string;
  at: number;
  onDevice(learner: Pick<Learner, "kept">): string | null;
  keep(learner: Pick<Learner, "kept">, value: string): void;
  merge(device: string, server: string): string;
}

function sharedList(field: string, at: number, key: string, merge: SharedField["merge"]): SharedField {
  return {
    field,
    at,
    onDevice: ({ kept }) => kept.get(key),
    keep: ({ kept }, value) => kept.set(key, value),
    merge,
  };
}

const deviceWins = (device: string) => device;

function fieldsOf(module: ModuleKey): SharedField[] {
  const first = optionsAt[module];
  return [
    {
      field: `${module}Options`,
      at: first,
      onDevice: (learner) => keptOptionsRecord(learner, module, ""),
      keep: (learner, value) => keepOptionsRecord(learner, module, value),
      merge: deviceWins,
    },
    sharedList(`${module}Stars`, first + 1, stars(module).key, mergeLarger),
    sharedList(`${module}Scores`, first + 2, scores(module).key, mergeScores),
  ];
}

const moduleOrder: readonly ModuleKey[] = ["vocab", "convo", "verb", "block"];
const listFields = [
  ...moduleOrder.flatMap(fieldsOf),
  sharedList("pronunStars", 16, pronun.key, mergeLarger),
  sharedList("goals", 23, goals.key, mergeGoals),
  sharedList("extraScores", 24, extraScores.key, mergeExtraScores),
  sharedList("cards", 26, cards.key, mergeCards),
];
const slidesField = sharedList("slides", 22, slides.key, mergeSlides);
const resumeField: SharedField = {
  field: "leftoff",
  at: at.resume,
  onDevice: resumeRecord,
  keep: keepResumeRecord,
  merge: deviceWins,
};
const sharedFields = [...listFields, slidesField, resumeField];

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
    const onDevice = unsent.includes(shared.field) ? shared.onDevice(learner) : null;
    if (onDevice === null) continue;
    const merged = shared.merge(onDevice, record[shared.at] ?? "");
    record[shared.at] = merged;
    learner.updateDatabase(shared.field, merged);
  }
  if (place === "home") completeLists(learner, record);
  for (const { at, keep } of [...listFields, slidesField]) keep(learner, record[at] ?? "");
  if (place === "home") {
    keepResumeRecord(learner, record[at.resume] ?? "");
    learner.kept.set("nameSTORE", nameIn(record));
    learner.kept.set("adminSTORE", record[at.admin] ?? "");
    keepTeacherPlan(learner.kept, record[at.teacherPlan] ?? "");
  }
  learner.kept.set("numUseSTORE", record[at.useCount] ?? "");
  const useCount = String(numberIn(record[at.useCount]) + 1);
  if (place === "home") learner.updateDatabase("userUse", useCount);
  else learner.updateGroup("userUse", useCount);
}

function completeLists(learner: NewlyLoggedIn, record: string[]): void {
  for (const lengthening of lengthenings) {
    const { field, at } = listFields.find((shared) => shared.field === lengthening.field)!;
    const before = record[at] ?? "";
    record[at] = lengthened(before, lengthening);
    if (record[at] !== before) learner.updateDatabase(field, record[at]);
  }
  const marked = withMark(record[at.practice] ?? "");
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
  const useCount = numberIn(learner.kept.get("numUseSTORE") ?? "") + 1;
  if (numberIn(record[at.useCount]) <= useCount) {
    if (place === "home") learner.updateDatabase("userUse", String(useCount));
    else learner.updateGroup("userUse", String(useCount));
  }
  for (const [index, shared] of [...listFields, slidesField].entries()) {
    const onServer = record[shared.at] ?? "";
    const onDevice = shared.onDevice(learner);
    const hasOwn = onDevice !== null && (shared.field !== "goals" || onDevice.includes(":"));
    const merged = hasOwn ? shared.merge(onDevice, onServer) : onServer;
    shared.keep(learner, merged);
    const isKnown = shared === slidesField && place === "home" && merged === onServer;
    if (hasOwn && !isKnown) learner.updateLater((index + 1) * betweenSendsMs, shared.field, merged);
  }
}
