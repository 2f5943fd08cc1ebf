import type { ExerciseItem } from "../../course/lesson-content.ts";

export interface SentenceWithAndWithoutGap {
  withGap: string;
  complete: string;
}

/**
 * Returns a lesson's item as exercises show it. Its field `exercise` can replace the texts, the picture and the
 * recording of the lesson.
 */
export const withExerciseOverrides = <Kind extends ExerciseItem>(item: Kind): Kind => ({
  ...item,
  ...item.exercise,
});

export const gapMarkup = (letters: number): string => `<b>${"\u00a0".repeat(letters)}</b>`;

/** Returns the translation that a question shows. It has a hint if several answers would be possible. */
export const englishPrompt = ({ english, hint }: Pick<ExerciseItem, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
