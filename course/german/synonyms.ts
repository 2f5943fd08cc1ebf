/*
 * Lists synonyms as one-way pairs; "deshalb", "deswegen" and "darum" form a ring.
 */
import type { SynonymLists } from "../synonyms.ts";

export const synonymLists: SynonymLists = {
  synonyms:
    "deshalb = deswegen, deswegen = darum, darum = deshalb, weil = da, da = denn, denn = weil, wieso = warum, überallhin = überall, gar = überhaupt",
};
