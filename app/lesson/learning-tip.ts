import { learningTips } from "../../course/tips.ts";
import { config, language } from "../config.ts";

/** One of the learning tips, in the words of this course. `chance` is a number from 0 up to 1. */
export function learningTipAt(chance: number): string {
  const tip = learningTips[Math.floor(chance * learningTips.length)]!;
  const { lessonLanguage } = config;
  const suited = language.takesAn ? tip.replaceAll("a (language)", "an (language)") : tip;
  return suited.replaceAll("(language)", lessonLanguage);
}
