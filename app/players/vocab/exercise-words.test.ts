import { describe, expect, it } from "vitest";
import type { VocabLessonContent } from "../../../course/records.ts";
import { askedWord } from "./entries.ts";
import { lessonWords, typedAnswer, typedPrompt } from "./exercise-words.ts";

const to = (last: number, first = 1, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);
/** The highest number below 1: shuffling leaves everything where it is. */
const inOrder = () => 1 - Number.EPSILON;

function lesson(lessonNumber: number, entries: number, more: Partial<VocabLessonContent> = {}) {
  return {
    lessonNumber,
    lessonType: "normal",
    forExamples: to(entries).map((number) => `Palabra ${number}`),
    engExamples: to(entries).map((number) => `Word ${number}`),
    quizMapArray: to(entries, 2),
    quizMultiArray: [],
    numToRemove: [1],
    fillQuestions: [],
    fillAnswers: [],
    fillAnswersEng: [],
    quizFillArray: [],
    quizExamples: [],
    ...more,
  } as Partial<VocabLessonContent> as VocabLessonContent;
}

describe("which words are asked and which are offered", () => {
  it.each<[string, VocabLessonContent, { asked: number[]; offered: number[] }]>([
    ["all but the title", lesson(10, 8), { asked: to(8, 2), offered: to(8, 2) }],
    [
      "asked but never offered, offered but never asked",
      lesson(63, 8, { quizMapArray: [2, 3, 4], numToRemove: [1, 2] }),
      { asked: [2, 3, 4], offered: to(8, 3) },
    ],
    ["30 of the many numbers, wrong ones up to 50", lesson(5, 101), { asked: to(31, 2), offered: to(50, 2) }],
    [
      "the second question list in place of the first, up to what is no entry",
      lesson(1, 8, { quizMultiArray: [2, 3, 40, 5] }),
      { asked: [2, 3], offered: to(8, 2) },
    ],
    [
      "words, not their examples",
      lesson(35, 24, { lessonType: "sentence", quizMapArray: [3, 5] }),
      { asked: [3, 5], offered: to(23, 3, 2) },
    ],
    [
      "after a title words stand at even numbers",
      lesson(8, 33, { lessonType: "sentenceTitle", quizMapArray: [2, 4] }),
      { asked: [2, 4], offered: to(30, 2, 2) },
    ],
    ["the title too where words are few", lesson(27, 5), { asked: to(5, 2), offered: to(5) }],
  ])("%s", (_, content, expected) => {
    expect(lessonWords(content, inOrder)).toMatchObject(expected);
  });

  it("fills the sixth place of lesson 27 with a picture that no word has", () => {
    const { words, stopgap, asked } = lessonWords(lesson(27, 5), inOrder);
    expect(words[stopgap! - 1]).toMatchObject({ english: "Dawn", picture: "/vocab/27/images/pic6.jpg" });
    expect(asked).not.toContain(stopgap);
  });
});

it("shows plain colours and speaks the masculine form alone", () => {
  const forms = "Rojo<em> / </em><strong>Roja</strong>";
  const content = lesson(7, 3, {
    lessonType: "sentenceTitle",
    forExamples: ["Los colores", forms, "*Una manzana <strong>roja</strong>"],
  });
  const { words } = lessonWords(content, inOrder);
  expect(words.map(({ picture }) => picture.slice(-9))).toEqual(["pic1b.jpg", "pic2b.jpg", "pic2b.jpg"]);
  expect(words.map(({ recording }) => recording)).toEqual([
    "/vocab/7/sounds/soundB1.mp3",
    "/vocab/7/sounds/soundB3.mp3",
    "/vocab/7/sounds/femsound1.mp3",
  ]);
  expect(askedWord(forms)).toBe("Rojo");
  expect(lessonWords(lesson(10, 3), inOrder).words[1]!.recording).toBe("/vocab/10/sounds/sound3.mp3");
});

it.each([
  ["*La cena", { lead: "La ", answer: "cena" }],
  ["El día del padre", { lead: "El ", answer: "día del padre" }],
  ["/¿Dónde está el baño?", { lead: "", answer: "¿Dónde está el baño?" }],
  ["Elástico", { lead: "", answer: "Elástico" }],
  ["Un poco", { lead: "Un ", answer: "poco" }],
  ["<strong>Tengo ____ años</strong>", { lead: "", answer: "Tengo ____ años" }],
])("types %s without its article", (text, expected) => {
  expect(typedAnswer({ text })).toEqual(expected);
});

it("takes the last article in the list that fits", () => {
  expect(typedAnswer({ text: "De la soupe" }, "French")).toEqual({ lead: "De la ", answer: "soupe" });
  expect(typedAnswer({ text: "Una casa" }, "Italian")).toEqual({ lead: "Una", answer: " casa" });
});

it.each([
  [7, 2, true],
  [94, 1, true],
  [50, 10, true],
  [50, 11, false],
  [38, 3, false],
  [10, 2, false],
])("says of lesson %i, entry %i whether the masculine form is meant", (number, item, isSaid) => {
  const prompt = typedPrompt({ english: "Clean", entry: { lesson: number, item } });
  expect(prompt).toBe(isSaid ? "Clean (Masculine Form)" : "Clean");
});
