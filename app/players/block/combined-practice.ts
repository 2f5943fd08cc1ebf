import type { CombinedPracticeContent, ExerciseItem } from "../../../course/lesson-content.ts";
import {
  type CombinedPractice,
  combinedPracticeTexts,
  lessonNumbersFromAddress,
  maxPracticeQuestions,
  refusalIfTooFewQuestions,
} from "../../exercise/combined-practice.ts";
import { withExerciseOverrides } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { isLessonTaken, type LessonScores, moduleScores } from "../../progress/scores.ts";
import { readStored } from "../../progress/stored-list.ts";
import { blockExercises } from "./exercises.tsx";

type Lessons = CombinedPracticeContent["lessons"];

const totalDrawn = 50;

/**
 * Returns the lessons to practice if the page's address names none: all that the learner has taken, except lesson 1.
 */
export function defaultPracticeLessons(lessons: Lessons, taken: readonly LessonScores[]): number[] {
  return Object.keys(lessons)
    .map(Number)
    .filter((lesson) => lesson !== 1 && isLessonTaken(taken[lesson - 1]));
}

export function drawPracticeSentences(
  lessons: Lessons,
  chosen: readonly number[],
  random: () => number,
): ExerciseItem[] {
  const drawnPerLesson = Math.ceil(totalDrawn / chosen.length);
  return chosen
    .flatMap((lesson) => shuffle(lessons[lesson]!, random).slice(0, drawnPerLesson))
    .filter(({ asked }) => asked !== false)
    .map(withExerciseOverrides);
}

export function blockPractice(
  { lessons }: CombinedPracticeContent,
  { navigation, random }: Pick<Platform, "navigation" | "random">,
  learner: Learner,
): CombinedPractice {
  const { lessons: named } = navigation.parameters;
  const from = named
    ? lessonNumbersFromAddress(named, lessons)
    : defaultPracticeLessons(lessons, readStored(learner, moduleScores("block")));
  const drawn = drawPracticeSentences(lessons, from, random);
  const all = Object.values(lessons).map((sentences) => sentences.map(withExerciseOverrides));
  const neighbors = ({ card }: ExerciseItem) => {
    const isOfLesson = (other: ExerciseItem) => other.card?.lesson === card?.lesson;
    const page = all.find((sentences) => sentences.some(isOfLesson)) ?? [];
    return [page.filter(isOfLesson), page, drawn];
  };
  return {
    ...refusalIfTooFewQuestions(drawn.length, lessons, named ? null : [1, ...from]),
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
