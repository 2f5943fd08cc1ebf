import type { ExerciseItem } from "../../course/records.ts";

export interface GapSentence {
  withGap: string;
  complete: string;
}

/** Replaces a text or recording by the one that the item has for exercises, if any. */
export const withQuestionTexts = <Kind extends ExerciseItem>(item: Kind): Kind => ({
  ...item,
  ...item.exercise,
});

export const sentenceGap = (letters: number): string => `<b>${"\u00a0".repeat(letters)}</b>`;

/** The translation, with a hint if several answers would be possible. */
export const englishPrompt = ({ english, hint }: Pick<ExerciseItem, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
