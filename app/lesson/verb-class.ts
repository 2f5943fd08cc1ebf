import { playerLanguage } from "../../course/player-language.ts";

const colours = ["var(--block)", "var(--verb)", "var(--wrong)"];

/** Each class of verbs has its colour. */
export const colourOfClass = (verbClass: string): string =>
  colours[playerLanguage.verbClasses.indexOf(verbClass)] ?? colours[0]!;
