import { expect, it } from "vitest";
import { languageBasics } from "../../../course/language-basics.ts";
import type { VocabularyLesson } from "../../../course/lesson-format.ts";
import colors from "../../../course/vocab/7.ts";
import times from "../../../course/vocab/23.ts";
import seasons from "../../../course/vocab/27.ts";
import { compileVocabularyLesson } from "../../../tools/compile/vocabulary-lesson.ts";
import { exerciseWords, splitArticle, wrongChoiceNumbers } from "./exercise-words.ts";

const wordsOf = (number: number, lesson: VocabularyLesson) =>
  exerciseWords(compileVocabularyLesson(number, lesson).content, Math.random);

it("asks for words in their masculine form, and offers words alone", () => {
  const { words, asked, offered, pictures, labels } = wordsOf(7, colors);
  expect(words[1]).toMatchObject({ foreign: "Rojo", hint: "Masculine Form" });
  expect([pictures[1], labels[1]]).toEqual([
    { picture: "/vocab/7/images/pic2b.jpg", english: "Red" },
    "Rojo / Roja",
  ]);
  const isWord = (number: number) => !words[number - 1]!.foreign.endsWith(".");
  expect([...asked, ...offered].every(isWord)).toBe(true);
});

it("asks 30 of many words, and offers the first 50", () => {
  const words = Array.from(
    { length: 100 },
    (_, index) => [`${index}`, `${index}`, "cat"] as [string, string, string],
  );
  const { asked, offered } = wordsOf(10, { words });
  expect([asked.length, offered.length, offered.at(-1)]).toEqual([30, 50, 50]);
});

it("offers no wrong choice that says the same, as a second clock for the same time", () => {
  const { words, offered } = wordsOf(23, times);
  const numberOf = (text: string) => words.findIndex(({ foreign }) => foreign === text) + 1;
  const [to, minus, half] = [
    "Falta un cuarto para las siete.",
    "Son las siete menos cuarto.",
    "Son las cinco y media.",
  ].map(numberOf);
  expect(offered).toEqual(expect.arrayContaining([to, minus, half]));
  for (const [asked, other] of [
    [to!, minus!],
    [minus!, to!],
  ] as const) {
    expect(wrongChoiceNumbers({ words, offered }, asked)).not.toContain(other);
    expect(wrongChoiceNumbers({ words, offered }, asked)).toContain(half);
  }
});

it("fills up the few pictures of a lesson with one that is never right", () => {
  const { pictures, asked, offered } = wordsOf(27, seasons);
  expect(pictures[5]).toMatchObject({ english: "Dawn" });
  expect([asked.toSorted(), offered]).toEqual([
    [2, 3, 4, 5],
    [1, 2, 3, 4, 5, 6],
  ]);
});

it.each([
  ["La cena", { article: "La ", answer: "cena" }],
  ["El día del padre", { article: "El ", answer: "día del padre" }],
  ["¿Dónde está el baño?", { article: "", answer: "¿Dónde está el baño?" }],
  ["Elástico", { article: "", answer: "Elástico" }],
  ["Un poco", { article: "Un ", answer: "poco" }],
])("types %s without its article", (text, expected) => {
  expect(splitArticle(text)).toEqual(expected);
});

it("takes the last article in the list that fits", () => {
  expect(splitArticle("De la soupe", languageBasics.French)).toEqual({ article: "De la ", answer: "soupe" });
  expect(splitArticle("Una casa", languageBasics.Italian)).toEqual({ article: "Una", answer: " casa" });
});
