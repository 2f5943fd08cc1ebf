import { type ChosenColors, colorIn } from "./chosen-color.ts";

const chosen: ChosenColors = {
  green: [2, 3, 14, 17, 24, 26, 33, 37, 42, 43, 44, 52, 55, 60, 64, 66, 73],
  orange: [4, 7, 11, 15, 23, 28, 47, 61],
  red: [5, 6, 8, 9, 16, 18, 25, 27, 29, 38, 40, 41, 46, 48, 49, 50, 53, 59, 69, 70, 71],
  blue: [1, 10, 12, 13, 19, 20, 21, 22, 30, 31, 32, 35, 36, 39, 54, 56, 58, 62, 65, 67, 74, 75, 76, 77],
  gray: [34, 45, 51, 57, 63, 68, 72, 78],
};

/** In its lesson, and in the menu of where its lines are practiced. */
export const colorOfConversation = (lesson: number) => colorIn(chosen, lesson)!;
