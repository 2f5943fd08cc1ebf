// The steps come in pairs: a short form of the verb, then a sentence with it.

import type { Item } from "../../../course/lesson-records.ts";
import type { Step, StepMove } from "../../lesson/player-definition.ts";

export type VerbStep = Step & Item & { item: number; pair: number; isSentence: boolean };

/** `bothShow` returns whether the screen shows the short form and the sentence together. */
export const lessonSteps = (items: readonly Item[], bothShow: () => boolean): VerbStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    pair: Math.floor(item / 2),
    isSentence: entry.kind === "sentence",
    isSkipped: (move) => isSkipped(item, move, bothShow()),
  }));

/**
 * Going back always leads to the previous pair's short form. Going forward, an arrow skips a sentence that is already
 * visible, and a swipe skips to the next picture.
 */
function isSkipped(item: number, { direction, by, from }: StepMove, bothShow: boolean): boolean {
  const isSentence = item % 2 === 1;
  if (direction === "backward") return isSentence || item === from - (from % 2);
  return isSentence && (by === "swipe" || (by === "arrow" && bothShow));
}
