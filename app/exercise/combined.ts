import type { Item, PracticeContent } from "../../course/records.ts";
import type { LessonPage, Player } from "../lesson/player.ts";
import { type Card, sameCard } from "../progress/cards.ts";
import type { ExerciseArea } from "./exercise-area.tsx";
import { shuffle } from "./shuffle.ts";

// What the combined practices of the modules share. Each draws its questions from many lessons.

/** The questions are drawn when the page opens: its cover must know whether there are enough. */
export interface CombinedPractice extends Pick<Player, "refusal" | "ofFlashCards"> {
  exercises(page: LessonPage): Promise<ExerciseArea>;
}

export const mostAsked = 30;
const fewestDrawn = 7;

/** Why a practice can't be opened. */
export function refusalOf(drawn: number): string | undefined {
  return drawn < fewestDrawn ? "Please take more exercises before loading this." : undefined;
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

/** Every turn takes an item of one of the lessons; a lesson that has no more left gives none. */
export function drawItems(
  /** By lesson; one that stands twice has two chances. */
  pool: readonly (readonly Item[])[],
  random: () => number,
  turnsForEach = 1.5,
): Item[] {
  const turns = Math.ceil(turnsForEach * Math.min(mostDrawn, pool.flat().length - drawnLess));
  const left = new Map(pool.map((items) => [items, shuffle(items, random)]));
  const drawn: Item[] = [];
  for (let turn = 0; turn < turns; turn++) {
    const items = pool[Math.floor(random() * pool.length)]!;
    const item = left.get(items)!.pop();
    if (item !== undefined) drawn.push(item);
  }
  return drawn;
}

/** What a module asks of the learner's flash cards, each once. */
export function itemsOfCards(lessons: PracticeContent["lessons"], deck: readonly Card[]): Item[] {
  const items = deck.flatMap((card) =>
    (lessons[card.lesson] ?? []).filter((item) => item.card && sameCard(item.card, card)),
  );
  return [...new Set(items)];
}

export const ofCategory =
  "This quiz will allow you to practice up to 30 questions from the lessons in the category! Take this quiz whenever you want more practice.";
