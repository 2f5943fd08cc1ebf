import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";

const colors = ["var(--block)", "var(--verb)", "var(--wrong)"];

export const verbClassColor = (verbClass: string): string =>
  colors[verbLessonSettings.verbClasses.indexOf(verbClass)] ?? colors[0]!;
