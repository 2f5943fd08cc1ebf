/** Accented letters of all course languages. */
const plainLetters: Record<string, string> = { ß: "ss" };
for (const [plain, accented] of Object.entries({
  a: "àáâãäå",
  c: "ç",
  e: "èéêë",
  i: "ìíîï",
  n: "ñ",
  o: "òóôöõø",
  u: "ùúûü",
})) {
  for (const letter of accented) {
    plainLetters[letter] = plain;
    plainLetters[letter.toUpperCase()] = plain.toUpperCase();
  }
}

/**
 * Turns "Straße" into "Strasse". The range also covers characters without an entry, such as "÷"
 * and "æ"; these stay as they are.
 */
export function removeAccent(text: string): string {
  return text.replace(/[ß\u00c0-\u00ff]/g, (letter) => plainLetters[letter] ?? letter);
}
