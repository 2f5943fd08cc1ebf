import { courseLanguage, courseLanguageBasics } from "../../course/course-language.ts";
import { learningTips } from "../../course/tips.ts";
import type { LessonPlace } from "../screen-addresses.ts";

export const allLearningTips = (): [about: string, tips: string[]][] =>
  Object.entries(learningTips).map(([about, tips]) => [about, tips.map(tipText)]);

export function pickLearningTip(chance: number, hasTaken: (lesson: LessonPlace) => boolean): string {
  const tips = suitableTips(hasTaken);
  return tips[Math.floor(chance * tips.length)]!;
}

function suitableTips(hasTaken: (lesson: LessonPlace) => boolean): string[] {
  const tips = Object.values(learningTips).flat();
  return tips.filter((tip) => typeof tip === "string" || hasTaken(tip.after)).map(tipText);
}

function tipText(tip: string | { text: string }): string {
  const text = typeof tip === "string" ? tip : tip.text;
  const withArticle = courseLanguageBasics.takesAn ? text.replaceAll("a (language)", "an (language)") : text;
  return withArticle.replaceAll("(language)", courseLanguage);
}
