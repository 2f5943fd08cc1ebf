import type { VocabItem } from "../../../course/lesson-content.ts";
import type { Step } from "../../lesson/lesson-definition.ts";

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // Items without a flash card are narrations. They play only once, even if the learner has chosen to hear recordings
    // repeatedly.
    ...(!entry.card && { playsOnce: true }),
  }));
