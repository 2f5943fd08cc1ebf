import { playerLanguage } from "../../course/player-language.ts";

const colors = ["var(--block)", "var(--verb)", "var(--wrong)"];

/** Each class of verbs has its color. */
export const verbClassColor = (verbClass: string): string =>
  colors[playerLanguage.verbClasses.indexOf(verbClass)] ?? colors[0]!;
