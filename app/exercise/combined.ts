import type { ModuleKey } from "../../course/modules.ts";
import type { Asked, Card, PracticeContent } from "../../course/records.ts";
import type { Learner } from "../account/learner.ts";
import type { Parameters } from "../addresses.ts";
import type { LessonPage, Player } from "../lesson/player.ts";
import { cards, sameCard } from "../progress/cards.ts";
import { readKept } from "../progress/list.ts";
import { scores } from "../progress/scores.ts";
import type { ExerciseArea } from "./exercise-area.tsx";
import type { ExerciseProfile } from "./profile.ts";
import { shuffle } from "./shuffle.ts";

// What the combined practices of the modules share. Each draws its questions from many lessons.

/** The questions are drawn when the page opens: its cover must know whether there are enough. */
export interface CombinedPractice extends Pick<Player, "refusal" | "wayIn" | "ofFlashCards"> {
  exercises(page: LessonPage): Promise<ExerciseArea>;
}

export const mostAsked = 30;
const fewestDrawn = 7;

/** Why a practice can't be opened, and which lesson would open it. */
export function refusalOf(
  drawn: number,
  lessons: PracticeContent["lessons"],
  taken: readonly number[],
  ofFlashCards = false,
): Pick<Player, "refusal" | "wayIn"> {
  if (drawn >= fewestDrawn) return {};
  if (ofFlashCards) return { refusal: refusalOfCards(fewestDrawn - drawn) };
  const others = Object.keys(lessons)
    .map(Number)
    .filter((lesson) => !taken.includes(lesson));
  const questionsOf = (numbers: readonly number[]) =>
    numbers.flatMap((lesson) => lessons[lesson] ?? []).length;
  const isEnough = (count: number) =>
    questionsOf([...taken, ...others.slice(0, count)]) >= fewestDrawn + drawnLess;
  const count = others.findIndex((_, index) => isEnough(index + 1)) + 1;
  return {
    refusal: "Please take more exercises before loading this.",
    ...(count > 0 && { wayIn: { lesson: others[0]!, exercises: count } }),
  };
}

function refusalOfCards(missing: number): string {
  const words = missing === 1 ? "1 more word" : `${missing} more words`;
  return `Please add ${words} to your flash cards. Letters, numbers and example sentences can't be asked.`;
}

/** The lessons that an address names, "2-3-13", without those that have nothing to ask. */
export function lessonsNamed(lessons: string, asking: object): number[] {
  return lessons
    .split("-")
    .filter((number) => /^[1-9]\d*$/.test(number) && number in asking)
    .map(Number);
}

const mostDrawn = 50;
const drawnLess = 5;

/** Those heard, or of which an exercise was taken; what a short list of scores leaves out is among them. */
export function lessonsTaken(lessons: object, module: ModuleKey, learner: Learner): number[] {
  const taken = readKept(learner, scores(module));
  const isTaken = (lesson: number) => taken.length > 0 && taken[lesson - 1]?.length !== 0;
  return Object.keys(lessons).map(Number).filter(isTaken);
}

interface Draw {
  lessons: PracticeContent["lessons"];
  /** Where the learner has taken none of the lessons. */
  startingLessons: readonly number[];
  turnsForEach?: number;
  /** Where one or two lessons are too little for a practice, all of them is asked, and the starting lessons besides. */
  neverRefuses?: true;
}

/**
 * Items of the lessons that the address names, else of those that were taken. Or those behind the learner's flash
 * cards.
 */
export function drawQuestions(
  { lessons, startingLessons, turnsForEach, neverRefuses }: Draw,
  module: ModuleKey,
  { lessons: named, flash }: Parameters,
  learner: Learner,
  random: () => number,
): { drawn: Asked[]; ofFlashCards: boolean } {
  const deck = readKept(learner, cards);
  if (flash) return { drawn: itemsOfCards(lessons, deck), ofFlashCards: deck.length > 0 };
  const chosen = named ? lessonsNamed(named, lessons) : lessonsTaken(lessons, module, learner);
  const itemsOf = (numbers: readonly number[]) =>
    numbers.flatMap((lesson) => (lessons[lesson] ? [lessons[lesson]] : []));
  const pool = itemsOf(chosen.length > 0 ? chosen : startingLessons);
  const drawn = drawItems(pool, random, turnsForEach);
  if (!neverRefuses || drawn.length >= fewestDrawn) return { drawn, ofFlashCards: false };
  return { drawn: [...new Set([...pool, ...itemsOf(startingLessons)].flat())], ofFlashCards: false };
}

/** Every turn takes an item of one of the lessons; a lesson that has no more left gives none. */
function drawItems(
  /** By lesson; one that stands twice has two chances. */
  pool: readonly (readonly Asked[])[],
  random: () => number,
  turnsForEach = 1.5,
): Asked[] {
  const turns = Math.ceil(turnsForEach * Math.min(mostDrawn, pool.flat().length - drawnLess));
  const left = new Map(pool.map((items) => [items, shuffle(items, random)]));
  const drawn: Asked[] = [];
  for (let turn = 0; turn < turns; turn++) {
    const items = pool[Math.floor(random() * pool.length)]!;
    const item = left.get(items)!.pop();
    if (item !== undefined) drawn.push(item);
  }
  return drawn;
}

/** What a module asks of the learner's flash cards, each once. */
function itemsOfCards(lessons: PracticeContent["lessons"], deck: readonly Card[]): Asked[] {
  const items = deck.flatMap((card) =>
    (lessons[card.lesson] ?? []).filter((item) => item.card && sameCard(item.card, card)),
  );
  return [...new Set(items)];
}

// What the menu says of a practice.

export function toldCombined(
  { title, sign }: ExerciseProfile,
  called: "exercise" | "lesson",
  isCategory: boolean,
): Pick<ExerciseProfile, "title" | "menuTitle" | "description"> {
  const warning = sign === "sprint" ? "WARNING: This exercise is very difficult! " : "";
  return {
    title: `${title} (combined)`,
    menuTitle: title,
    description: isCategory ? ofCategory : warning + ofAll(called),
  };
}

export const ofAll = (called: "exercise" | "lesson", most = mostAsked): string =>
  `This quiz will allow you to practice up to ${most} questions from all the words you learned so far! Simply take this ${called} whenever you want further practice.`;

export const ofCategory =
  "This quiz will allow you to practice up to 30 questions from the lessons in the category! Take this quiz whenever you want more practice.";
