const accented: Record<string, string> = {
  a: "àáâãäå",
  c: "ç",
  e: "èéêë",
  i: "ìíîï",
  n: "ñ",
  o: "òóôõöø",
  u: "ùúûü",
};

const plainLetters: Record<string, string> = { ß: "ss", œ: "oe", Œ: "OE" };
for (const [plain, letters] of Object.entries(accented)) {
  for (const letter of letters) {
    plainLetters[letter] = plain;
    plainLetters[letter.toUpperCase()] = plain.toUpperCase();
  }
}

export function removeAccents(text: string): string {
  return text.replace(/[ßœŒ\u00c0-\u00ff]/g, (letter) => plainLetters[letter] ?? letter);
}

export const accentInsensitivePattern = (word: string): string =>
  word.replace(/[aceinou]/g, (letter) => `[${letter}${accented[letter]}]`);
