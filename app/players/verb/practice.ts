import type { PracticeContent } from "../../../course/records.ts";
import type { Learner } from "../../account/learner.ts";
import { findAccents } from "../../exercise/accents.ts";
import {
  type CombinedPractice,
  drawItems,
  itemsOfCards,
  lessonsNamed,
  mostAsked,
  ofCategory,
  refusalOf,
} from "../../exercise/combined.ts";
import { ExerciseArea } from "../../exercise/exercise-area.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { cards, sameCard } from "../../progress/cards.ts";
import { readKept } from "../../progress/list.ts";
import { type LessonScores, scores } from "../../progress/scores.ts";
import { told, typedQuestion, writingManyVerbs } from "./exercises.tsx";

// The combined practice: sentences of the lessons that the learner has taken, of a category's, or of their flash cards.
// The practice of individual verbs knows only the first.

interface Draw {
  first: number;
  last: number;
  /** Where the learner has taken none of these lessons. */
  startingLessons: number[];
  turnsForEach: number;
  most: number;
  description: string;
}

const allVerbs: Draw = {
  first: 1,
  last: 204,
  startingLessons: [141, 142, 143],
  turnsForEach: 1.5,
  most: mostAsked,
  description:
    "This quiz will allow you to practice up to 30 questions from all the words you learned so far! Simply take this exercise whenever you want further practice.",
};

const individualVerbs: Draw = {
  first: 23,
  last: 116,
  startingLessons: [23, 24, 25],
  turnsForEach: 1,
  most: 50,
  description:
    "This quiz will allow you to practice up to 50 questions from all the words you learned so far! Simply take this lesson whenever you want further practice.",
};

/** Lessons of which an exercise was taken; those that a short list leaves out are among them. */
function poolOf(
  lessons: PracticeContent["lessons"],
  taken: readonly LessonScores[],
  { first, last, startingLessons }: Draw,
): number[] {
  const asking = Object.keys(lessons)
    .map(Number)
    .filter((lesson) => lesson >= first && lesson <= last);
  const pool = taken.length === 0 ? [] : asking.filter((lesson) => taken[lesson - 1]?.length !== 0);
  return pool.length > 0 ? pool : startingLessons;
}

export function verbPractice(
  { lessons }: PracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): CombinedPractice {
  const isOfIndividualVerbs = "ofIndividualVerbs" in pages.place;
  const draw = isOfIndividualVerbs ? individualVerbs : allVerbs;
  const { lessons: named, flash } = isOfIndividualVerbs ? {} : pages.parameters;
  const pool = named
    ? lessonsNamed(named, lessons)
    : poolOf(lessons, readKept(learner, scores("verb")), draw);
  const deck = readKept(learner, cards);
  const drawn = flash
    ? itemsOfCards(lessons, deck)
    : drawItems(
        pool.flatMap((lesson) => (lessons[lesson] ? [lessons[lesson]] : [])),
        random,
        draw.turnsForEach,
      );
  // Some lessons gather what others hold.
  const asked = drawn
    .filter((item, index) => drawn.findIndex(({ card }) => sameCard(card!, item.card!)) === index)
    .slice(0, draw.most);
  const numbers = asked.map((_, index) => index + 1);
  const keys = findAccents(asked.map(({ foreign }) => foreign));
  const ofFlashCards = flash !== undefined && deck.length > 0;

  return {
    ofFlashCards,
    refusal: refusalOf(asked.length),
    exercises: async (page) =>
      new ExerciseArea(page, {
        exercises: [
          {
            ...told.write,
            title: "Write it Out (combined)",
            description: named ? ofCategory : draw.description,
            questions: (errors) =>
              (errors ?? shuffle(numbers, random)).map((number) =>
                typedQuestion(number, asked[number - 1]!, writingManyVerbs, keys),
              ),
          },
        ],
        missedQuestions: "same exercise",
        cardsOf: (errors) =>
          ofFlashCards ? null : errors.flatMap((number) => asked[number - 1]!.card ?? []),
      }),
  };
}
