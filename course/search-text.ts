// Texts in the form in which they are compared: the search index is made with these functions, and what somebody
// types goes through them too.

const plainLetters: Record<string, string> = { ß: "ss" };
for (const [plain, accented] of Object.entries({
  a: "àáâãäå",
  c: "ç",
  e: "èéêë",
  i: "ìíîï",
  o: "òóôõöø",
  u: "ùúûü",
  n: "ñ",
}))
  for (const letter of accented) plainLetters[letter] = plain;

const withoutAccents = (text: string) => text.replace(/[ß-ü]/g, (letter) => plainLetters[letter] ?? letter);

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
