import type { Item } from "../../../course/records.ts";
import type { Move, Step } from "../../lesson/player.ts";

// A verb lesson in the order in which it is presented: short form, sentence, short form ...

export type VerbStep = Step & Item & { item: number; pair: number; isSentence: boolean };

/** `bothShow` tells whether short form and sentence stand on the screen together. */
export const lessonSteps = (items: readonly Item[], bothShow: () => boolean): VerbStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    pair: Math.floor(item / 2),
    isSentence: entry.kind === "sentence",
    isSkipped: (move) => isPassedOver(item, move, bothShow()),
  }));

/**
 * Back always leads to the short form of the pair before. Forward, an arrow leaves out a sentence that stands there
 * already, and a swipe turns to the next picture.
 */
function isPassedOver(item: number, { direction, by, from }: Move, bothShow: boolean): boolean {
  const isSentence = item % 2 === 1;
  if (direction === "backward") return isSentence || item === from - (from % 2);
  return isSentence && (by === "swipe" || (by === "arrow" && bothShow));
}
