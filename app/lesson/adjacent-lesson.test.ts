import { afterEach, expect, test, vi } from "vitest";
import { isLessonAvailable } from "../../course/map/available-lessons.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { fakePlatform } from "../platform/fake-platform.ts";
import { fakeLearner } from "../progress/learner.ts";
import {
  adjacentLessonByNumber,
  adjacentLessonOnPath,
  currentStoredLearningPath,
  type Direction,
} from "./adjacent-lesson.ts";

vi.mock("../../course/map/available-lessons.ts", { spy: true });
afterEach(() => void vi.mocked(isLessonAvailable).mockReset());

test.each<[ModuleKey, number, Direction, number]>([
  ["convo", lastLessonNumberByModule.convo, "next", 1],
  ["vocab", 1, "previous", lastLessonNumberByModule.vocab],
  ["verb", 22, "next", 167],
  ["verb", 169, "next", 23],
  ["verb", 166, "next", 170],
  ["verb", 167, "previous", 22],
  ["verb", 23, "previous", 169],
  ["verb", 170, "previous", 166],
  ["verb", lastLessonNumberByModule.verb, "next", 1],
  ["block", 22, "next", 23],
])("from %s lesson %i the %s one is %i", (module, lesson, direction, expected) => {
  expect(adjacentLessonByNumber({ module, lesson }, direction)).toEqual({ module, lesson: expected });
});

const path = ["vocab1", "vocab2", "block26", "vocab2", "verb9"];

test.each<[ModuleKey, number, Direction, object | null, place?: string]>([
  ["vocab", 2, "next", { module: "block", lesson: 26 }],
  ["vocab", 2, "next", { module: "verb", lesson: 9 }, "block26"],
  ["vocab", 2, "previous", { module: "block", lesson: 26 }, "block26"],
  ["block", 26, "next", { module: "verb", lesson: 9 }],
  ["block", 26, "previous", { module: "vocab", lesson: 2 }],
  ["vocab", 1, "previous", { module: "verb", lesson: 9 }],
  ["verb", 9, "next", { module: "vocab", lesson: 1 }],
  ["verb", 5, "next", { module: "vocab", lesson: 1 }],
  ["verb", 5, "previous", { module: "verb", lesson: 9 }],
])("on a path, %s lesson %i leads to the %s one", (module, lesson, direction, expected, place) => {
  expect(adjacentLessonOnPath(path, { module, lesson }, direction, place)).toEqual(expected);
});

test("without a learning path, the next lesson is the next number", () => {
  expect(adjacentLessonOnPath([], { module: "vocab", lesson: 2 }, "next")).toBeNull();
});

test.each([
  ["blockSection", "", ["teacherPath"], undefined],
  ["guidedSection", "", [], "recommendPath2020"],
  ["guidedSection", "", ["teacherPath"], "teacherPath"],
  ["verbSection", "", ["teacherPath"], "recommendVerb2020"],
  ["verbSection", "true", [], "recommendPath2018"],
])(
  "a learner from the menu %s (older order: '%s', plan: %s) follows %s",
  (menu, isLegacy, plan, expected) => {
    const platform = fakePlatform();
    const learner = fakeLearner(platform.store);
    platform.session.set("menuType", menu);
    if (isLegacy) platform.store.set("SpanishlegacyPath", "true");
    for (const key of plan) learner.storedTexts.set(key, key);
    learner.storedTexts.set("recommendPath2020", "guided");
    learner.storedTexts.set("recommendVerb2020", "verb");
    learner.storedTexts.set("recommendPath2018", "legacy");
    expect(currentStoredLearningPath({ platform, learner })?.key).toBe(expected);
  },
);

test("skips lessons that aren't available yet, on a path and by number", () => {
  vi.mocked(isLessonAvailable).mockImplementation((key) => ["vocab1", "vocab4", "block26"].includes(key));
  const vocab = (lesson: number) => ({ module: "vocab" as const, lesson });
  expect(adjacentLessonByNumber(vocab(1), "next")).toEqual(vocab(4));
  expect(adjacentLessonByNumber(vocab(1), "previous")).toEqual(vocab(4));
  expect(adjacentLessonOnPath(path, vocab(1), "next")).toEqual({ module: "block", lesson: 26 });
  expect(adjacentLessonOnPath(path, { module: "block", lesson: 26 }, "next")).toEqual(vocab(1));
  vi.mocked(isLessonAvailable).mockImplementation((key) => key === "vocab4");
  expect(adjacentLessonByNumber(vocab(4), "next")).toEqual(vocab(4));
});
