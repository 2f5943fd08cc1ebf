import type { LanguageName } from "../../../course/basics.ts";
import { lessonLanguage } from "../../../course/config.ts";
import { type ChosenColors, colorIn } from "../../lesson/chosen-color.ts";

const chosen: Partial<Record<LanguageName, ChosenColors>> = {
  Spanish: {
    "#127753": [1, 2, 4, 9, 14, 18, 22, 26, 31, 35, 39, 40, 43, 46, 50, 52, 56, 58, 60, 66, 70, 71, 80, 89],
    "#a94e1f": [12],
    "#8a6200": [8, 13, 30, 34, 41, 57, 69, 72],
    "#b5332f": [6, 11, 16, 20, 24, 28, 33, 37, 42, 45, 48, 49, 54, 62, 63, 68, 73, 74, 79],
    "#0f6a9f": [3, 5, 10, 15, 19, 23, 27, 32, 36, 47, 51, 53, 59, 61, 64, 65, 67, 76, 77, 82, 84, 85, 88],
    "#713f87": [7, 17, 21, 25, 29, 38, 55, 75, 81],
    "#34539b": [44, 83, 86, 87],
    "#1f7388": [78],
  },
};

/** Where nobody has chosen them they take turns. */
const inTurn = ["#127753", "#0f6a9f", "#b5332f", "#8a6200", "#713f87", "#a94e1f", "#34539b", "#1f7388"];
const ofTheModule = "var(--block)";

export function colorOf(lesson: number): string {
  const colors = chosen[lessonLanguage];
  return colors ? (colorIn(colors, lesson) ?? ofTheModule) : inTurn[lesson % inTurn.length]!;
}
