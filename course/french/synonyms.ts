/*
 * Lists interchangeable French words as strings, with commas between pairs and "=" inside each
 * pair.
 */
import type { SynonymLists } from "../synonyms.ts";

export const synonymLists: SynonymLists = {
  synonyms:
    "parce que = car, parce qu’ = car, donc = alors, ensuite = puis, quand = lorsque, quand = lorsqu’",
  forms: "est-ce que = est-ce qu’, que = qu’",
  neverOffered: "puisque = puisqu’",
};
