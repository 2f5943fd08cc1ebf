import type { ExerciseItem } from "../../course/records.ts";

/** An item as exercises show, say and ask it. */
export const withQuestionTexts = <Kind extends ExerciseItem>(item: Kind): Kind => ({
  ...item,
  ...item.exercise,
});

/** What stands in a sentence for the word that is asked. */
export const gap = (letters: number): string => `<b>${"\u00a0".repeat(letters)}</b>`;

/** Its English, with the remark that tells which of several answers is meant. */
export const promptOf = ({ english, hint }: Pick<ExerciseItem, "english" | "hint">): string =>
  hint ? `${english} (${hint})` : english;
