/*
 * Pairs Spanish words of similar meaning, as comma-separated entries in strings.
 */
import type { SynonymLists } from "../synonyms.ts";

export const synonymLists: SynonymLists = {
  synonyms: "después = luego, luego = despues, entre = en medio de, sobre = en, incluso = aun",
  neverOffered: "entonces = luego",
};
