import { exerciseSlots } from "../../../course/exercises.ts";
import type { Item, PracticeContent } from "../../../course/records.ts";
import type { Learner } from "../../account/learner.ts";
import { asAsked } from "../../exercise/asked.ts";
import {
  type CombinedPractice,
  drawItems,
  itemsOfCards,
  lessonsNamed,
  mostAsked,
  ofCategory,
  refusalOf,
} from "../../exercise/combined.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { cards } from "../../progress/cards.ts";
import { readKept } from "../../progress/list.ts";
import { type LessonScores, scores } from "../../progress/scores.ts";
import { faceOf } from "./exercise-words.ts";
import { type Told, vocabExercises } from "./exercises.tsx";

// The combined practice: words of the lessons that the learner has taken, of a category's, or of their flash cards.

type Lessons = PracticeContent["lessons"];

const firstLesson = 1;

/** Lessons of which an exercise was taken; those that a short list leaves out are among them. */
export function lessonsTaken(lessons: Lessons, taken: readonly LessonScores[]): number[] {
  if (taken.length === 0) return [];
  return Object.keys(lessons)
    .map(Number)
    .filter((lesson) => taken[lesson - 1]?.length !== 0);
}

/** Words of these lessons. Whoever has taken none starts with the first. */
function drawWords(lessons: Lessons, chosen: readonly number[], random: () => number): Item[] {
  const pool = chosen.length > 0 ? chosen : [firstLesson];
  return drawItems(
    pool.flatMap((lesson) => (lessons[lesson] ? [lessons[lesson]] : [])),
    random,
  );
}

export function vocabPractice(
  { lessons }: PracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): CombinedPractice {
  const { lessons: named, flash } = pages.parameters;
  const chosen = named
    ? lessonsNamed(named, lessons)
    : lessonsTaken(lessons, readKept(learner, scores("vocab")));
  const deck = readKept(learner, cards);
  const drawn = flash ? itemsOfCards(lessons, deck) : drawWords(lessons, chosen, random);
  const words = shuffle(drawn, random).slice(0, mostAsked).map(asAsked);
  const numbers = words.map((_, index) => index + 1);
  const ofFlashCards = flash !== undefined && deck.length > 0;
  return {
    ofFlashCards,
    refusal: refusalOf(words.length),
    exercises: async (page) =>
      vocabExercises(page, {
        lists: {
          words,
          faces: words.map(faceOf),
          asked: numbers,
          offered: numbers,
          fillIns: [],
          labels: [],
        },
        told: (exercise) => toldCombined(exercise, named !== undefined),
        ofFlashCards,
      }),
  };
}

const titles = {
  1: "Beginner's Luck (combined)",
  2: "Be All Ears (combined)",
  3: "Write-A-Word (combined)",
  4: "Fluency Sprint (combined)",
};
const ofAll =
  "This quiz will allow you to practice up to 30 questions from all the words you learned so far! Simply take this lesson whenever you want further practice.";

function toldCombined({ title, slot }: Told, isCategory: boolean): Partial<Told> {
  const warning = slot === exerciseSlots.vocab.sprint ? "WARNING: This exercise is very difficult! " : "";
  return {
    title: titles[slot],
    menuTitle: title,
    description: isCategory ? ofCategory : warning + ofAll,
  };
}
