/*
 * Pairs Italian words that mean the same, separated by commas.
 */
import type { SynonymLists } from "../synonyms.ts";

export const synonymLists: SynonymLists = {
  synonyms:
    "però = ma, ma = pero, eccetto = tranne, allora = dunque, tra = fra, che cosa = cosa, cosa = che, che = che cosa",
};
