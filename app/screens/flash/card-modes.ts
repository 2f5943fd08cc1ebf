// A mode shows all flash cards, the cards of one module, or the cards of chosen lessons.

import type { Card } from "../../../course/lesson-records.ts";
import type { Lesson, LessonKey } from "../../../course/lessons.ts";
import { type CardCategory, type ModuleKey, moduleOfCard, modules } from "../../../course/modules.ts";
import type { IconName } from "../../ui/icon.tsx";

interface ModeFacts {
  label: string;
  icon: IconName;
  accent: `--${string}`;
  category?: CardCategory;
  /** What the learner can delete in this mode instead of all cards. `label` is the text of the button. */
  deletes: { category: CardCategory; label: string };
  exercise?: { label: string; module: ModuleKey };
}

function ofModule(module: ModuleKey, exercises?: string): ModeFacts {
  const { title, section, icon, accent, cardLetter } = modules[module];
  return {
    label: title,
    icon,
    accent,
    category: cardLetter,
    deletes: { category: cardLetter, label: `No, Only ${section}` },
    ...(exercises && { exercise: { label: exercises, module } }),
  };
}

const vocab = ofModule("vocab", "Vocabulary Exercises");

/** The category button switches through the modes in this order. */
export const cardModes: Record<"all" | ModuleKey | "custom", ModeFacts> = {
  all: {
    label: "All Categories",
    icon: "cards",
    accent: "--path",
    deletes: vocab.deletes,
    exercise: { label: "Take Exercises", module: "vocab" },
  },
  block: ofModule("block"),
  vocab,
  verb: ofModule("verb", "Verb Exercises"),
  convo: ofModule("convo"),
  custom: { label: "Custom", icon: "filter", accent: "--extra", deletes: vocab.deletes },
};

export type CardMode = keyof typeof cardModes;
export const factsOfMode = (mode: CardMode): ModeFacts => cardModes[mode];

const order = Object.keys(cardModes) as CardMode[];

export function nextMode(mode: CardMode): CardMode {
  return order[(order.indexOf(mode) + 1) % order.length]!;
}

/** The stored list of chosen lessons contains such codes: "c12" for lesson 12 of the category "c". */
export const lessonCodeOfCard = ({ category, lesson }: Card): string => category + lesson;

export const lessonCodeOf = ({ module, number }: Lesson): string => modules[module].cardLetter + number;

export const lessonKeyOfCard = (card: Card): LessonKey => `${moduleOfCard(card)}${card.lesson}`;

export function isCardInMode(card: Card, mode: CardMode, chosenLessons: readonly string[]): boolean {
  if (mode === "custom") return chosenLessons.includes(lessonCodeOfCard(card));
  const { category } = factsOfMode(mode);
  return !category || category === card.category;
}

const cardsForExercises = 15;

/** Copies of a card count once. */
export function cardsMissingForExercises(storedCards: readonly Card[], mode: CardMode): number {
  const module = factsOfMode(mode).exercise?.module ?? "vocab";
  return Math.max(0, cardsForExercises - storedCards.filter((card) => moduleOfCard(card) === module).length);
}
