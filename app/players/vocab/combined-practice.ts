import type { PracticeContent } from "../../../course/records.ts";
import {
  type CombinedPractice,
  drawQuestions,
  lessonsTaken,
  mostAsked,
  refusalOf,
  toldCombined,
} from "../../exercise/combined-practice.ts";
import { asAsked } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { faceOf, taughtForms } from "./exercise-words.ts";
import { vocabExercises } from "./exercises.tsx";

// The combined practice: words of the lessons that the learner has taken, of a category's, or of their flash cards.

const startingLessons = [1];

export function vocabPractice(
  { lessons }: PracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): CombinedPractice {
  const { parameters } = pages;
  const { drawn, ofFlashCards } = drawQuestions(
    { lessons, startingLessons },
    "vocab",
    parameters,
    learner,
    random,
  );
  const words = shuffle(drawn, random).slice(0, mostAsked).map(asAsked);
  const numbers = words.map((_, index) => index + 1);
  return {
    ofFlashCards,
    ...refusalOf(words.length, lessons, lessonsTaken(lessons, "vocab", learner), ofFlashCards),
    exercises: async (page) =>
      vocabExercises(page, {
        lists: {
          words,
          faces: words.map(faceOf),
          asked: numbers,
          offered: numbers,
          fillIns: [],
          labels: [],
          taught: taughtForms(Object.values(lessons).flat()),
        },
        told: (exercise) => ({
          ...toldCombined(exercise, "lesson", parameters.lessons !== undefined),
          title: `${inTitleCase(exercise.title)} (combined)`,
        }),
        ofFlashCards,
      }),
  };
}

/** "Fluency Sprint" */
const inTitleCase = (capitals: string) =>
  capitals.toLowerCase().replace(/(^|[ -])\w/g, (first) => first.toUpperCase());
