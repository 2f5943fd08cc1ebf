// A filter chooses which flash cards are shown: all, those of one module, or those of chosen lessons.

import type { FlashCardReference } from "../../../course/lesson-content.ts";
import type { Lesson, LessonKey } from "../../../course/lessons.ts";
import { type CardModuleLetter, type ModuleKey, moduleOfCard, modules } from "../../../course/modules.ts";
import type { IconName } from "../../ui/icon.tsx";

interface FilterProperties {
  label: string;
  icon: IconName;
  accent: `--${string}`;
  category?: CardModuleLetter;
  /**
   * When the learner deletes cards, a button with this `label` offers to delete only those of this
   * `category`, instead of all.
   */
  deletes: { category: CardModuleLetter; label: string };
  exercise?: { label: string; module: ModuleKey };
}

function filterOfModule(module: ModuleKey, exerciseLabel?: string): FilterProperties {
  const { title, shortTitle, icon, accent, cardLetter } = modules[module];
  return {
    label: title,
    icon,
    accent,
    category: cardLetter,
    deletes: { category: cardLetter, label: `No, Only ${shortTitle}` },
    ...(exerciseLabel && { exercise: { label: exerciseLabel, module } }),
  };
}

const vocab = filterOfModule("vocab", "Vocabulary Exercises");

/** A button on the screen switches through the filters in this order. */
export const cardFilters: Record<"all" | ModuleKey | "custom", FilterProperties> = {
  all: {
    label: "All Categories",
    icon: "cards",
    accent: "--path",
    deletes: vocab.deletes,
    exercise: { label: "Take Exercises", module: "vocab" },
  },
  block: filterOfModule("block"),
  vocab,
  verb: filterOfModule("verb", "Verb Exercises"),
  convo: filterOfModule("convo"),
  custom: { label: "Custom", icon: "filter", accent: "--extra", deletes: vocab.deletes },
};

export type CardFilter = keyof typeof cardFilters;

const order = Object.keys(cardFilters) as CardFilter[];

export function nextFilter(filter: CardFilter): CardFilter {
  return order[(order.indexOf(filter) + 1) % order.length]!;
}

/** Returns "c12" for lesson 12 of the category "c". The learner's chosen lessons are stored as such codes. */
export const lessonCodeOfCard = ({ category, lesson }: FlashCardReference): string => category + lesson;

export const codeOfLesson = ({ module, number }: Lesson): string => modules[module].cardLetter + number;

export const lessonKeyOfCard = (card: FlashCardReference): LessonKey => `${moduleOfCard(card)}${card.lesson}`;

export function matchesFilter(
  card: FlashCardReference,
  filter: CardFilter,
  chosenLessons: readonly string[],
): boolean {
  if (filter === "custom") return chosenLessons.includes(lessonCodeOfCard(card));
  const { category } = cardFilters[filter];
  return !category || category === card.category;
}

const cardsForExercises = 15;

/**
 * Returns how many cards the learner must still add before the card exercises open. A card that is shown
 * several times counts once.
 */
export function cardsMissingForExercises(
  storedCards: readonly FlashCardReference[],
  filter: CardFilter,
): number {
  const module = cardFilters[filter].exercise?.module ?? "vocab";
  return Math.max(0, cardsForExercises - storedCards.filter((card) => moduleOfCard(card) === module).length);
}
