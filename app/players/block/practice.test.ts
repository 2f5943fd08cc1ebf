import { describe, expect, it } from "vitest";
import type { BlockPracticeContent, PracticeQuestions } from "../../../course/records.ts";
import { fakeLearner } from "../../account/learner.ts";
import { lessonsNamed } from "../../exercise/combined.ts";
import { fakePlatform } from "../../platform/fake.ts";
import { blockPractice, drawPractice, pagesTaken } from "./practice.ts";

/** A set of questions, the last ones left out by their page. */
function asked(lesson: number, entries: number, leftOut = 0): PracticeQuestions {
  const places = Array.from({ length: entries }, (_, index) => index + 1);
  return {
    forQuestions: places.map((place) =>
      place > entries - leftOut ? "" : `<strong>${lesson}.${place}</strong>`,
    ),
    engQuestions: places.map(String),
    folderNums: places.map(() => lesson),
    exNums: places,
  };
}

const bank: BlockPracticeContent = {
  lessonNumber: 0,
  lessonTitle: "",
  btnColor: [],
  questions: { 1: asked(1, 22), 2: asked(2, 16), 3: asked(3, 12), 13: asked(10, 48), 21: asked(18, 33, 5) },
};
const { questions } = bank;

it.each([
  { lessons: [13], drawn: [48] },
  { lessons: [21], drawn: [28] },
  { lessons: [2, 3], drawn: [16, 12] },
  { lessons: [1, 2, 3], drawn: [17, 16, 12] },
  { lessons: [2, 2], drawn: [16, 16] },
  { lessons: [], drawn: [] },
])("draws $drawn questions from $lessons", ({ lessons, drawn }) => {
  expect(drawPractice(questions, lessons, Math.random)).toHaveLength(
    drawn.reduce((sum, one) => sum + one, 0),
  );
});

it("spends a draw on a sentence that its page leaves out", () => {
  const two = { 2: asked(2, 26, 26), 3: asked(3, 60) };
  expect(drawPractice(two, [2, 3], Math.random)).toHaveLength(25);
});

it("takes pages from the scores or from the address", () => {
  const taken = [[90, 0, 0, 0], [], [0, 0, 0, 0]];
  expect(pagesTaken(questions, taken)).toEqual([3]);
  expect(lessonsNamed("13-1-4-x-02-2.5--13", questions)).toEqual([13, 1, 13]);
});

describe("the practice page", () => {
  const page = (score: string, lessons?: string) => {
    const platform = fakePlatform({ module: "block", lesson: 0 }, lessons ? { lessons } : {});
    const learner = fakeLearner(platform.store);
    learner.kept.set("scoreSTOREblock", score);
    return blockPractice(bank, platform, learner);
  };

  it("asks at most 30, from the first pages on", () => {
    const area = page("0", "1-2-3");
    const numbers = area.set.exercises[1]!.questions(null).map(({ number }) => number);
    expect(numbers.sort((one, other) => one - other)).toEqual(
      Array.from({ length: 30 }, (_, index) => index + 1),
    );
    expect(area.unavailable).toBeUndefined();
    expect(area.set.exercises.map(({ title, menuTitle }) => [title, menuTitle])[2]).toEqual([
      "FLUENCY SPRINT (combined)",
      "FLUENCY SPRINT",
    ]);
  });

  it.each(["", "0:0:0", "85|0|0|0:0", "85|0|0|0::"])("can't be used with the scores %j", (score) => {
    expect(page(score).unavailable).toBe("Please take more exercises before loading this.");
  });
});
