import type { Alternatives } from "../synonyms.ts";

export const alternatives: Alternatives = {
  synonyms: "después = luego, luego = despues, entre = en medio de, sobre = en, incluso = aun",
  neverOffered: "entonces = luego",
};
