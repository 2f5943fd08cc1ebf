import { verbDisplay } from "../../course/verb-display.ts";

const colors = ["var(--block)", "var(--verb)", "var(--wrong)"];

export const verbClassColor = (verbClass: string): string =>
  colors[verbDisplay.verbClasses.indexOf(verbClass)] ?? colors[0]!;
