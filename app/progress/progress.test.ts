import { describe, expect, test } from "vitest";
import type { FlashCardReference } from "../../course/lesson-content.ts";
import { moduleKeys, scoreSlotsOfModule } from "../../course/modules.ts";
import {
  activityCalendar,
  dateOfDayKey,
  dayKey,
  withActivityTicked,
  withDayOfUse,
} from "./activity-calendar.ts";
import { flashCards, withCards, withoutCard } from "./flash-cards.ts";
import { languagePracticeScores, withPracticeCounter } from "./language-practice-scores.ts";
import { fakeLearner } from "./learner.ts";
import { lessonKnowledgeLevels, withKnowledgeLevel } from "./lesson-knowledge-levels.ts";
import { storedStarTotals } from "./medal-and-star-totals.ts";
import {
  readModuleSettings,
  readSettingsText,
  storeSettingsText,
  switchMusicOnOrOff,
} from "./module-settings.ts";
import { pronunciationProgress, withSoundCompleted } from "./pronunciation-progress.ts";
import { readResumeState, resumePositions, storeResumeState, withResumePosition } from "./resume-state.ts";
import { exercisesWithNewBestScore, moduleScores, withExerciseResult } from "./scores.ts";
import { seenIntroTips } from "./seen-intro-tips.ts";
import { changeAndSend, readStored, type StoredList } from "./stored-list.ts";
import { findSyncedField, mergeFieldValues } from "./synced-fields.ts";

function changed<Value>(list: StoredList<Value>, change: (value: Value) => Value) {
  return (text: string) => list.format(change(list.parse(text)));
}

describe("a stored list", () => {
  test("is read again before a change, then stored and sent", () => {
    const learner = fakeLearner();
    const otherWindow = { ...learner };
    readStored(learner, lessonKnowledgeLevels("vocab"));
    changeAndSend(otherWindow, lessonKnowledgeLevels("vocab"), (levels) => withKnowledgeLevel(levels, 1, 4));
    changeAndSend(learner, lessonKnowledgeLevels("vocab"), (levels) => withKnowledgeLevel(levels, 3, 2));
    expect(learner.storedTexts.get("starSTOREvocab")).toBe("4:0:2");
    expect(learner.sent.at(-1)).toEqual(["vocabStars", "4:0:2"]);
  });

  test("is neither stored nor sent if a change leaves it as it was", () => {
    const learner = fakeLearner();
    const today = new Date(2026, 11, 5);
    changeAndSend(learner, activityCalendar, (days) => withDayOfUse(days, today));
    changeAndSend(learner, activityCalendar, (days) => withDayOfUse(days, today));
    expect(learner.sent).toEqual([["goals", "5December2026:0:0:0:0:0:1"]]);
  });
});

const blockScores = moduleScores("block");
const today = new Date(2027, 2, 1);
const card: FlashCardReference = { lesson: 12, item: 5, category: "a" };
const blockAt = (item: number) => ({ module: "block" as const, lesson: 12, item });

test.each([
  [
    "a new best score also counts for easier exercises",
    changed(blockScores, (l) => withExerciseResult("block", l, 1, 3, 80)),
    "60|70|0|0",
    "80|80|80|0",
  ],
  [
    "a new best score leaves better ones of easier exercises",
    changed(blockScores, (l) => withExerciseResult("block", l, 1, 2, 80)),
    "90|50|0|0",
    "90|80|0|0",
  ],
  [
    "a score below the best changes nothing",
    changed(blockScores, (l) => withExerciseResult("block", l, 1, 2, 80)),
    "50|90|0|0",
    "50|90|0|0",
  ],
  [
    "a score past the end lengthens the list",
    changed(blockScores, (l) => withExerciseResult("block", l, 3, 1, 70)),
    "0",
    "0:0:70|0|0|0",
  ],
  [
    "a score out of range counts as 0",
    changed(blockScores, (l) => withExerciseResult("block", l, 1, 1, 70)),
    "-5|999|80|0",
    "70|0|80|0",
  ],
  [
    "a knowledge level out of range counts as 0",
    changed(lessonKnowledgeLevels("vocab"), (levels) => withKnowledgeLevel(levels, 3, 2)),
    "9:-1",
    "0:0:2",
  ],
  [
    "a flash card is removed with all its copies",
    changed(flashCards, (deck) => withoutCard(deck, card)),
    "12|5|a|3:2|5|a:12|5|a",
    "2|5|a",
  ],
  [
    "a flash card in the deck isn't added again",
    changed(flashCards, (deck) => withCards(deck, card, card)),
    "12|5|a|3",
    "12|5|a|3",
  ],
  [
    "the first flash card begins the list",
    changed(flashCards, (deck) => withCards(deck, card)),
    "",
    "12|5|a",
  ],
  [
    "a day of use is added",
    changed(activityCalendar, (days) => withDayOfUse(days, today)),
    "5December2026:0:1:0:0:0:1",
    "5December2026:0:1:0:0:0:1:1March2027:0:0:0:0:0:1",
  ],
  [
    "a day on which an activity was ticked first becomes a day of use",
    changed(activityCalendar, (days) => withDayOfUse(days, today)),
    "1March2027:0:1:0:0:0:0:5December2026:0:0:0:0:0:1",
    "1March2027:0:1:0:0:0:1:5December2026:0:0:0:0:0:1",
  ],
  [
    "a day of use replaces the placeholder 0",
    changed(activityCalendar, (days) => withDayOfUse(days, today)),
    "0",
    "1March2027:0:0:0:0:0:1",
  ],
  [
    "days before the course existed are removed, and none is added",
    changed(activityCalendar, (days) => withDayOfUse(days, new Date(1970, 0, 1))),
    "3June2009:0:0:0:0:0:1:5December2026:0:1:0:0:0:1",
    "5December2026:0:1:0:0:0:1",
  ],
  [
    "no day is added while the clock is years behind",
    changed(activityCalendar, (days) => withDayOfUse(days, new Date(2021, 0, 1))),
    "5December2026:0:1:0:0:0:1",
    "5December2026:0:1:0:0:0:1",
  ],
  [
    "an activity can be ticked on a day without the course",
    changed(activityCalendar, (days) => withActivityTicked(days, "2March2027", "speaking", true)),
    "",
    "2March2027:0:0:0:0:1:0",
  ],
  [
    "the lesson left last moves to the front",
    changed(resumePositions, (l) => withResumePosition(l, blockAt(6), 20)),
    "c40|7:o12|5",
    "o12|6:c40|7",
  ],
  [
    "a lesson left at its last item is removed",
    changed(resumePositions, (l) => withResumePosition(l, blockAt(20), 20)),
    "o12|6",
    null,
  ],
  [
    "a lesson left at its first item is removed",
    changed(resumePositions, (l) => withResumePosition(l, blockAt(0), 20)),
    "o12|6:o1|3",
    "o1|3",
  ],
  [
    "empty entries of other sounds stay empty",
    changed(pronunciationProgress, (items) => withSoundCompleted(items, 5, true)),
    "1:1",
    "1:1::::1",
  ],
  [
    "the first completed sound fills the list",
    changed(pronunciationProgress, (items) => withSoundCompleted(items, 3, true)),
    "",
    `0:0:0:1${":0".repeat(74)}`,
  ],
  [
    "the first counter fills the list",
    changed(languagePracticeScores, (all) => withPracticeCounter(all, "3medium", 4)),
    "",
    `${"0:".repeat(10)}4${":0".repeat(7)}:3000000`,
  ],
  [
    "a short list of seen tips is extended",
    changed(seenIntroTips, (seen) => seen),
    "1",
    `1${":0".repeat(19)}`,
  ],
])("%s", (_, change, before, after) => {
  expect(change(before)).toBe(after);
});

test.each<[fromEasyToHard: number[], best: number[], exercise: number, raised: number[]]>([
  [[1, 2, 3, 4], [60, 70, 0, 0], 3, [1, 2, 3]],
  [[1, 2, 3, 4], [80, 0, 0, 0], 1, []],
  // The first list orders the exercises from easy to hard. Exercise 5 is the easiest here, so its result counts
  // for no other.
  [[5, 1, 2, 3, 4], [60, 90, 0, 0], 5, [5]],
  [[1, 5, 2, 3, 4], [60, 70, 0, 0], 2, [1, 5, 2]],
])(
  "in the exercises %j with the best scores %j, 80 % in exercise %i is a new best for %j",
  (order, best, exercise, raised) => {
    expect(exercisesWithNewBestScore(order, best, exercise, 80)).toEqual(raised);
  },
);

test("each exercise of a module has its own slot for scores", () => {
  for (const module of moduleKeys)
    expect(new Set(scoreSlotsOfModule(module)).size, module).toBe(scoreSlotsOfModule(module).length);
});

test("a day key can be parsed again, and wrong ones are refused", () => {
  const date = new Date(2026, 11, 31, 23, 59);
  expect(dayKey(date)).toBe("31December2026");
  expect(dateOfDayKey("31December2026")).toEqual(new Date(2026, 11, 31));
  for (const wrong of ["31November2026", "05May2026", "", "5Mai2026"]) expect(dateOfDayKey(wrong)).toBeNull();
});

test('settings that were never changed have defaults, and are sent as "null"', () => {
  const learner = fakeLearner();
  storeSettingsText(learner.storedTexts, "verb", "0:slowFirst::english");
  expect(readModuleSettings(learner, "verb")).toEqual({
    music: "on",
    playback: "slowFirst",
    interval: "4",
    text: "english",
  });
  switchMusicOnOrOff(learner, "off");
  expect(readSettingsText(learner.storedTexts, "verb")).toBe("off:slowFirst:null:english");
  expect(readModuleSettings(learner, "block").music).toBe("off");
});

test.each([["o12|6:c40|7:0|0.25|0|0|0|0|0|0|0|0|0:block/12/index.html"], ["0:0|0|0|0|0|0|0|0|0|0|0:0"]])(
  "the resume state %s is stored unchanged",
  (record) => {
    const learner = fakeLearner();
    for (const key of ["leftOff", "scrollPercent", "saved"]) learner.storedTexts.set(key, "old");
    storeResumeState(learner.storedTexts, record);
    expect(readResumeState(learner.storedTexts)).toBe(record);
  },
);

test("stored totals contain the names of their groups", () => {
  const text = storedStarTotals.format(storedStarTotals.parse("Block:5:284:2:Vocab:1:436:0"))!;
  expect(text).toMatch(/^Block:5:284:2:Vocab:1:436:0:Convo:0:0:0:/);
  expect(text.split(":")).toHaveLength(36);
});

const day = (key: string, flags = "0:0:0:0:0:1") => `${key}:${flags}`;

test.each([
  ["vocabStars", "3:0:2", "1:4:2:4", "3:4:2:4"],
  ["vocabStars", ":1:2", "3:0", "3:1:2"],
  ["vocabScores", "0:80|90:0", "70|60:0:50|50|50", "70|60:80|90:50|50|50"],
  ["vocabScores", "90|40|70:5|5", "80|60:1|9|3", "90|60|70:5|9|3"],
  ["vocabScores", "0|0|0|0:0:0", "0:0|0|0|0:70|0|0|0", "0|0|0|0:0|0|0|0:70|0|0|0"],
  ["places", "vocab2:0", "0:verb1", "vocab2:verb1"],
  ["vocabOptions", "on:fastFirst::both", "off:slowOnly:9:none", "on:fastFirst:9:both"],
  [
    "goals",
    `${day("2May2026")}:${day("1May2026")}`,
    `${day("1May2026", "1:1:1:1:1:1")}:${day("3May2026")}:4May2026:0`,
    `${day("2May2026")}:${day("1May2026")}:${day("3May2026")}`,
  ],
  ["goals", "0", day("1May2026"), day("1May2026")],
  ["slides", "1:0:0", "0:0:1", "1:0:1"],
  ["cards", "1|2|a:3|4|c|2", "3|4|c:11|2|a", "1|2|a:3|4|c:11|2|a"],
  ["extraScores", "300000:5:0", "4:1:7", "4:5:7"],
  // The last number but one is the story mode. It is a setting, so this device's 0 wins over the larger 2.
  ["extraScores", `${"1:".repeat(17)}0:500000`, `${"2:".repeat(17)}2:500000`, `${"2:".repeat(17)}0:500000`],
])("merges two versions of %s without a merge base", (field, ours, theirs, both) => {
  expect(mergeFieldValues(findSyncedField(field)!, ours, theirs, null)).toBe(both);
});
