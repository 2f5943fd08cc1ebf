// A verb lesson consists of pairs: a verb form, such as "hablo", then a sentence with it.

import type { ContentItem } from "../../../course/lesson-content.ts";
import type { Step, StepMove } from "../../lesson/lesson-definition.ts";

export type VerbStep = Step & ContentItem & { item: number; pair: number; isSentence: boolean };

export const lessonSteps = (items: readonly ContentItem[], showsWholePair: () => boolean): VerbStep[] =>
  items.map((entry, item) => ({
    ...entry,
    item,
    pair: Math.floor(item / 2),
    isSentence: entry.kind === "sentence",
    isSkipped: (move) => isSkipped(item, move, showsWholePair()),
  }));

function isSkipped(item: number, { direction, by, from }: StepMove, showsWholePair: boolean): boolean {
  const isSentence = item % 2 === 1;
  const firstOfCurrentPair = from - (from % 2);
  if (direction === "previous") return isSentence || item === firstOfCurrentPair;
  // A swipe leads to the next picture, so it skips the sentence, which has the same picture as its verb form. An arrow
  // skips the sentence only if it already shows beside its verb form.
  return isSentence && (by === "swipe" || (by === "arrow" && showsWholePair));
}
