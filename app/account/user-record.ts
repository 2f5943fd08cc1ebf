import {
  isTeacherPlan,
  type SharedField,
  serverFields,
  sharedField,
  sharedFields,
  useCount,
} from "../progress/account-fields.ts";
import { withVersionMark } from "../progress/language-practice-scores.ts";
import type { KeyedTexts, Learner } from "../progress/learner.ts";
import { choosePlan, forgetPlanChoice, planChosen } from "../progress/plan-choice.ts";
import { entriesOf, numberIn } from "../progress/stored-list.ts";
import type { FieldUpdates } from "./field-updates.ts";
import {
  mergeBase,
  mergeWithServer,
  storeDatabaseName,
  storeServerValue,
  unconfirmedFields,
} from "./sync-state.ts";

// The account server answers a login with everything it knows of the learner, as one text of 28 fields. An online
// login copies them to the device. Whatever the server may not have yet is merged with its record first.

export type UserRecord = readonly string[];

/** A learner at the moment of their login. */
type NewlyLoggedIn = Pick<Learner, "kept"> & FieldUpdates;

/** Commas inside a field are followed by a blank. */
export function splitUserRecord(text: string): UserRecord {
  return text.split(/,(?! )/);
}

export const nameIn = (record: UserRecord) => record[serverFields.name] ?? "";
/** The use count with the login that brought the record. */
export const useCountIn = (record: UserRecord) => Number(record[useCount.position] || Number.NaN) + 1;

const practice = sharedField("extraScores")!;
const slidesField = sharedField("slides")!;
const resumeField = sharedField("leftoff")!;
/** Where the learner left off has a copy of its own, and takes no part in a merge after offline use. */
const listFields = sharedFields.filter((field) => field !== resumeField);

/** Older accounts have shorter lists. Each is lengthened to hold every lesson, and sent back. */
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

export type LoginPlace = "home" | "lesson";

/** The server's record becomes the device's, with what the device has changed since both had the same. */
export function copyRecord(learner: NewlyLoggedIn, record: UserRecord, place: LoginPlace): void {
  storeDatabaseName(learner.kept, record[serverFields.database]);
  for (const field of place === "home" ? sharedFields : listFields) {
    const value = mergedValue(record, field, learner);
    const lengthening = place === "home" && lengthRules.find((one) => one.field === field.name);
    const complete = lengthening ? withAllLessons(value, lengthening) : value;
    if (storeField(learner, record, field, complete) === "lacking")
      learner.updateDatabase(field.name, complete);
  }
  // A lesson page keeps to where the device left its lessons. What the learner leaves from now on is still to be sent.
  if (place === "lesson" && mergeBase(learner.kept, resumeField) === null) {
    storeServerValue(learner.kept, resumeField, resumeField.onDevice(learner)!);
  }
  if (place === "home") {
    const marked = withVersionMark(practice.onDevice(learner) ?? "");
    if (marked) learner.updateDatabase(practice.name, marked);
    storeServerFields(learner.kept, record);
    learner.kept.remove(unsentKey);
  }
  learner.kept.set("numUseSTORE", record[useCount.position] ?? "");
  sendUseCount(learner, numberIn(record[useCount.position]) + 1, place);
}

/** A device that has no list of its own, or never had one in common with the server, takes the server's. */
function mergedValue(record: UserRecord, field: SharedField, learner: NewlyLoggedIn): string {
  const onServer = record[field.position] ?? "";
  const onDevice = field.onDevice(learner);
  // A device without room may have lost what was in common, but not its own changes.
  const isUnsent = unconfirmedFields(learner.kept).includes(field) || wasUnsent(learner.kept, field);
  const isNew = mergeBase(learner.kept, field) === null && !isUnsent;
  return isNew || onDevice === null ? onServer : mergeWithServer(learner.kept, field, onDevice, onServer);
}

/** The first version of the app knew nothing in common, but named what it had not sent yet: "vocabStars|9x:cards|a1". */
const unsentKey = "unsentSTORE";

function wasUnsent(kept: KeyedTexts, { name }: SharedField): boolean {
  return entriesOf(kept.get(unsentKey) ?? "").some((entry) => entry.startsWith(`${name}|`));
}

/**
 * Keeps a field's value, and tells whether the server lacks it. A device that has "no room" goes on with its old
 * value, and sends nothing.
 */
function storeField(learner: NewlyLoggedIn, record: UserRecord, field: SharedField, value: string) {
  if (!field.store(learner, value)) return "no room";
  const onServer = record[field.position] ?? "";
  // A new send makes earlier ones void that are still on their way.
  const isUnconfirmed = storeServerValue(learner.kept, field, onServer);
  return isUnconfirmed || value !== onServer ? "lacking" : "known";
}

function sendUseCount(learner: NewlyLoggedIn, uses: number, place: LoginPlace): void {
  if (place === "home") learner.updateDatabase(useCount.name, String(uses));
  else learner.updateGroup(useCount.name, String(uses));
}

/** What the server alone decides. A device never changes it, whatever it learned without a connection. */
function storeServerFields(kept: KeyedTexts, record: UserRecord): void {
  kept.set("nameSTORE", nameIn(record));
  kept.set("adminSTORE", record[serverFields.admin] ?? "");
  storeTeacherPlan(kept, record[serverFields.teacherPlan] ?? "");
}

function storeTeacherPlan(kept: KeyedTexts, plan: string): void {
  const isPlan = isTeacherPlan(plan);
  // What a teacher has just changed shows itself once, whatever the learner chose before.
  if (isPlan && plan !== kept.get("teacherSTORE")) choosePlan({ kept }, "teach");
  kept.set("teacherSTORE", isPlan ? plan : "");
  if (isPlan) planChosen({ kept });
  else forgetPlanChoice({ kept });
}

const betweenSendsMs = 100;

/**
 * After offline use the device's progress and the server's become one, on both sides. A list that the device has
 * not got is taken from the server: sent back from here later, it would replace the server's.
 */
export function mergeRecord(
  learner: NewlyLoggedIn,
  record: UserRecord,
  place: LoginPlace,
  use: "new use" | "same use" = "new use",
): void {
  learner.kept.remove("wasOfflineSTORE");
  storeDatabaseName(learner.kept, record[serverFields.database]);
  storeServerFields(learner.kept, record);
  const uses = numberIn(learner.kept.get("numUseSTORE") ?? "") + (use === "new use" ? 1 : 0);
  if (numberIn(record[useCount.position]) <= uses) sendUseCount(learner, uses, place);
  for (const [index, field] of listFields.entries()) {
    const onServer = record[field.position] ?? "";
    const onDevice = field.onDevice(learner);
    const hasOwn = onDevice !== null && (field.name !== "goals" || onDevice.includes(":"));
    const value = hasOwn ? mergeWithServer(learner.kept, field, onDevice, onServer) : onServer;
    const state = storeField(learner, record, field, value);
    // Also what both have: it takes the place of an older value that still waits to be sent.
    const isDue = state === "known" && hasOwn && !(place === "home" && field === slidesField);
    if (state === "lacking" || isDue) learner.updateLater((index + 1) * betweenSendsMs, field.name, value);
  }
}
