import type { ExerciseItem, PracticeContent } from "../../../course/lesson-content.ts";
import {
  type CombinedPractice,
  combinedPracticeTexts,
  maxPracticeQuestions,
  parseLessonList,
  refusalIfTooFewQuestions,
} from "../../exercise/combined-practice.ts";
import { withExerciseOverrides } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { isTaken, type LessonScores, moduleScores } from "../../progress/scores.ts";
import { readStored } from "../../progress/stored-list.ts";
import { blockExercises } from "./exercises.tsx";

type Lessons = PracticeContent["lessons"];

const totalDrawn = 50;

/**
 * Returns the numbers of category exercise pages in which the learner has done exercises. Leaves out page 1, whose
 * sentences are only asked in the practice of their own category.
 */
export function categoryPagesTaken(lessons: Lessons, taken: readonly LessonScores[]): number[] {
  return Object.keys(lessons)
    .map(Number)
    .filter((page) => page !== 1 && isTaken(taken[page - 1]));
}

export function drawPracticeSentences(
  lessons: Lessons,
  pages: readonly number[],
  random: () => number,
): ExerciseItem[] {
  const drawnPerPage = Math.ceil(totalDrawn / pages.length);
  return pages
    .flatMap((page) => shuffle(lessons[page]!, random).slice(0, drawnPerPage))
    .filter(({ asked }) => asked !== false)
    .map(withExerciseOverrides);
}

export function blockPractice(
  { lessons }: PracticeContent,
  { navigation, random }: Pick<Platform, "navigation" | "random">,
  learner: Learner,
): CombinedPractice {
  const { lessons: named } = navigation.parameters;
  const from = named
    ? parseLessonList(named, lessons)
    : categoryPagesTaken(lessons, readStored(learner, moduleScores("block")));
  const drawn = drawPracticeSentences(lessons, from, random);
  const all = Object.values(lessons).map((sentences) => sentences.map(withExerciseOverrides));
  const neighbors = ({ card }: ExerciseItem) => {
    const isOfLesson = (other: ExerciseItem) => other.card?.lesson === card?.lesson;
    const page = all.find((sentences) => sentences.some(isOfLesson)) ?? [];
    return [page.filter(isOfLesson), page, drawn];
  };
  return {
    ...refusalIfTooFewQuestions(drawn.length, lessons, [1, ...from]),
    exercises: async (page) =>
      blockExercises(page, {
        sentences: { main: drawn.slice(0, maxPracticeQuestions), extra: [] },
        examples: drawn,
        neighbors,
        extraExamples: () => false,
        overrides: (exercise) => combinedPracticeTexts(exercise, "exercise", named !== undefined),
        sprintExtraMs: 3000,
      }),
  };
}
