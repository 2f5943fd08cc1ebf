// Texts in the form in which they are compared: the search index is made with these functions, and what somebody
// types goes through them too.

const plainLetters = [
  [/[àáâãäå]/g, "a"],
  [/ç/g, "c"],
  [/[èéêë]/g, "e"],
  [/[ìíîï]/g, "i"],
  [/[òóôõöø]/g, "o"],
  [/[ùúûü]/g, "u"],
  [/ñ/g, "n"],
  [/ß/g, "ss"],
] as const;

const withoutAccents = (text: string) =>
  plainLetters.reduce((folded, [accented, plain]) => folded.replace(accented, plain), text);

/** For titles and keywords: most punctuation stays, so "¿cómo" is another word than "cómo". */
export const rm = (text: string): string => withoutAccents(text.toLowerCase()).replace(/[,()/']/g, " ");

/** For sentences: only the words, each with one blank before it. */
export function strip(text: string): string {
  const letters = withoutAccents(
    text
      .toLowerCase()
      .replace(/[0-9]|<\/?(?:strong|em)>/g, "")
      .replaceAll("/", ""),
  );
  return ` ${letters.replace(/[!"#$%&'()*,\-./:;=?^_`{}~¡¿’“”…]/g, " ")}`.replace(/ +/g, " ");
}
