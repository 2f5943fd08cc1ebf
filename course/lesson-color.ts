/** Colors of the look, by the names that `app/ui/tokens.css` gives them. */
export type LessonColor = (typeof inTurn)[number] | "gray";

const inTurn = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"] as const;

/** Of lessons whose author chose none: those that follow each other can be told apart. */
export const colorInTurn = (lesson: number): LessonColor => inTurn[lesson % inTurn.length]!;
