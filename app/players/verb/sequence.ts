import type { VerbLessonContent } from "../../../course/records.ts";
import type { Move, Step } from "../../lesson/player.ts";
import { splitNote } from "../../lesson/side-note.tsx";
import { entryMedia, shownShortForm } from "./entries.ts";

// A verb lesson in the order in which it is presented: short form, sentence, short form ...

export interface VerbStep extends Step {
  item: number;
  pair: number;
  isSentence: boolean;
  foreign: string;
  english: string;
  /** A remark on the sentence. */
  note: string;
}

/** `bothShow` tells whether short form and sentence stand on the screen together. */
export function sequenceOf(content: VerbLessonContent, bothShow: () => boolean): VerbStep[] {
  const media = entryMedia(content);
  return content.forExamples.map((text, item) => {
    const isSentence = item % 2 === 1;
    const { note, sentence } = splitNote(text);
    return {
      ...media[item]!,
      item,
      pair: Math.floor(item / 2),
      isSentence,
      foreign: isSentence ? sentence : shownShortForm(content, sentence),
      english: content.engExamples[item]!,
      note,
      passedOver: (move) => isPassedOver(item, move, bothShow()),
    };
  });
}

/**
 * Back always leads to the short form of the pair before. Forward, an arrow leaves out a sentence that stands there
 * already, and a swipe turns to the next picture.
 */
function isPassedOver(item: number, { direction, by, from }: Move, bothShow: boolean): boolean {
  const isSentence = item % 2 === 1;
  if (direction === "backward") return isSentence || item === from - (from % 2);
  return isSentence && (by === "swipe" || (by === "arrow" && bothShow));
}
