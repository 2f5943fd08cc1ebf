import { describe, expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { CombinedPracticeContent } from "../../../course/lesson-content.ts";
import type { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import { lessonNumbersFromAddress } from "../../exercise/combined-practice.ts";
import { currentQuestionState, fakeLessonPage, startExercise } from "../../exercise/fake-lesson-page.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { blockPractice, defaultPracticeLessons, drawPracticeSentences } from "./combined-practice.ts";

const sampleSentences = (lesson: number, count: number, notAsked = 0) =>
  Array.from({ length: count }, (_, index) =>
    itemForTests(`<strong>${lesson}.${index + 1}</strong>`, "", index < notAsked ? { asked: false } : {}),
  );

const practice: CombinedPracticeContent = {
  lessonNumber: 0,
  lessonTitle: "",
  cover: "",
  lessons: {
    1: sampleSentences(1, 22),
    2: sampleSentences(2, 16),
    3: sampleSentences(3, 12),
    13: sampleSentences(10, 48),
    21: sampleSentences(18, 33, 5),
    30: sampleSentences(26, 35, 35),
  },
};
const { lessons: questions } = practice;

it.each([
  { lessons: [13], drawn: [48] },
  { lessons: [21], drawn: [28] },
  { lessons: [2, 3], drawn: [16, 12] },
  { lessons: [1, 2, 3], drawn: [17, 16, 12] },
  { lessons: [2, 2], drawn: [16, 16] },
  { lessons: [13, 30], drawn: [25, 0] },
  { lessons: [], drawn: [] },
])("draws $drawn questions from $lessons", ({ lessons, drawn }) => {
  expect(drawPracticeSentences(questions, lessons, Math.random)).toHaveLength(
    drawn.reduce((sum, one) => sum + one, 0),
  );
});

it("takes pages from the scores or from the address", () => {
  const taken = [[90, 0, 0, 0], [], [0, 0, 0, 0]];
  expect(defaultPracticeLessons(questions, taken)).toEqual([3]);
  expect(lessonNumbersFromAddress("13-1-4-x-02-2.5--13", questions)).toEqual([13, 1, 13]);
});

describe("the practice page", () => {
  const page = (score: string, lessons?: string) => {
    const platform = fakePlatform({ module: "block", lesson: 0 }, lessons ? { lessons } : {});
    const learner = fakeLearner(platform.store);
    learner.storedTexts.set("scoreSTOREblock", score);
    return blockPractice(practice, platform, learner);
  };

  it("asks at most 30, from the first pages on", async () => {
    const { exercises, refusal } = page("0", "1-2-3");
    const state = await exercises(fakeLessonPage().page);
    const numbers = state.set.exercises[1]!.questions(null).map(({ number }) => number);
    expect(numbers.sort((one, other) => one - other)).toEqual(
      Array.from({ length: 30 }, (_, index) => index + 1),
    );
    expect(refusal).toBeUndefined();
    expect(state.set.exercises.map(({ title, menuTitle }) => [title, menuTitle])[2]).toEqual([
      "FLUENCY SPRINT (combined)",
      "FLUENCY SPRINT",
    ]);
  });

  it("offers wrong words of the question's own lesson first", async () => {
    const lesson = (number: number, words: string) =>
      words.split(" ").map((word, index) =>
        itemForTests(`<strong>${word}</strong>`, "", {
          card: { lesson: number, item: index + 1, category: "a" } as const,
        }),
      );
    const platform = fakePlatform({ module: "block", lesson: 0 }, { lessons: "8-13" });
    const near = {
      ...practice,
      lessons: { 8: lesson(5, "o y pero ni"), 13: lesson(9, "mí ti un él yo tú") },
    };
    const { exercises } = blockPractice(near, platform, fakeLearner(platform.store));
    const on = fakeLessonPage();
    const state = await exercises(on.page);
    state.open();
    const { choices } = currentQuestionState<ChoiceQuestionState<string>>(startExercise(state, on.clock, 1));
    const ofOneLesson = ["o y pero ni", "mí ti un él yo tú"].filter((words) =>
      choices.every((word) => words.split(" ").includes(word)),
    );
    expect([choices.length, ofOneLesson.length]).toEqual([4, 1]);
  });

  it.each(["", "0:0:0", "85|0|0|0:0", "85|0|0|0::"])("can't be used with the scores %j", (score) => {
    expect(page(score)).toMatchObject({
      refusal: "Please take more exercises before loading this.",
      unlockedBy: { firstLesson: 2, lessonCount: 1 },
    });
  });
});
