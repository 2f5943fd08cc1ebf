import type { PracticeWords, VocabPracticeContent } from "../../../course/records.ts";
import type { Learner } from "../../account/learner.ts";
import { drawItems, lessonsNamed, mostAsked, ofCategory, refusalOf } from "../../exercise/combined.ts";
import type { ExerciseArea } from "../../exercise/exercise-area.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { Platform } from "../../platform/platform.ts";
import { type Card, cards } from "../../progress/cards.ts";
import { readKept } from "../../progress/list.ts";
import { type LessonScores, scores } from "../../progress/scores.ts";
import { formSeparator } from "./entries.ts";
import { type Word, wordsOf } from "./exercise-words.ts";
import { type Told, vocabExercises } from "./exercises.tsx";

// The combined practice: words of the lessons that the learner has taken, of a category's, or of their flash cards.

type Lessons = VocabPracticeContent["lessons"];
/** An entry of a lesson, from 1. */
type Entry = Word["entry"];

/** The alphabet and the numbers are no words to draw. */
const neverDrawn = [3, 5];
const firstLesson = 1;

/** Lessons of which an exercise was taken; those that a short list leaves out are among them. */
export function lessonsTaken(lessons: Lessons, taken: readonly LessonScores[]): number[] {
  if (taken.length === 0) return [];
  return Object.keys(lessons)
    .map(Number)
    .filter((lesson) => taken[lesson - 1]?.length !== 0);
}

/** The lessons to draw from. Whoever has taken none starts with the first. */
export function poolOf(lessons: Lessons, chosen: readonly number[]): number[] {
  const pool = chosen.length > 0 ? chosen : [firstLesson];
  return pool.filter((lesson) => lesson in lessons && !neverDrawn.includes(lesson));
}

/** Adjectives that are asked, in their masculine form, only while one of these lessons is drawn from. */
const lateAdjectives = [92, 93, 94];

export function askedFrom(lessons: Lessons, pool: readonly number[]): Lessons {
  if (!pool.some((lesson) => lateAdjectives.includes(lesson))) return lessons;
  const masculine = (text: string) => text.split(formSeparator)[0]!;
  const cut = (words: PracticeWords) => ({ ...words, forExamples: words.forExamples.map(masculine) });
  return Object.fromEntries(Object.entries(lessons).map(([lesson, words]) => [lesson, cut(words)]));
}

/** Example sentences and titles in bold are not asked, nor what the lesson leaves out. */
const isBold = (text: string) => text.includes("<strong>");
const isAsked = ({ forExamples, numToRemove }: PracticeWords, item: number) =>
  forExamples[item - 1] !== undefined && !isBold(forExamples[item - 1]!) && !numToRemove.includes(item);

export function drawEntries(lessons: Lessons, pool: readonly number[], random: () => number): Entry[] {
  const texts = pool.flatMap((lesson) => lessons[lesson]!.forExamples.filter((text) => !isBold(text)));
  const entries = pool.map((lesson) => {
    const words = lessons[lesson]!;
    const items = words.forExamples.map((_, index) => index + 1).filter((item) => isAsked(words, item));
    return items.map((item): Entry => ({ lesson, item }));
  });
  return drawItems(entries, texts.length, random);
}

/** The words behind flash cards, each once. */
export function entriesOfCards(lessons: Lessons, deck: readonly Card[]): Entry[] {
  const found = new Map<string, Entry>();
  for (const { lesson, item, category } of deck) {
    const words = category === "c" && lesson !== 5 && lessons[lesson];
    if (words && isAsked(words, item)) found.set(`${lesson}|${item}`, { lesson, item });
  }
  return [...found.values()];
}

export function vocabPractice(
  content: VocabPracticeContent,
  { pages, random }: Pick<Platform, "pages" | "random">,
  learner: Learner,
): { exercises: ExerciseArea; ofFlashCards: boolean } {
  const { lessons: named, flash } = pages.parameters;
  const chosen = named
    ? lessonsNamed(named, content.lessons)
    : lessonsTaken(content.lessons, readKept(learner, scores("vocab")));
  const pool = poolOf(content.lessons, chosen);
  const lessons = askedFrom(content.lessons, pool);
  const deck = readKept(learner, cards);
  const entries = flash ? entriesOfCards(lessons, deck) : drawEntries(lessons, pool, random);

  const words = shuffle(entries, random)
    .slice(0, mostAsked)
    .map(({ lesson, item }) => wordsOf({ lessonNumber: lesson, ...lessons[lesson]! })[item - 1]!);
  const numbers = words.map((_, index) => index + 1);
  const ofFlashCards = flash !== undefined && deck.length > 0;
  return {
    ofFlashCards,
    exercises: vocabExercises({
      lessonNumber: 0,
      lists: { words, asked: numbers, offered: numbers, fillIns: [], labels: [] },
      random,
      told: (exercise) => toldCombined(exercise, named !== undefined),
      ofFlashCards,
      unavailable: refusalOf(words.length),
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

function toldCombined({ title, currentQuiz }: Told, isCategory: boolean): Partial<Told> {
  const warning = currentQuiz === 4 ? "WARNING: This exercise is very difficult! " : "";
  return {
    title: titles[currentQuiz],
    menuTitle: title,
    description: isCategory ? ofCategory : warning + ofAll,
  };
}
