// Who somebody is that a conversation shows and lets speak.
import type { Person } from "../speech/voices.ts";
import { interpretFigure } from "./line-interpreter.ts";
import { LineFault, parseLine } from "./line-parser.ts";
import { PEOPLE } from "./people/cast.ts";
import type { Hair } from "./people/look.ts";

/** How women wear their hair in these drawings. */
const womensHair: Hair[] = ["long", "bun", "bob", "curly", "pony"];

/** Whose voice to hear when a figure speaks. */
export function speakerOfFigure(figure: string): Person {
  const { name, looks, look } = personOf(figure);
  const { child, old, hair, style } = { ...looks[0]!, ...look };
  const isWoman = womensHair.includes(style);
  if (child) return { name, kind: isWoman ? "girl" : "boy" };
  const age = old || isGray(hair) ? "old " : "";
  return { name, kind: `${age}${isWoman ? "woman" : "man"}` };
}

/** "#d5d3da": light, and nearly without a color. */
function isGray(hair: string): boolean {
  const parts = [1, 3, 5].map((at) => Number.parseInt(hair.slice(at, at + 2), 16));
  return Math.min(...parts) > 0xa0 && Math.max(...parts) - Math.min(...parts) < 0x18;
}

/** null when the figure can speak, else what the author should change. */
export function checkSpeaker(figure: string): string | null {
  try {
    return personOf(figure).looks.length === 1
      ? null
      : "looks different in every picture; take one of the cast or somebody with a job";
  } catch (fault) {
    if (fault instanceof LineFault) return fault.message;
    throw fault;
  }
}

function personOf(figure: string) {
  const part = interpretFigure(parseLine(figure).figures[0]!);
  if (part.kind !== "person") throw new LineFault(`"${figure}" is nobody who could speak`);
  return { name: part.name, look: part.look, looks: PEOPLE[part.name]!.looks };
}
