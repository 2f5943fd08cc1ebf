// Finds name, age and sex of the person that a figure shows. They decide the voice in conversations and stories.

import type { SpeakingPerson } from "../speech/voices.ts";
import { PEOPLE } from "./people/cast.ts";
import { isWoman } from "./people/look.ts";
import { interpretFigure } from "./picture-line-interpreter.ts";
import { PictureLineError, parsePictureLine } from "./picture-line-parser.ts";

export function speakerOfFigure(figure: string): SpeakingPerson {
  const { name, looks, look } = personOf(figure);
  const own = { ...looks[0]!, ...look };
  if (own.child) return { name, kind: isWoman(own) ? "girl" : "boy" };
  const age = own.old || isGray(own.hairColor) ? "old " : "";
  return { name, kind: `${age}${isWoman(own) ? "woman" : "man"}` };
}

function isGray(color: string): boolean {
  const parts = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return Math.min(...parts) > 0xa0 && Math.max(...parts) - Math.min(...parts) < 0x18;
}

/** Returns null if the figure can speak, or else what the author should change. */
export function speakerFigureFault(figure: string): string | null {
  try {
    return personOf(figure).looks.length === 1
      ? null
      : "looks different in every picture; take one of the cast or somebody with a job";
  } catch (error) {
    if (error instanceof PictureLineError) return error.message;
    throw error;
  }
}

function personOf(figure: string) {
  const [first] = parsePictureLine(figure).figures;
  const person = first && interpretFigure(first);
  if (person?.kind !== "person") throw new PictureLineError(`"${figure}" is nobody who could speak`);
  return { name: person.name, look: person.look, looks: PEOPLE[person.name]!.looks };
}
