import type { CombinedPracticeContent } from "../../../course/lesson-content.ts";
import {
  type CombinedPractice,
  combinedPracticeTexts,
  drawQuestions,
  maxPracticeQuestions,
  refusalIfTooFewQuestions,
  takenLessonNumbers,
} from "../../exercise/combined-practice.ts";
import { withExerciseOverrides } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { pictureWithEnglish, taughtForms } from "./exercise-words.ts";
import { vocabExercises } from "./exercises.tsx";

const startingLessons = [1];

export function vocabPractice(
  { lessons }: CombinedPracticeContent,
  { navigation, random }: Pick<Platform, "navigation" | "random">,
  learner: Learner,
): CombinedPractice {
  const { parameters } = navigation;
  const { drawn, ofFlashCards } = drawQuestions(
    { lessons, startingLessons },
    "vocab",
    parameters,
    learner,
    random,
  );
  const words = shuffle(drawn, random).slice(0, maxPracticeQuestions).map(withExerciseOverrides);
  const numbers = words.map((_, index) => index + 1);
  return {
    ofFlashCards,
    ...refusalIfTooFewQuestions(
      words.length,
      lessons,
      parameters.lessons ? null : takenLessonNumbers(lessons, "vocab", learner),
      !!parameters.flash,
    ),
    exercises: async (page) =>
      vocabExercises(page, {
        exerciseWords: {
          words,
          pictures: words.map(pictureWithEnglish),
          asked: numbers,
          offered: numbers,
          fillIns: [],
          labels: [],
          taught: taughtForms(Object.values(lessons).flat()),
        },
        overrides: (exercise) => ({
          ...combinedPracticeTexts(exercise, "lesson", parameters.lessons !== undefined),
          title: `${inTitleCase(exercise.title)} (combined)`,
        }),
        ofFlashCards,
      }),
  };
}

const inTitleCase = (capitals: string) =>
  capitals.toLowerCase().replace(/(^|[ -])\w/g, (first) => first.toUpperCase());
