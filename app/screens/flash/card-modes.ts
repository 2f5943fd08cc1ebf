// A mode shows all flash cards, the cards of one module, or the cards of chosen lessons.

import type { Card } from "../../../course/lesson-content.ts";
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

function modeOfModule(module: ModuleKey, exerciseLabel?: string): ModeFacts {
  const { title, section, icon, accent, cardLetter } = modules[module];
  return {
    label: title,
    icon,
    accent,
    category: cardLetter,
    deletes: { category: cardLetter, label: `No, Only ${section}` },
    ...(exerciseLabel && { exercise: { label: exerciseLabel, module } }),
  };
}

const vocab = modeOfModule("vocab", "Vocabulary Exercises");

/** The category button switches through the modes in this order. */
export const cardModes: Record<"all" | ModuleKey | "custom", ModeFacts> = {
  all: {
    label: "All Categories",
    icon: "cards",
    accent: "--path",
    deletes: vocab.deletes,
    exercise: { label: "Take Exercises", module: "vocab" },
  },
  block: modeOfModule("block"),
  vocab,
  verb: modeOfModule("verb", "Verb Exercises"),
  convo: modeOfModule("convo"),
  custom: { label: "Custom", icon: "filter", accent: "--extra", deletes: vocab.deletes },
};

export type CardMode = keyof typeof cardModes;

const order = Object.keys(cardModes) as CardMode[];

export function nextMode(mode: CardMode): CardMode {
  return order[(order.indexOf(mode) + 1) % order.length]!;
}

/** Returns "c12" for lesson 12 of the category "c". The learner's chosen lessons are stored as such codes. */
export const lessonCodeOfCard = ({ category, lesson }: Card): string => category + lesson;

export const codeOfLesson = ({ module, number }: Lesson): string => modules[module].cardLetter + number;

export const lessonKeyOfCard = (card: Card): LessonKey => `${moduleOfCard(card)}${card.lesson}`;

export function isCardInMode(card: Card, mode: CardMode, chosenLessons: readonly string[]): boolean {
  if (mode === "custom") return chosenLessons.includes(lessonCodeOfCard(card));
  const { category } = cardModes[mode];
  return !category || category === card.category;
}

const cardsForExercises = 15;

/** Copies of a card count once. */
export function cardsMissingForExercises(storedCards: readonly Card[], mode: CardMode): number {
  const module = cardModes[mode].exercise?.module ?? "vocab";
  return Math.max(0, cardsForExercises - storedCards.filter((card) => moduleOfCard(card) === module).length);
}
