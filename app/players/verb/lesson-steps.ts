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
  // A verb form and its sentence share a picture. A swipe forward skips the sentence, to reach the next picture. An
  // arrow skips it only if the screen shows both already.
  return isSentence && (by === "swipe" || (by === "arrow" && showsWholePair));
}
