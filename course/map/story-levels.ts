/*
 * Holds the fixed order of the stories, level by level, and finds the level of a story from the
 * same table.
 */
import type { StoryLevel } from "../lesson-content.ts";

/** The stories of each level are sorted from easy to hard. */
const storiesByLevel: Readonly<Record<StoryLevel, readonly number[]>> = {
  1: [2, 4, 7, 1, 8, 6, 5, 3, 16, 15, 12, 14, 19, 11, 17, 10, 18, 13, 9, 20],
  2: [29, 36, 24, 30, 22, 28, 31, 26, 33, 38, 27, 35, 37, 32, 23, 25, 34, 40, 39, 21],
  3: [43, 50, 46, 42, 56, 49, 60, 52, 57, 58, 41, 59, 44, 45, 48, 54, 55, 53, 47, 51],
};

export const storyOrder: readonly number[] = Object.values(storiesByLevel).flat();

export function storyLevelOf(story: number): StoryLevel {
  // Object.entries gives the levels as strings, hence the Number below. A story in no list counts
  // as level 1.
  const [level] = Object.entries(storiesByLevel).find(([, stories]) => stories.includes(story)) ?? [1];
  return Number(level) as StoryLevel;
}
