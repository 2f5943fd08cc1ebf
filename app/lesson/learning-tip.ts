import { language, lessonLanguage } from "../../course/config.ts";
import { learningTips } from "../../course/tips.ts";

/** The learning tips in the words of this course. */
export const allLearningTips = (): string[] => learningTips.map(suited);

/** One of them. `chance` is a number from 0 up to 1. */
export const learningTipAt = (chance: number): string =>
  suited(learningTips[Math.floor(chance * learningTips.length)]!);

function suited(tip: string): string {
  const withArticle = language.takesAn ? tip.replaceAll("a (language)", "an (language)") : tip;
  return withArticle.replaceAll("(language)", lessonLanguage);
}
