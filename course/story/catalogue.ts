// What each of the sixty stories must hold. Twenty stand on each level, in this order.
import type { StoryLevel } from "../records.ts";

export const storyLevels = [
  {
    name: "Beginner",
    // Titles are counted, and "characters" are those of both languages.
    pairs: [33, 30, 28, 32, 34, 35, 36, 35, 37, 36, 38, 37, 39, 38, 40, 41, 42, 43, 45, 49],
    characters: [2820, 4632],
    longestText: 91,
    usualText: 50,
  },
  {
    name: "Intermediate",
    pairs: [22, 24, 25, 26, 27, 28, 29, 30, 31, 32, 33, 35, 36, 38, 39, 40, 45, 47, 52, 55],
    characters: [3871, 10137],
    longestText: 203,
    usualText: 75,
  },
  {
    name: "Advanced",
    pairs: [24, 28, 30, 32, 34, 35, 36, 38, 39, 40, 41, 42, 43, 45, 46, 58, 49, 51, 53, 55],
    characters: [4945, 10641],
    longestText: 200,
    usualText: 93,
  },
] as const;

const storiesOfLevel = 20;
export const numberOfStories = storyLevels.length * storiesOfLevel;

/** How long a story is, as learners are told: up to each number. */
const lengths: readonly [upTo: number, length: string][] = [
  [31, "Short"],
  [36, "Medium"],
  [38, "Long"],
  [40, "Very Long"],
  [45, "Medium"],
  [55, "Long"],
  [60, "Very Long"],
];

export const storyLength = (number: number) => lengths.find(([upTo]) => number <= upTo)![1];

export const storyLevel = (number: number) => Math.ceil(number / storiesOfLevel) as StoryLevel;

/** The stories as they are listed. The second is better read as the fourth. */
export const storyOrder: readonly number[] = [...[1, 3, 4, 2], ...Array.from({ length: numberOfStories - 4 }, (_, index) => index + 5)];

export function storyPlan(number: number) {
  const { pairs, ...level } = storyLevels[storyLevel(number) - 1]!;
  return { ...level, pairs: pairs[(number - 1) % storiesOfLevel]! };
}
