import type { ExerciseItem } from "../../course/records.ts";

/** A sentence for a question. Both texts may contain course markup. */
export interface GapSentence {
  withGap: string;
  complete: string;
}

/** Applies what an item overrides for exercises, such as another text or recording. */
export const withQuestionTexts = <Kind extends ExerciseItem>(item: Kind): Kind => ({
  ...item,
  ...item.exercise,
});

/** A blank with room for this many letters, for the gap in a sentence. */
export const blank = (letters: number): string => `<b>${"\u00a0".repeat(letters)}</b>`;

/** The English text, with a hint if several answers would be possible. */
export const promptOf = ({ english, hint }: Pick<ExerciseItem, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
