// Who somebody is that a conversation shows and lets speak.
import { LineFault, parseLine } from "./line.ts";
import { PEOPLE } from "./people/cast.ts";
import type { Hair } from "./people/look.ts";
import { understandFigure } from "./understand.ts";

/** How women wear their hair in these drawings. */
const womensHair: Hair[] = ["long", "bun", "bob", "curly", "pony"];

/** Whether the person of a figure speaks as a man, a woman or a child. */
export function voiceOfFigure(figure: string): "man" | "woman" | "child" {
  const { child, style } = looksOf(figure)[0]!;
  if (child) return "child";
  return womensHair.includes(style) ? "woman" : "man";
}

/** null when the figure can speak, else what the author should change. */
export function checkSpeaker(figure: string): string | null {
  try {
    return looksOf(figure).length === 1
      ? null
      : "looks different in every picture; take one of the cast or somebody with a job";
  } catch (fault) {
    if (fault instanceof LineFault) return fault.message;
    throw fault;
  }
}

function looksOf(figure: string) {
  const part = understandFigure(parseLine(figure).figures[0]!);
  if (part.kind !== "person") throw new LineFault(`"${figure}" is nobody who could speak`);
  return PEOPLE[part.name]!.looks;
}
