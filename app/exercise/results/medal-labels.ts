import { medalForScore } from "../../progress/scores.ts";

const words = { fluency: "Fluent", gold: "Gold", silver: "Silver", bronze: "Bronze" };
const labels = {
  fluency: "Won: Fluency Award",
  gold: "Won: Gold Medal",
  silver: "Won: Silver Medal",
  bronze: "Won: Bronze Medal",
};

export function medalWithLabels(best: number | null) {
  const medal = medalForScore(best ?? 0);
  return {
    medal,
    word: medal ? words[medal] : "None",
    label: medal ? labels[medal] : "No prize won yet.",
  };
}

const encouragements: [from: number, says: string][] = [
  [55, "Almost an award"],
  [35, "Halfway to an award"],
  [1, "A first step"],
];

export function encouragementFor(percent: number): string | null {
  if (medalForScore(percent)) return null;
  return encouragements.find(([from]) => percent >= from)?.[1] ?? null;
}
