import type { Alternatives } from "../synonyms.ts";

export const alternatives: Alternatives = {
  synonyms:
    "però = ma, ma = pero, eccetto = tranne, allora = dunque, tra = fra, che cosa = cosa, cosa = che, che = che cosa",
};
