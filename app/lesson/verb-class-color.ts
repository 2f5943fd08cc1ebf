import { verbLessonRules } from "../../course/verb-lesson-rules.ts";

const colors = ["var(--block)", "var(--verb)", "var(--wrong)"];

export const verbClassColor = (verbClass: string): string =>
  colors[verbLessonRules.verbClasses.indexOf(verbClass)] ?? colors[0]!;
