import type { Alternatives } from "../synonyms.ts";

export const alternatives: Alternatives = {
  synonyms:
    "deshalb = deswegen, deswegen = darum, darum = deshalb, weil = da, da = denn, denn = weil, wieso = warum, überallhin = überall, gar = überhaupt",
};
