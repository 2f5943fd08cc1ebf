/** Colors of the look, by the names that `app/ui/tokens.css` gives them. */
export type LessonColor = (typeof lessonColors)[number] | "gray";

const lessonColors = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"] as const;

/** Of lessons whose author chose none: those that follow each other can be told apart. */
export const defaultColor = (lesson: number): LessonColor => lessonColors[lesson % lessonColors.length]!;
