import type { TranslationPair } from "./lesson-content.ts";

/** Reads a list with a line for each word: "el gato = cat". */
export const parseTranslations = (list: string): TranslationPair[] =>
  list
    .trim()
    .split("\n")
    .map((line) => line.split(" = ") as TranslationPair);

/**
 * Reads a list such as "el gato = cat" into a table from word to translation. The table has no inherited keys, so that
 * the word "constructor" isn't found in it.
 */
export const parseTranslationTable = (list: string): Record<string, string> =>
  Object.assign(Object.create(null), Object.fromEntries(parseTranslations(list)));
