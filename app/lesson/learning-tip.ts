import { language, lessonLanguage } from "../../course/config.ts";
import { learningTips } from "../../course/tips.ts";
import type { LessonPlace } from "../addresses.ts";

/** The learning tips in the words of this course. */
export const allLearningTips = (): string[] => tipsFor(() => true);

/** One that the learner can follow. `chance` is a number from 0 up to 1. */
export function learningTipAt(chance: number, hasTaken: (lesson: LessonPlace) => boolean): string {
  const tips = tipsFor(hasTaken);
  return tips[Math.floor(chance * tips.length)]!;
}

function tipsFor(hasTaken: (lesson: LessonPlace) => boolean): string[] {
  const fitting = learningTips.filter((tip) => typeof tip === "string" || hasTaken(tip.after));
  return fitting.map((tip) => suited(typeof tip === "string" ? tip : tip.text));
}

function suited(tip: string): string {
  const withArticle = language.takesAn ? tip.replaceAll("a (language)", "an (language)") : tip;
  return withArticle.replaceAll("(language)", lessonLanguage);
}
