import { describe, expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { CombinedPracticeContent } from "../../../course/lesson-content.ts";
import { evenlySpreadNumbers, fakeLessonPage } from "../../exercise/fake-lesson-page.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { vocabPractice } from "./combined-practice.ts";

/** Creates the words "2.2", "2.3" and so on for lesson 2. Item 1 of a lesson is its title. */
const words = (lesson: number, count: number) =>
  Array.from({ length: count }, (_, index) =>
    itemForTests(`${lesson}.${index + 2}`, "", {
      kind: "word",
      card: { lesson, item: index + 2, category: "c" },
    } as const),
  );

const content: CombinedPracticeContent = {
  lessonNumber: 0,
  lessonTitle: "Vocabulary: Extra Practice",
  cover: "",
  lessons: {
    1: words(1, 18),
    2: words(2, 19),
    4: words(4, 29),
    6: words(6, 29),
    10: words(10, 7),
    35: words(35, 11),
    92: words(92, 12),
    94: words(94, 12),
  },
};

interface Opened {
  /** Numbers of the lessons that the learner has taken. With null, no scores are stored at all. */
  taken: number[] | null;
  lists?: number;
  lessons?: string;
  flash?: string;
  deck?: string;
}

async function open({ taken, lists = 109, deck, ...parameters }: Opened) {
  const platform = fakePlatform({ module: "vocab", lesson: 0 }, parameters);
  platform.random = evenlySpreadNumbers();
  const learner = fakeLearner(platform.store);
  if (taken) {
    const entries = Array.from({ length: lists }, (_, index) =>
      taken.includes(index + 1) ? "80|0|0|0" : "0",
    );
    learner.storedTexts.set("scoreSTOREvocab", entries.join(":"));
  }
  if (deck) learner.storedTexts.set("cardsSTORE", deck);
  const { exercises, refusal, unlockedBy, ofFlashCards } = vocabPractice(content, platform, learner);
  const state = await exercises(fakeLessonPage().page);
  const questions = state.set.exercises[1]!.questions(null);
  const asked = questions.map(({ number }) => state.set.cardsOf([number])?.[0]);
  return { state, refusal, unlockedBy, ofFlashCards, questions, asked };
}

const lessonsOf = (asked: ({ lesson: number } | undefined)[]) =>
  [...new Set(asked.map((card) => card!.lesson))].sort((one, other) => one - other);

describe("the lessons that questions come from", () => {
  it.each<[string, Opened, { from: number[]; count: number }]>([
    ["nothing taken: the first lesson", { taken: [] }, { from: [1], count: 18 }],
    ["no scores at all: likewise", { taken: null }, { from: [1], count: 18 }],
    ["those taken, at most 30 questions", { taken: [1, 2, 4] }, { from: [1, 2, 4], count: 30 }],
    ["what a short list leaves out counts as taken", { taken: [], lists: 91 }, { from: [92, 94], count: 24 }],
    ["only numbers taken, which are not asked: the first lesson", { taken: [5] }, { from: [1], count: 18 }],
    [
      "a category, taken or not, without the numbers",
      { taken: [1], lessons: "4-5-6" },
      { from: [4, 6], count: 30 },
    ],
    ["an address that names nothing", { taken: [2], lessons: "x-0-3000" }, { from: [1], count: 18 }],
  ])("%s", async (_, opened, { from, count }) => {
    const { asked } = await open(opened);
    expect([lessonsOf(asked), asked.length]).toEqual([from, count]);
    expect(new Set(asked.map((card) => JSON.stringify(card))).size).toBe(count);
  });
});

it("draws few words from a small lesson, and then refuses", async () => {
  const { refusal, unlockedBy, asked } = await open({ taken: [10] });
  expect(asked.length).toBeLessThanOrEqual(5);
  expect(refusal).toBe("Please take more exercises before loading this.");
  expect(unlockedBy).toEqual({ firstLesson: 1, lessonCount: 1 });
});

it("names no lesson to take for a category that is too small, because no other lesson adds questions", async () => {
  const { refusal, unlockedBy } = await open({ taken: [1], lessons: "10" });
  expect([refusal, unlockedBy]).toEqual(["Please take more exercises before loading this.", undefined]);
});

describe("flash cards", () => {
  it("are asked once each, if the practice asks their word", async () => {
    const deck = "2|3|c:2|3|c|4:2|1|c:5|7|c:35|3|c:12|2|a:92|2|c:6|99|c:77|1|c";
    const { state, refusal, unlockedBy, questions, ofFlashCards } = await open({
      taken: [2],
      flash: "on",
      deck,
    });
    expect(questions.map(({ recording }) => recording).sort()).toEqual(["2.3.mp3", "35.3.mp3", "92.2.mp3"]);
    expect(ofFlashCards).toBe(true);
    // With too few flash cards, the message tells the learner to add some. It doesn't suggest exercises, because these
    // add none.
    expect(refusal).toContain("4 more words to your flash cards");
    expect(unlockedBy).toBeUndefined();
    expect(state.set.cardsOf([1])).toBeNull();
  });

  it("are no theme without any card", async () => {
    const { ofFlashCards, questions, refusal } = await open({ taken: [1], flash: "on" });
    expect([ofFlashCards, questions]).toEqual([false, []]);
    expect(refusal).toContain("7 more words to your flash cards");
  });
});

it("tells what it asks", async () => {
  const told = async (opened: Opened) => (await open(opened)).state.set.exercises.at(-1)!;
  expect(await told({ taken: [1] })).toMatchObject({
    title: "Fluency Sprint (combined)",
    menuTitle: "FLUENCY SPRINT",
    description: expect.stringMatching(/^WARNING.*all the words you learned/),
  });
  expect((await told({ taken: [1], lessons: "4" })).description).toMatch(
    /^This quiz .*lessons in the category/,
  );
});
