import { playerLanguage } from "../../../course/player-language.ts";

// Every grammar lesson belongs to one of eight colours, so that neighbours in a menu can be told apart.

const lessonsOf = playerLanguage.grammarColours;
const inTurn = ["#14805a", "#0f6a9f", "#b5332f", "#8a6200", "#713f87", "#bd5822", "#34539b", "#1f7388"];
const ofTheModule = "var(--block)";

export function colourOf(lesson: number): string {
  if (!lessonsOf) return inTurn[lesson % inTurn.length]!;
  return Object.keys(lessonsOf).find((colour) => lessonsOf[colour]!.includes(lesson)) ?? ofTheModule;
}
