import type { VocabItem } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";

// A vocabulary lesson in the order in which it is presented: entry by entry, a word before its example sentence.

export type VocabStep = Step & VocabItem & { item: number };

export const lessonSteps = (items: readonly VocabItem[]): VocabStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    foreign: entry.foreign.replace("<em> / </em>", "<em> - </em>"),
    // What explains something is said once, and makes no flash card.
    ...(!entry.card && { playsOnce: true }),
  }));
