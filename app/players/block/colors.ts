import type { LanguageName } from "../../../course/basics.ts";
import { lessonLanguage } from "../../../course/config.ts";
import { type ChosenColors, type ColorName, colorIn, colorNamed } from "../../lesson/chosen-color.ts";

const chosen: Partial<Record<LanguageName, ChosenColors>> = {
  Spanish: {
    green: [1, 2, 4, 9, 14, 18, 22, 26, 31, 35, 39, 40, 43, 46, 50, 52, 56, 58, 60, 66, 70, 71, 80, 89],
    orange: [12],
    ochre: [8, 13, 30, 34, 41, 57, 69, 72],
    red: [6, 11, 16, 20, 24, 28, 33, 37, 42, 45, 48, 49, 54, 62, 63, 68, 73, 74, 79],
    blue: [3, 5, 10, 15, 19, 23, 27, 32, 36, 47, 51, 53, 59, 61, 64, 65, 67, 76, 77, 82, 84, 85, 88],
    purple: [7, 17, 21, 25, 29, 38, 55, 75, 81],
    indigo: [44, 83, 86, 87],
    teal: [78],
  },
};

/** Where nobody has chosen them they take turns. */
const inTurn: readonly ColorName[] = ["green", "blue", "red", "ochre", "purple", "orange", "indigo", "teal"];
const ofTheModule = "var(--block)";

export function colorOf(lesson: number): string {
  const colors = chosen[lessonLanguage];
  return colors ? (colorIn(colors, lesson) ?? ofTheModule) : colorNamed(inTurn[lesson % inTurn.length]!);
}
