import { describe, expect, it } from "vitest";
import type { PracticeWords, VocabPracticeContent } from "../../../course/records.ts";
import { fakeLearner } from "../../account/learner.ts";
import { fakePlatform } from "../../platform/fake.ts";
import { vocabPractice } from "./practice.ts";

/** Words that tell where they stand, after a title. */
function words(lesson: number, count: number, more: Partial<PracticeWords> = {}): PracticeWords {
  const texts = Array.from({ length: count }, (_, index) => `${lesson}.${index + 1}`);
  return { forExamples: texts, engExamples: texts, numToRemove: [1], lessonType: "normal", ...more };
}

const forms = (lesson: number) =>
  words(lesson, 12).forExamples.map((text) => `${text}<em> / </em><strong>a</strong>`);
const content: VocabPracticeContent = {
  lessonNumber: 0,
  lessonTitle: "Vocabulary: Extra Practice",
  btnColor: [],
  lessons: {
    1: words(1, 19),
    2: words(2, 20),
    3: words(3, 30),
    4: words(4, 30),
    5: words(5, 101),
    6: words(6, 30),
    10: words(10, 8),
    35: words(35, 24, {
      lessonType: "sentence",
      numToRemove: [1],
      forExamples: words(35, 24).forExamples.map((text, index) =>
        index % 2 ? `<strong>${text}</strong>` : text,
      ),
    }),
    92: words(92, 12, { forExamples: forms(92), numToRemove: [] }),
    94: words(94, 12, { forExamples: forms(94), numToRemove: [] }),
  },
};

interface Opened {
  /** Lessons with a best score; null: there is no list. */
  taken: number[] | null;
  lists?: number;
  lessons?: string;
  flash?: string;
  deck?: string;
}

function open({ taken, lists = 109, deck, ...parameters }: Opened) {
  const platform = fakePlatform({ module: "vocab", lesson: 0 }, parameters);
  // Even steps: every lesson gets its turns.
  let step = 0;
  platform.random = () => {
    step = (step + 0.618) % 1;
    return step;
  };
  const learner = fakeLearner(platform.store);
  if (taken) {
    const entries = Array.from({ length: lists }, (_, index) =>
      taken.includes(index + 1) ? "80|0|0|0" : "0",
    );
    learner.kept.set("scoreSTOREvocab", entries.join(":"));
  }
  if (deck) learner.kept.set("cardsSTORE", deck);
  const { exercises: area, ofFlashCards } = vocabPractice(content, platform, learner);
  const questions = area.set.exercises[1]!.questions(null);
  const asked = questions.map(({ number }) => area.set.cardsOf([number])?.[0]);
  return { area, ofFlashCards, questions, asked };
}

const lessonsOf = (asked: ({ lesson: number } | undefined)[]) =>
  [...new Set(asked.map((card) => card!.lesson))].sort((one, other) => one - other);

describe("the lessons that questions come from", () => {
  it.each<[string, Opened, { from: number[]; count: number }]>([
    ["nothing taken: the first lesson", { taken: [] }, { from: [1], count: 18 }],
    ["no scores at all: likewise", { taken: null }, { from: [1], count: 18 }],
    ["those taken, at most 30 questions", { taken: [1, 2, 4] }, { from: [1, 2, 4], count: 30 }],
    ["what a short list leaves out counts as taken", { taken: [], lists: 91 }, { from: [92, 94], count: 24 }],
    ["only numbers taken: none", { taken: [5] }, { from: [], count: 0 }],
    [
      "a category, taken or not, without the numbers",
      { taken: [1], lessons: "4-5-6" },
      { from: [4, 6], count: 30 },
    ],
    ["an address that names nothing", { taken: [2], lessons: "x-0-3000" }, { from: [1], count: 18 }],
  ])("%s", (_, opened, { from, count }) => {
    const { asked } = open(opened);
    expect([lessonsOf(asked), asked.length]).toEqual([from, count]);
    expect(new Set(asked.map((card) => JSON.stringify(card))).size).toBe(count);
    expect(asked.every((card) => card!.item > 1 || card!.lesson > 90)).toBe(true);
  });
});

it("draws few words from a small lesson, and then refuses", () => {
  const { area, asked } = open({ taken: [10] });
  expect(asked.length).toBeLessThanOrEqual(5);
  expect(area.unavailable).toBe("Please take more exercises before loading this.");
});

describe("flash cards", () => {
  const deck = "2|3|c:2|3|c|4:2|1|c:5|7|c:35|3|c:35|4|c:12|2|a:3|4|c:92|2|c:6|99|c:77|1|c";
  it.each<[string, number[], string[]]>([
    ["are asked once, but for titles, numbers, sentences", [2], ["2.3", "3.4", "35.3"]],
    ["of late adjectives only once such a lesson is taken", [94], ["2.3", "3.4", "35.3", "92.2"]],
  ])("%s", (_, taken, expected) => {
    const { area, questions, ofFlashCards } = open({ taken, flash: "on", deck });
    expect(questions.map(({ recording }) => recording).sort()).toEqual(
      expected
        .map((text) => text.split(".").map(Number) as [number, number])
        .map(([lesson, item]) => `/vocab/${lesson}/sounds/sound${2 * item - 1}.mp3`)
        .sort(),
    );
    expect(ofFlashCards).toBe(true);
    expect(area.unavailable).toBeDefined();
    expect(area.set.cardsOf([1])).toBeNull();
  });

  it("are no theme without any card", () => {
    expect(open({ taken: [1], flash: "on" })).toMatchObject({ ofFlashCards: false, questions: [] });
  });
});

it("tells what it asks", () => {
  const told = (opened: Opened) => open(opened).area.set.exercises[3]!;
  expect(told({ taken: [1] })).toMatchObject({
    title: "Fluency Sprint (combined)",
    menuTitle: "FLUENCY SPRINT",
    description: expect.stringMatching(/^WARNING.*all the words you learned/),
  });
  expect(told({ taken: [1], lessons: "4" }).description).toMatch(/^This quiz .*lessons in the category/);
});
