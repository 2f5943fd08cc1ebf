import { expect, it } from "vitest";
import type { VocabLessonContent, VocabPracticeContent } from "../../course/records.ts";
import { compileVocabularyPractice } from "./vocab-practice.ts";

const forms = "Rojo<em> / </em><strong>Roja</strong>";

it.each([
  [7, { forExamples: ["Rojo"], numToRemove: [1, 6, 9] }],
  [92, { forExamples: [forms], numToRemove: [1, 6, 9] }],
  [15, { forExamples: ["Rojo"], numToRemove: [1, 6] }],
  [28, { forExamples: ["Rojo"], numToRemove: [1, 9] }],
])("keeps what the practice may ask of lesson %i", (lessonNumber, expected) => {
  const lesson = {
    lessonNumber,
    lessonType: "normal",
    forExamples: [forms],
    engExamples: ["Red"],
    numToRemove: [1, 6, 9],
    fillQuestions: ["left behind"],
  } as Partial<VocabLessonContent> as VocabLessonContent;
  const { lessons } = compileVocabularyPractice([lesson]).content as VocabPracticeContent;
  expect(lessons).toEqual({ [lessonNumber]: { ...expected, engExamples: ["Red"], lessonType: "normal" } });
});
