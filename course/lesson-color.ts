/** The colors are defined in `app/ui/tokens.css`. */
export type LessonColor = (typeof lessonColors)[number] | "gray";

const lessonColors = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"] as const;

/** Used if the author chose no color. Neighboring lessons get different ones. */
export const defaultColor = (lesson: number): LessonColor => lessonColors[lesson % lessonColors.length]!;
