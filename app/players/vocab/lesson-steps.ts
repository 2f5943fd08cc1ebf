import type { VocabItem } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";

// The steps of a vocabulary lesson: each word, followed by its example sentence.

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // Explanations have no flash card, and are played only once.
    ...(!entry.card && { playsOnce: true }),
  }));
