import { expect, test } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { menuOfSavedPage, saveMenuOfSavedPage, setLastMenu } from "../../progress/last-menu.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { chooseLearningPath, updateLearningPathChoice } from "../../progress/learning-path-choice.ts";
import { findSyncedField } from "../../progress/synced-fields.ts";
import type { LoginPageKind } from "../login/login-texts-and-timeouts.ts";
import {
  type LearnerRecord,
  mergeRecordAfterOfflineUse,
  mergeRecordAfterOnlineUse,
  mergeRecordForLessonPage,
  splitLearnerRecord,
} from "./learner-record-merge.ts";
import { beginUpdate, setMergeBaseFromServer } from "./sync-state.ts";

const zeros = (count: number) => Array(count).fill("0").join(":");

function recordWith(fields: Record<number, string>): LearnerRecord {
  const record = Array<string>(28).fill("");
  for (const [at, length] of [
    [5, 136],
    [6, 136],
    [8, 85],
    [9, 85],
    [11, 220],
    [12, 220],
    [14, 113],
    [15, 113],
  ]) {
    record[at!] = zeros(length!);
  }
  for (const at of [4, 7, 10, 13]) record[at] = "on:fastFirst:4:both";
  record[0] = "11";
  record[24] = `${zeros(18)}:500000`;
  for (const [at, value] of Object.entries(fields)) record[Number(at)] = value;
  return record;
}

function newlyLoggedIn(storedTexts: Record<string, string> = {}) {
  const learner = fakeLearner();
  for (const [key, value] of Object.entries(storedTexts)) learner.storedTexts.set(key, value);
  const countsFromLesson: string[] = [];
  return {
    ...learner,
    countsFromLesson,
    sendFieldLater: (_: number, field: string, value: string) => learner.sendField(field, value),
    sendLoginCountFromLesson: (count: number) => void countsFromLesson.push(String(count)),
    sentAs: (field: string) => learner.sent.filter(([name]) => name === field).map(([, value]) => value),
  };
}

test("a record is split at commas without a blank after them", () => {
  expect(splitLearnerRecord("3,Demir, Okan,,yes")).toEqual(["3", "Demir, Okan", "", "yes"]);
});

const fullPractice = zeros(18);

test.each<[string, field: string, at: number, key: string, before: string, stored: string, sent: string[]]>([
  ["long enough", "vocabStars", 5, "starSTOREvocab", zeros(108), zeros(108), []],
  ["one entry short", "vocabStars", 5, "starSTOREvocab", zeros(107), zeros(136), [zeros(136)]],
  ["empty", "vocabStars", 5, "starSTOREvocab", "", zeros(30), [zeros(30)]],
  [
    "lengthened, then cut",
    "convoStars",
    8,
    "starSTOREconvo",
    `4::${zeros(77)}`,
    `4:${zeros(84)}`,
    [`4:${zeros(84)}`],
  ],
  ["not cut", "convoScores", 9, "scoreSTOREconvo", zeros(79), zeros(129), [zeros(129)]],
  ["cut to the last verb", "verbStars", 11, "starSTOREverb", zeros(150), zeros(220), [zeros(220)]],
  [
    "practice, marked",
    "extraScores",
    24,
    "extraScoresSTORE",
    `${zeros(16)}:500000`,
    `${zeros(16)}:500000`,
    [],
  ],
  [
    "practice, with an older mark",
    "extraScores",
    24,
    "extraScoresSTORE",
    `${fullPractice}:300000`,
    `${fullPractice}:300000`,
    [`${fullPractice}:500000`],
  ],
  [
    "practice, too short for a mark",
    "extraScores",
    24,
    "extraScoresSTORE",
    `7:${zeros(15)}`,
    `7:${zeros(15)}`,
    [`7:${zeros(17)}:500000`],
  ],
  [
    "practice with its end item",
    "extraScores",
    24,
    "extraScoresSTORE",
    `${fullPractice}:3000000`,
    `${fullPractice}:3000000`,
    [`${fullPractice}:3000000:500000`],
  ],
])("a list of the record: %s", (_, field, at, key, before, stored, sent) => {
  const learner = newlyLoggedIn();
  mergeRecordAfterOnlineUse(learner, recordWith({ [at]: before }));
  expect(learner.storedTexts.get(key)).toBe(stored);
  expect(learner.sentAs(field)).toEqual(sent);
});

test("the other fields of the record are stored on the device", () => {
  const learner = newlyLoggedIn({ playbackSTOREverb: "slowOnly", saved: "old/index" });
  const plan = "A plan of 17 char";
  mergeRecordAfterOnlineUse(
    learner,
    recordWith({ 10: "off::3:both", 19: "Lind, Vera", 20: "yes", 25: plan, 26: "1|2|a" }),
  );
  const { get } = learner.storedTexts;
  expect(["musicSTOREverb", "playbackSTOREverb", "intervalSTOREverb"].map(get)).toEqual(["off", null, "3"]);
  expect(["nameSTORE", "adminSTORE", "cardsSTORE", "saved"].map(get)).toEqual([
    "Lind, Vera",
    "yes",
    "1|2|a",
    null,
  ]);
  expect([get("teacherSTORE"), get("filterSTORE2"), get("numUseSTORE")]).toEqual([plan, "teach", "11"]);
  expect(learner.sent).toEqual([["userUse", "12"]]);

  for (const [text, choice] of [
    [plan, "tavlo"],
    [`${plan}!`, "teach"],
  ] as const) {
    chooseLearningPath(learner, "tavlo");
    mergeRecordAfterOnlineUse(learner, recordWith({ 25: text }));
    expect(updateLearningPathChoice(learner)).toBe(choice);
  }
  mergeRecordAfterOnlineUse(learner, recordWith({ 25: plan.slice(1) }));
  expect([get("teacherSTORE"), get("filterSTORE2")]).toEqual(["", null]);
});

test("a login on a lesson page stores the lists, but neither the name nor the resume positions", () => {
  const learner = newlyLoggedIn({ nameSTORE: "Vera", leftOff: "o12|5", cardsSTORE: "9|9|a" });
  mergeRecordForLessonPage(learner, recordWith({ 5: "4:1", 19: "Ana", 26: "1|2|a" }));
  expect(["starSTOREvocab", "nameSTORE", "leftOff"].map(learner.storedTexts.get)).toEqual([
    "4:1",
    "Vera",
    "o12|5",
  ]);
  expect(learner.storedTexts.get("cardsSTORE")).toBe("1|2|a");
  expect([learner.sent, learner.countsFromLesson]).toEqual([[], ["12"]]);
});

test("a first login on a lesson page also stores the name and the teacher's plan, which home shows next", () => {
  const learner = newlyLoggedIn();
  mergeRecordForLessonPage(learner, recordWith({ 19: "Ana", 25: "Plan for the spring|!w1" }));
  expect(["nameSTORE", "teacherSTORE"].map(learner.storedTexts.get)).toEqual([
    "Ana",
    "Plan for the spring|!w1",
  ]);
  expect(updateLearningPathChoice(learner)).toBe("teach");
});

test("merges the device's changes since the last merge base into the record", () => {
  const learner = newlyLoggedIn({
    scoreSTOREblock: "90|40|0|0:0",
    starSTOREblock: "0:4:1",
    cardsSTORE: "1|2|a:5|5|b",
    goalsSTORE: "1May2027:1:0:0:0:0:1",
    leftOff: "o12|5",
    intervalSTOREblock: "9",
  });
  for (const [field, common] of [
    ["blockScores", ""],
    ["blockStars", "3:4:1"],
    ["cards", "1|2|a:3|4|c"],
    ["goals", "1May2027:0:1:0:0:0:1"],
    ["leftoff", "0:0:0"],
    ["blockOptions", "on:fastFirst:4:both"],
  ] as const) {
    setMergeBaseFromServer(learner.storedTexts, findSyncedField(field)!, common);
  }
  const onServer = {
    13: "off:fastFirst:4:both",
    14: `3:2:1:${zeros(110)}`,
    15: `80|60|0|0:${zeros(112)}`,
    23: "1May2027:0:1:1:0:0:1:2May2027:0:0:0:0:0:1",
    26: "1|2|a:3|4|c:7|7|a",
  };
  mergeRecordAfterOnlineUse(learner, recordWith(onServer));
  const { get } = learner.storedTexts;
  expect(get("scoreSTOREblock")).toMatch(/^90\|60\|0\|0:0/);
  expect(get("starSTOREblock")).toMatch(/^0:2:1:0/);
  expect(get("cardsSTORE")).toBe("1|2|a:5|5|b:7|7|a");
  expect(get("goalsSTORE")).toBe("1May2027:1:0:1:0:0:1:2May2027:0:0:0:0:0:1");
  expect(["leftOff", "intervalSTOREblock", "musicSTOREblock"].map(get)).toEqual(["o12|5", "9", "off"]);
  for (const field of ["blockScores", "blockStars", "cards", "goals", "leftoff", "blockOptions"]) {
    expect(learner.sentAs(field), field).toHaveLength(1);
  }
  expect(learner.sentAs("vocabStars")).toEqual([]);
});

test.each<[string, database: string, cards: string, left: string | null]>([
  ["removes what another device has removed", "7", "1|1|a", null],
  ["removes nothing after the server was restored from a backup", "8", "1|1|a:2|2|a", "o12|5"],
])("%s", (_, database, cards, left) => {
  const learner = newlyLoggedIn();
  mergeRecordAfterOnlineUse(
    learner,
    recordWith({ 1: "7", 26: "1|1|a:2|2|a", 27: "o12|5:0|0|0|0|0|0|0|0|0|0|0:0" }),
  );
  for (const _ of [1, 2]) mergeRecordForLessonPage(learner, recordWith({ 1: database, 26: "1|1|a" }));
  mergeRecordAfterOnlineUse(learner, recordWith({ 1: database, 26: learner.storedTexts.get("cardsSTORE")! }));
  expect(["cardsSTORE", "leftOff"].map(learner.storedTexts.get)).toEqual([cards, left]);
});

test.each<[LoginPageKind, sentCount: number]>([
  ["home", 16],
  ["lesson", 17],
])("a login after offline use merges device and record (%s)", (pageKind, sentCount) => {
  const learner = newlyLoggedIn({
    wasOfflineSTORE: "true",
    numUseSTORE: "10",
    starSTOREvocab: "3:0:2",
    starSTOREpronun: "1",
    goalsSTORE: "1May2027:0:0:0:0:0:1",
    cardsSTORE: "1|2|a:3|4|c|2",
    slideInfo: "0:1",
    extraScoresSTORE: `300000:5:${zeros(13)}:300000:0:0:3000000`,
  });
  for (const module of ["convo", "verb", "block"]) learner.storedTexts.set(`starSTORE${module}`, "0");
  for (const module of ["vocab", "convo", "verb", "block"])
    learner.storedTexts.set(`scoreSTORE${module}`, "0");
  const onServer = recordWith({
    5: "1:4:2:4",
    23: "2May2027:0:0:0:0:0:1",
    24: `4:1:${zeros(13)}:7:0|3|9:0:500000`,
    26: "3|4|c:11|2|a",
    22: `0:1${":0".repeat(18)}`,
  });
  mergeRecordAfterOfflineUse(learner, onServer, pageKind);
  const { get } = learner.storedTexts;
  expect([get("wasOfflineSTORE"), get("starSTOREvocab")]).toEqual([null, "3:4:2:4"]);
  expect(get("goalsSTORE")).toBe("1May2027:0:0:0:0:0:1:2May2027:0:0:0:0:0:1");
  expect(get("cardsSTORE")).toBe("1|2|a:3|4|c:11|2|a");
  expect(get("extraScoresSTORE")).toBe(`4:5:${zeros(13)}:300000:0|3|9:0:3000000`);
  const loginCount = pageKind === "home" ? learner.sentAs("userUse") : learner.countsFromLesson;
  expect(loginCount).toHaveLength(1);
  const fields = learner.sent.map(([field]) => field).filter((field) => field !== "userUse");
  expect([new Set(fields).size, fields.length]).toEqual([sentCount, sentCount]);
  expect(learner.sentAs("vocabOptions")).toEqual(["on:fastFirst:4:both"]);
});

test("a list that the device lacks is copied from the server, and isn't sent", () => {
  const learner = newlyLoggedIn({ numUseSTORE: "10", goalsSTORE: "0" });
  mergeRecordAfterOfflineUse(
    learner,
    recordWith({ 0: "12", 23: "2May2027:0:0:0:0:0:1", 26: "3|4|c" }),
    "home",
  );
  expect(["goalsSTORE", "cardsSTORE"].map(learner.storedTexts.get)).toEqual([
    "2May2027:0:0:0:0:0:1",
    "3|4|c",
  ]);
  expect(["goals", "cards", "userUse"].flatMap(learner.sentAs)).toEqual([]);
});

test("a login after offline use takes name, administrator right and teacher's plan from the server", () => {
  const learner = newlyLoggedIn({
    nameSTORE: "Iva",
    adminSTORE: "no",
    teacherSTORE: "Old plan|!v1",
    numUseSTORE: "3",
  });
  mergeRecordAfterOfflineUse(
    learner,
    recordWith({ 19: "Iva Stone", 20: "yes", 25: "The plan of this week|!v2" }),
    "home",
  );
  const stored = ["nameSTORE", "adminSTORE", "teacherSTORE", "filterSTORE2"].map(learner.storedTexts.get);
  expect(stored).toEqual(["Iva Stone", "yes", "The plan of this week|!v2", "teach"]);
});

test.each<[string, merge: (...of: Parameters<typeof mergeRecordAfterOnlineUse>) => void]>([
  ["online", mergeRecordAfterOnlineUse],
  ["offline", (learner, record) => mergeRecordAfterOfflineUse(learner, record, "home")],
])("after %s use, a login stores the changed plan's lessons and the position on them", (_, merge) => {
  const plan = "Plan of the class|!w1|!w2";
  const learner = newlyLoggedIn();
  mergeRecordAfterOnlineUse(learner, recordWith({ 21: "0:0:block2", 25: plan }));
  // On another device, the learner has taken the new lessons.
  const scores = `9:9:9:9:${zeros(109)}`;
  merge(learner, recordWith({ 15: scores, 21: "0:0:block4", 25: plan.replace("!w2", "!w3|!w2|!w4|!w5") }));
  expect(["teacherPath", "placeSTORE"].map(learner.storedTexts.get)).toEqual([
    "block1|block3|block2|block4|block5",
    "0:0:block4",
  ]);
});

test("a page saved on another device comes with the menu from which it was opened", () => {
  const [phone, tablet] = [newlyLoggedIn(), newlyLoggedIn({ savedMenu: "vocabSection" })];
  const platform = fakePlatform();
  setLastMenu(platform, "guidedSection");
  saveMenuOfSavedPage(platform, phone);
  mergeRecordAfterOnlineUse(tablet, recordWith({ 21: phone.sentAs("places")[0]! }));
  expect(menuOfSavedPage(tablet)).toBe("guidedSection");
});

test("keeps an unconfirmed change if the device had no room for the merge base", () => {
  const learner = newlyLoggedIn({ starSTOREvocab: `0:4:${zeros(134)}` });
  const { storedTexts } = learner;
  const stars = findSyncedField("vocabStars")!;
  const full = {
    ...storedTexts,
    set: (key: string, value: string) => !key.startsWith("common") && storedTexts.set(key, value),
  };
  beginUpdate(full, stars, stars.read(storedTexts)!, fakePlatform());
  mergeRecordAfterOnlineUse(learner, recordWith({ 5: `1:${zeros(135)}` }));
  expect(storedTexts.get("starSTOREvocab")).toBe(`1:4:${zeros(134)}`);
});
