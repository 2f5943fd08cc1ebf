import type { Alternatives } from "../synonyms.ts";

export const alternatives: Alternatives = {
  synonyms:
    "parce que = car, parce qu’ = car, donc = alors, ensuite = puis, quand = lorsque, quand = lorsqu’",
  forms: "est-ce que = est-ce qu’, que = qu’",
  neverOffered: "puisque = puisqu’",
};
