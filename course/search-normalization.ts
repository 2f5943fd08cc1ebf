import { removeAccent } from "./plain-letters.ts";

// Texts in the form in which they are compared: the search index is made with these functions, and what somebody
// types goes through them too.

/** Only the words, however they are written: with one blank before and after each. */
export const comparableWords = (text: string): string =>
  ` ${removeAccent(text.toLowerCase())} `.replace(/[^a-z0-9]+/g, " ");

/** The same of phrases between commas, with a comma before and after each. */
export const comparablePhrases = (list: string): string =>
  `,${removeAccent(list.toLowerCase())},`.replace(/[^a-z0-9,]+/g, " ").replace(/ ?,[ ,]*/g, ",");

/** Finds these words in a text as it is written, whatever signs stand between them. */
export const wordsInText = (words: readonly string[]): RegExp =>
  new RegExp(`(?<![\\p{L}\\p{N}])${words.join("[^\\p{L}\\p{N}]+")}(?![\\p{L}\\p{N}])`, "iu");

/** For the sentences of the index: numbers don't count. */
export function comparableSentence(text: string): string {
  const letters = removeAccent(
    text
      .toLowerCase()
      .replace(/[0-9]|<\/?(?:strong|em)>/g, "")
      .replaceAll("/", ""),
  );
  return ` ${letters.replace(/[!"#$%&'()*,\-./:;=?^_`{}~¡¿’“”…]/g, " ")}`.replace(/ +/g, " ");
}
