/*
 * Checks the extra practice on four small pages: two lessons with their own exercises, one without
 * any, and an exercise page that gathers two lessons.
 */
import { expect, it } from "vitest";
import type { BlockExercisePage, BlockPracticeContent, BlockPresentation } from "../../course/records.ts";
import { compileBlockPractice } from "./block-practice.ts";

/**
 * The casts allow pages with just the fields that matter here. Presented and asked words differ,
 * so the result shows which list was taken.
 */
const presentation = (lessonNumber: number, quizLessonBoth: BlockPresentation["quizLessonBoth"]) =>
  ({
    quizLessonBoth,
    lessonNumber,
    quesToRemove: [],
    forExamples: ["shown"],
    engExamples: ["shown"],
    forExamples1: ["asked"],
    engExamples1: ["asked (hint)"],
  }) as Partial<BlockPresentation> as BlockPresentation;

it("gathers the questions of every page with exercises, in the page's own words", () => {
  const category = {
    quizLessonBoth: "quiz",
    lessonNumber: 8,
    quesToRemove: [2],
    forExamples1: ["uno", "dos"],
    engExamples1: ["one", "two"],
    forExamples2: ["tres"],
    engExamples2: ["three"],
  } as Partial<BlockExercisePage> as BlockExercisePage;
  // Page 56 has no quiz and must be absent from the result. Page 8 holds two lists, so its
  // questions belong to lessons 6 and 7, and its removed second question stays as an empty string.
  const pages = [presentation(1, "both"), presentation(2, "both"), presentation(56, "noQuiz"), category];
  const { questions } = compileBlockPractice(pages).content as BlockPracticeContent;
  const whole = { folderNums: [1], exNums: [1] };
  expect(questions).toEqual({
    1: { forQuestions: ["shown"], engQuestions: ["shown"], ...whole },
    2: { forQuestions: ["asked"], engQuestions: ["asked (hint)"], ...whole, folderNums: [2] },
    8: {
      forQuestions: ["uno", "", "tres"],
      engQuestions: ["one", "", "three"],
      folderNums: [6, 6, 7],
      exNums: [1, 2, 1],
    },
  });
});
