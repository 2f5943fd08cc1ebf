// Makes texts comparable for the search. The build normalizes the search index with these functions, and the app what
// people type.

import { removeAccents } from "./accent-removal.ts";

export const normalizeWords = (text: string): string =>
  ` ${removeAccents(text.toLowerCase())} `.replace(/[^a-z0-9]+/g, " ");

/** Makes "por vs para, Qué" into ",por vs para,que,". The commas tell where a phrase begins and ends. */
export const normalizePhrases = (list: string): string =>
  `,${removeAccents(list.toLowerCase())},`.replace(/[^a-z0-9,]+/g, " ").replace(/ ?,[ ,]*/g, ",");

/**
 * Returns a pattern for these words in this order, for text that was not normalized. Punctuation may stand between
 * them.
 */
export const patternForPhrase = (words: readonly string[]): RegExp =>
  new RegExp(`(?<![\\p{L}\\p{N}])${words.join("[^\\p{L}\\p{N}]+")}(?![\\p{L}\\p{N}])`, "iu");

export function normalizeSentences(text: string): string {
  const letters = removeAccents(
    text
      .toLowerCase()
      .replace(/[0-9]|<\/?(?:strong|em)>/g, "")
      .replaceAll("/", ""),
  );
  return ` ${letters.replace(/[!"#$%&'()*,\-./:;=?^_`{}~¡¿’“”…]/g, " ")}`.replace(/ +/g, " ");
}
