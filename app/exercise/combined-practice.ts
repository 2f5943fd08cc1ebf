// Draws the questions of a combined practice from many lessons. Grammar has its own file, in `app/players/block`.

import type {
  CombinedPracticeContent,
  ExerciseItem,
  FlashCardReference,
} from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";
import type { LessonDefinition, LessonPage } from "../lesson/lesson-definition.ts";
import { flashCards, isSameCard } from "../progress/flash-cards.ts";
import type { Learner } from "../progress/learner.ts";
import { moduleScores } from "../progress/scores.ts";
import { readStored } from "../progress/stored-list.ts";
import type { PageParameters } from "../screen-addresses.ts";
import type { ExerciseAreaState } from "./exercise-area-state.tsx";
import type { ExerciseTextsAndRules } from "./exercise-definition.ts";
import { shuffle } from "./shuffle.ts";

export interface CombinedPractice extends Pick<LessonDefinition, "refusal" | "unlockedBy" | "ofFlashCards"> {
  exercises(page: LessonPage): Promise<ExerciseAreaState>;
}

export const maxPracticeQuestions = 30;
const minQuestions = 7;

/**
 * Returns why a practice with too few questions can't open, and how many more lessons would unlock it. Returns an empty
 * object if there are enough questions.
 */
export function refusalIfTooFewQuestions(
  drawn: number,
  lessons: CombinedPracticeContent["lessons"],
  /**
   * The lessons that the learner has taken. Null if the page's address says which lessons to ask, because taking more
   * lessons then adds no questions.
   */
  taken: readonly number[] | null,
  ofFlashCards = false,
): Pick<LessonDefinition, "refusal" | "unlockedBy"> {
  if (drawn >= minQuestions) return {};
  if (ofFlashCards) return { refusal: tooFewCardsText(minQuestions - drawn) };
  const refusal = "Please take more exercises before loading this.";
  if (!taken) return { refusal };
  const others = Object.keys(lessons)
    .map(Number)
    .filter((lesson) => !taken.includes(lesson));
  const isEnough = (count: number) =>
    drawCount(questionsByLesson(lessons, [...taken, ...others.slice(0, count)])) >= minQuestions;
  const count = others.findIndex((_, index) => isEnough(index + 1)) + 1;
  return {
    refusal,
    ...(count > 0 && { unlockedBy: { firstLesson: others[0]!, lessonCount: count } }),
  };
}

function tooFewCardsText(missing: number): string {
  const words = missing === 1 ? "1 more word" : `${missing} more words`;
  return `Please add ${words} to your flash cards. Letters, numbers and example sentences don't count.`;
}

/**
 * Reads the lesson numbers in a parameter of the page's address: "2-3-13" are three lessons, not a range. Leaves out
 * lessons without questions.
 */
export function lessonNumbersFromAddress(addressParameter: string, lessonsWithQuestions: object): number[] {
  return addressParameter
    .split("-")
    .filter((number) => /^[1-9]\d*$/.test(number) && number in lessonsWithQuestions)
    .map(Number);
}

const questionsByLesson = (
  lessons: CombinedPracticeContent["lessons"],
  numbers: readonly number[],
): ExerciseItem[][] => numbers.flatMap((lesson) => (lessons[lesson] ? [lessons[lesson]] : []));

const maxDraws = 50;

/** Returns how many questions to draw. Of a single lesson four stay undrawn, and fewer with each further lesson. */
const drawCount = (pool: readonly (readonly ExerciseItem[])[]) =>
  Math.min(maxDraws, pool.flat().length + pool.length - 5);

/** Returns the numbers of the lessons that the learner has heard to the end or done an exercise of. */
export function takenLessonNumbers(lessons: object, module: ModuleKey, learner: Learner): number[] {
  const taken = readStored(learner, moduleScores(module));
  // The list of an old account may end before the newest lessons. These then count as taken.
  const isTaken = (lesson: number) => taken.length > 0 && taken[lesson - 1]?.length !== 0;
  return Object.keys(lessons).map(Number).filter(isTaken);
}

interface DrawOptions {
  lessons: CombinedPracticeContent["lessons"];
  /** Questions come from these lessons while the learner hasn't taken any. */
  startingLessons: readonly number[];
  drawsPerQuestion?: number;
  /** If too few questions are drawn, asks all questions of the lessons, and those of `startingLessons`, too. */
  asksAllIfTooFew?: true;
}

export function drawQuestions(
  { lessons, startingLessons, drawsPerQuestion, asksAllIfTooFew }: DrawOptions,
  module: ModuleKey,
  { lessons: named, flash }: PageParameters,
  learner: Learner,
  random: () => number,
): { drawn: ExerciseItem[]; ofFlashCards: boolean } {
  const storedCards = readStored(learner, flashCards);
  if (flash) return { drawn: itemsBehindCards(lessons, storedCards), ofFlashCards: storedCards.length > 0 };
  const chosen = named
    ? lessonNumbersFromAddress(named, lessons)
    : takenLessonNumbers(lessons, module, learner);
  const pool = questionsByLesson(lessons, chosen.length > 0 ? chosen : startingLessons);
  const drawn = drawItems(pool, random, drawsPerQuestion);
  if (!asksAllIfTooFew || drawn.length >= minQuestions) return { drawn, ofFlashCards: false };
  return {
    drawn: [...new Set([...pool, ...questionsByLesson(lessons, startingLessons)].flat())],
    ofFlashCards: false,
  };
}

function drawItems(
  pool: readonly (readonly ExerciseItem[])[],
  random: () => number,
  drawsPerQuestion = 1.5,
): ExerciseItem[] {
  const turns = Math.ceil(drawsPerQuestion * drawCount(pool));
  const left = new Map(pool.map((items) => [items, shuffle(items, random)]));
  const drawn: ExerciseItem[] = [];
  for (let turn = 0; turn < turns; turn++) {
    const items = pool[Math.floor(random() * pool.length)]!;
    const item = left.get(items)!.pop();
    if (item !== undefined) drawn.push(item);
  }
  return drawn;
}

function itemsBehindCards(
  lessons: CombinedPracticeContent["lessons"],
  storedCards: readonly FlashCardReference[],
): ExerciseItem[] {
  const items = storedCards.flatMap((card) =>
    (lessons[card.lesson] ?? []).filter((item) => item.card && isSameCard(item.card, card)),
  );
  return [...new Set(items)];
}

export function combinedPracticeTexts(
  { title, icon }: ExerciseTextsAndRules,
  called: "exercise" | "lesson",
  isCategory: boolean,
): Pick<ExerciseTextsAndRules, "title" | "menuTitle" | "description"> {
  const warning = icon === "sprint" ? "WARNING: This exercise is very difficult! " : "";
  return {
    title: `${title} (combined)`,
    menuTitle: title,
    description: isCategory ? categoryPracticeDescription : warning + allLessonsPracticeDescription(called),
  };
}

export const allLessonsPracticeDescription = (
  called: "exercise" | "lesson",
  most = maxPracticeQuestions,
): string =>
  `This quiz will allow you to practice up to ${most} questions from all the words you learned so far! Simply take this ${called} whenever you want further practice.`;

export const categoryPracticeDescription =
  "This quiz will allow you to practice up to 30 questions from the lessons in the category! Take this quiz whenever you want more practice.";
