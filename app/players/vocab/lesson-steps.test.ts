import { expect, it } from "vitest";
import time from "../../../course/vocab/23.ts";
import { compileVocabularyLesson } from "../../../tools/compile/vocabulary-lesson.ts";
import { lessonSteps, writtenGender } from "./lesson-steps.ts";

it("says the explanations before telling the time once, and makes no cards of them", () => {
  const steps = lessonSteps(compileVocabularyLesson(23, time).content.items).slice(0, 6);
  expect(steps.map((step) => step.playsOnce ?? false)).toEqual([false, true, true, true, true, false]);
  expect(steps.map((step) => step.card?.item)).toEqual([1, undefined, undefined, undefined, undefined, 6]);
});

it.each([
  ["Azul / Azul", undefined],
  ["Los colores", "masculine"],
  ["La leche", "feminine"],
])("the gender written above %s is %s", (word, gender) => {
  const { items } = compileVocabularyLesson(7, { words: [[word, "", "milk"]] }).content;
  expect(writtenGender(items[0]!)).toBe(gender);
});
