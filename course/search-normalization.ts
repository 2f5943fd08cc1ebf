// Normalizes texts for the search. The build makes the index with the functions that are also applied to what users
// type.

import { removeAccent } from "./plain-letters.ts";

/** Normalizes a text for the search: plain letters, with a space before and after each word. */
export const normalizeWords = (text: string): string =>
  ` ${removeAccent(text.toLowerCase())} `.replace(/[^a-z0-9]+/g, " ");

/** Normalizes a list of phrases for the search: plain letters, with a comma before and after each phrase. */
export const normalizePhrases = (list: string): string =>
  `,${removeAccent(list.toLowerCase())},`.replace(/[^a-z0-9,]+/g, " ").replace(/ ?,[ ,]*/g, ",");

/** Makes a pattern that finds these words in a text that was not normalized, with any punctuation between them. */
export const patternForWords = (words: readonly string[]): RegExp =>
  new RegExp(`(?<![\\p{L}\\p{N}])${words.join("[^\\p{L}\\p{N}]+")}(?![\\p{L}\\p{N}])`, "iu");

/** Prepares a sentence for the search index: without upper case, accents, digits, markup and punctuation. */
export function normalizeSentence(text: string): string {
  const letters = removeAccent(
    text
      .toLowerCase()
      .replace(/[0-9]|<\/?(?:strong|em)>/g, "")
      .replaceAll("/", ""),
  );
  return ` ${letters.replace(/[!"#$%&'()*,\-./:;=?^_`{}~¡¿’“”…]/g, " ")}`.replace(/ +/g, " ");
}
