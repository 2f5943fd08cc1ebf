// What each of the sixty stories must hold. Twenty stand on each level, in this order.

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

export function storyPlan(number: number) {
  const { pairs, ...level } = storyLevels[Math.floor((number - 1) / storiesOfLevel)]!;
  return { ...level, pairs: pairs[(number - 1) % storiesOfLevel]! };
}
