// Creates the steps of a vocabulary lesson: each word, followed by its example sentence.

import type { VocabItem } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // Plays explanations only once. They are the items without a flash card.
    ...(!entry.card && { playsOnce: true }),
  }));
