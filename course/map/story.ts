import type { StoryLevel } from "../records.ts";
import { numbers } from "./rows.ts";

/** The stories of each level, in the order in which the list has them. */
const storyRows: Readonly<Record<StoryLevel, readonly number[]>> = {
  1: [1, 3, 4, 2, ...numbers(5, 20)],
  2: numbers(21, 40),
  3: numbers(41, 60),
};

export const storyOrder: readonly number[] = Object.values(storyRows).flat();

/** Number of the last one. */
export const lastStory = Math.max(...storyOrder);

export function levelOf(story: number): StoryLevel {
  const [level] = Object.entries(storyRows).find(([, stories]) => stories.includes(story)) ?? [1];
  return Number(level) as StoryLevel;
}
