/** Names of the colors that a lesson's page can have. `app/ui/tokens.css` defines the colors. */
export type LessonColor = (typeof lessonColors)[number] | "gray";

const lessonColors = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"] as const;

/** The color of a lesson whose author chose none. Neighboring lessons get different colors. */
export const defaultLessonColor = (lesson: number): LessonColor =>
  lessonColors[lesson % lessonColors.length]!;
