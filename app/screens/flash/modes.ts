import type { Lesson, LessonKey } from "../../../course/map.ts";
import { type CardCategory, cardCategories, categoryOf, type ModuleKey } from "../../../course/modules.ts";
import type { Card } from "../../../course/records.ts";
import type { IconName } from "../../ui/icon.tsx";

// Which cards the learner wants to see: all, those of a module, or those of chosen lessons.

interface ModeFacts {
  label: string;
  icon: IconName;
  accent: `--${string}`;
  /** Only cards of this category. */
  category?: CardCategory;
  /** The cards that can be deleted apart from the others. */
  deletes: { category: CardCategory; label: string };
  /** Exercises with the cards. */
  exercise?: { label: string; module: ModuleKey };
}

const onlyVocabulary = { category: "c", label: "No, Only Vocabulary" } as const;

/** In the order in which the category button goes through them. */
export const modes = {
  all: {
    label: "All Categories",
    icon: "cards",
    accent: "--path",
    deletes: onlyVocabulary,
    exercise: { label: "Take Exercises", module: "vocab" },
  },
  block: {
    label: "Building Blocks",
    icon: "blocks",
    accent: "--block",
    category: "a",
    deletes: { category: "a", label: "No, Only Building Blocks" },
  },
  vocab: {
    label: "Vocabulary",
    icon: "book",
    accent: "--vocab",
    category: "c",
    deletes: onlyVocabulary,
    exercise: { label: "Vocabulary Exercises", module: "vocab" },
  },
  verb: {
    label: "Verbs & Conjugation",
    icon: "repeat",
    accent: "--verb",
    category: "b",
    deletes: { category: "b", label: "No, Only Verbs" },
    exercise: { label: "Verb Exercises", module: "verb" },
  },
  convo: {
    label: "Conversations",
    icon: "speech",
    accent: "--convo",
    category: "d",
    deletes: { category: "d", label: "No, Only Conversations" },
  },
  custom: { label: "Custom", icon: "filter", accent: "--extra", deletes: onlyVocabulary },
} as const satisfies Record<string, ModeFacts>;

export type Mode = keyof typeof modes;
export const factsOf = (mode: Mode): ModeFacts => modes[mode];

const order = Object.keys(modes) as Mode[];

export function modeAfter(mode: Mode): Mode {
  return order[(order.indexOf(mode) + 1) % order.length]!;
}

/** Names a lesson in the list of chosen ones: "c12". */
export const lessonCode = ({ category, lesson }: Card): string => category + lesson;

export const codeOf = ({ module, number }: Lesson): string => categoryOf(module) + number;

export const lessonKeyOf = ({ category, lesson }: Card): LessonKey => `${cardCategories[category]}${lesson}`;

export function isInMode(card: Card, mode: Mode, chosenLessons: readonly string[]): boolean {
  if (mode === "custom") return chosenLessons.includes(lessonCode(card));
  const { category } = factsOf(mode);
  return !category || category === card.category;
}

const enoughForExercises = 15;

/** However often a card is shown, it counts once. */
export function hasExercises(kept: readonly Card[], mode: Mode): boolean {
  const asked: CardCategory = mode === "verb" ? "b" : "c";
  return kept.filter(({ category }) => category === asked).length >= enoughForExercises;
}
