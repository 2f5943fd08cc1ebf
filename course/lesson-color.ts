export type LessonColor = (typeof lessonColors)[number] | "gray";

const lessonColors = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"] as const;

export const defaultColorOfLesson = (lesson: number): LessonColor =>
  lessonColors[lesson % lessonColors.length]!;
