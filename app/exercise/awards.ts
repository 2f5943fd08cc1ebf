import { medalOf } from "../progress/scores.ts";

const words = { fluency: "Fluent", gold: "Gold", silver: "Silver", bronze: "Bronze" };
const labels = {
  fluency: "Won: Fluency Award",
  gold: "Won: Gold Medal",
  silver: "Won: Silver Medal",
  bronze: "Won: Bronze Medal",
};

/** What a best percentage has won, in the words of menu and intro. */
export function awardOf(best: number | null) {
  const medal = medalOf(best ?? 0);
  return {
    medal,
    word: medal ? words[medal] : "None",
    label: medal ? labels[medal] : "No prize won yet.",
  };
}
