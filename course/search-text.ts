import { removeAccent } from "./plain-letters.ts";

// Texts in the form in which they are compared: the search index is made with these functions, and what somebody
// types goes through them too.

/** For titles and keywords: most punctuation stays, so "¿cómo" is another word than "cómo". */
export const comparableTitle = (text: string): string =>
  removeAccent(text.toLowerCase()).replace(/[,()/']/g, " ");

/** For sentences: only the words, each with one blank before it. */
export function comparableSentence(text: string): string {
  const letters = removeAccent(
    text
      .toLowerCase()
      .replace(/[0-9]|<\/?(?:strong|em)>/g, "")
      .replaceAll("/", ""),
  );
  return ` ${letters.replace(/[!"#$%&'()*,\-./:;=?^_`{}~¡¿’“”…]/g, " ")}`.replace(/ +/g, " ");
}
