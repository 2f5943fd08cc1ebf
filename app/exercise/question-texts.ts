import type { ExerciseItem } from "../../course/records.ts";

/** A sentence with a gap and its translation. Both texts may contain course markup. */
export interface GapSentence {
  withGap: string;
  complete: string;
}

/** Returns the item as exercises ask it: some items have another text or recording for exercises. */
export const withQuestionTexts = <Kind extends ExerciseItem>(item: Kind): Kind => ({
  ...item,
  ...item.exercise,
});

/** A blank as wide as this many letters, for the gap in a sentence. */
export const blank = (letters: number): string => `<b>${"\u00a0".repeat(letters)}</b>`;

/** The English text of a question, with a hint if several answers would be possible. */
export const englishPrompt = ({ english, hint }: Pick<ExerciseItem, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
