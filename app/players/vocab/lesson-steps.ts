import type { VocabItem } from "../../../course/lesson-content.ts";
import type { Step } from "../../lesson/lesson-definition.ts";

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // Only explanations have no flash card. Their recording isn't repeated.
    ...(!entry.card && { playsOnce: true }),
  }));
