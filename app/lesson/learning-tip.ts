import { learningTips } from "../../course/tips.ts";
import { config } from "../config.ts";

/** One of the learning tips, in the words of this course. `chance` is a number from 0 up to 1. */
export function learningTipAt(chance: number): string {
  const tip = learningTips[Math.floor(chance * learningTips.length)]!;
  const { lessonLanguage } = config;
  const suited = lessonLanguage === "Italian" ? tip.replaceAll("a (language)", "an Italian") : tip;
  return suited.replaceAll("(language)", lessonLanguage);
}
