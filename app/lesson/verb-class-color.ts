import { playerLanguage } from "../../course/player-language.ts";

const colors = ["var(--block)", "var(--verb)", "var(--wrong)"];

export const verbClassColor = (verbClass: string): string =>
  colors[playerLanguage.verbClasses.indexOf(verbClass)] ?? colors[0]!;
