import { type BuildConfig, config } from "../config.ts";

/** Every letter that counts as accented. A capital and its small letter are two. */
const allChars = [..."ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜßàáâãäçèéêëìíîïñòóôõöùúûü"];

/** Letters of a course language that fill the accent keys left over. */
const specialChars: Record<BuildConfig["lessonLanguage"], string> = {
  Spanish: "áéíóúñ",
  French: "éèêëàç",
  Italian: "àéèìòù",
  German: "ßäöüïë",
  Portuguese: "áâãàçéêíóôõú",
};

const numberOfKeys = 6;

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

export function removeAccent(text: string): string {
  return text.replace(/[ß\u00c0-\u00ff]/g, (letter) => plainLetters[letter] ?? letter);
}

export function accentsIn(text: string): string[] {
  return allChars.filter((letter) => text.includes(letter));
}

/** The accent keys for one answer: its own letters first, then those of the language. */
export function findAccent(answer: string, language = config.lessonLanguage): string[] {
  const own = accentsIn(answer).map((letter) => letter.toLowerCase());
  return [...new Set([...own, ...specialChars[language]])].slice(0, numberOfKeys).sort();
}

/** The accent keys that serve all answers of an exercise; null when those need more letters than there are keys. */
export function findAccents(texts: readonly string[], language = config.lessonLanguage): string[] | null {
  const all = texts.join("");
  return accentsIn(all).length > numberOfKeys ? null : findAccent(all, language);
}
