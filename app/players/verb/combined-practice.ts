import type { CombinedPracticeContent } from "../../../course/lesson-content.ts";
import { lastLessonNumberByModule } from "../../../course/map/lesson-numbers.ts";
import { sharedAccentKeys } from "../../exercise/answers/accent-keys.ts";
import {
  allLessonsPracticeDescription,
  type CombinedPractice,
  categoryPracticeDescription,
  drawQuestions,
  maxPracticeQuestions,
  refusalIfTooFewQuestions,
  takenLessonNumbers,
} from "../../exercise/combined-practice.ts";
import { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { isSameCard } from "../../progress/flash-cards.ts";
import type { Learner } from "../../progress/learner.ts";
import { typedVerbQuestion, verbExerciseTextsAndRules } from "./exercises.tsx";
import { askedVerbForm } from "./gap-questions.ts";

interface DrawRange {
  firstLesson: number;
  lastLesson: number;
  /** Lessons to ask about if the learner has taken none, or so few that there aren't enough questions. */
  startingLessons: number[];
  drawsPerQuestion: number;
  maxAsked: number;
  description: string;
}

const allVerbs: DrawRange = {
  firstLesson: 1,
  lastLesson: lastLessonNumberByModule.verb,
  startingLessons: [141, 142, 143],
  drawsPerQuestion: 1.5,
  maxAsked: maxPracticeQuestions,
  description: allLessonsPracticeDescription("exercise"),
};

const individualVerbs: DrawRange = {
  firstLesson: 23,
  lastLesson: 116,
  startingLessons: [23, 24, 25],
  drawsPerQuestion: 1,
  maxAsked: 50,
  description: allLessonsPracticeDescription("lesson", 50),
};

const lessonsInRange = (
  lessons: CombinedPracticeContent["lessons"],
  { firstLesson, lastLesson }: DrawRange,
) =>
  Object.fromEntries(
    Object.entries(lessons).filter(
      ([lesson]) => Number(lesson) >= firstLesson && Number(lesson) <= lastLesson,
    ),
  );

export function verbPractice(
  { lessons }: CombinedPracticeContent,
  { navigation, random }: Pick<Platform, "navigation" | "random">,
  learner: Learner,
): CombinedPractice {
  const isOfIndividualVerbs = "ofIndividualVerbs" in navigation.place;
  const range = isOfIndividualVerbs ? individualVerbs : allVerbs;
  const parameters = isOfIndividualVerbs ? {} : navigation.parameters;
  const lessonsToAsk = lessonsInRange(lessons, range);
  if (isOfIndividualVerbs) {
    // Tells authors which lessons are asked. They open this page by its address, because no menu leads to it.
    const taken = takenLessonNumbers(lessonsToAsk, "verb", learner);
    console.log(`actives: ${taken.length > 0 ? taken : range.startingLessons}`);
  }
  const { drawn, ofFlashCards } = drawQuestions(
    { ...range, lessons: lessonsToAsk, asksAllIfTooFew: true },
    "verb",
    parameters,
    learner,
    random,
  );
  // Removes duplicates, because some lessons repeat sentences of other lessons.
  const asked = drawn
    .filter((item, index) => drawn.findIndex(({ card }) => isSameCard(card!, item.card!)) === index)
    .slice(0, range.maxAsked);
  const numbers = asked.map((_, index) => index + 1);
  const keys = sharedAccentKeys(asked.map(({ foreign }) => foreign));
  const answers = asked.map(({ foreign }) => askedVerbForm(foreign));

  return {
    ofFlashCards,
    ...refusalIfTooFewQuestions(
      asked.length,
      lessons,
      takenLessonNumbers(lessons, "verb", learner),
      !!parameters.flash,
    ),
    exercises: async (page) =>
      new ExerciseAreaState(page, {
        exercises: [
          {
            ...verbExerciseTextsAndRules.write,
            title: "Write it Out (combined)",
            description: parameters.lessons ? categoryPracticeDescription : range.description,
            questions: (missed) =>
              (missed ?? shuffle(numbers, random)).map((number) =>
                typedVerbQuestion(number, asked[number - 1]!, { kind: "gathered", keys, answers, random }),
              ),
          },
        ],
        revisesIn: "same exercise",
        cardsOf: (missed) =>
          ofFlashCards ? null : missed.flatMap((number) => asked[number - 1]!.card ?? []),
      }),
  };
}
