import { language } from "../../course/config.ts";

/** Every letter that counts as accented. A capital and its small letter are two. */
const accentedLetters = [..."ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜßàáâãäçèéêëìíîïñòóôõöùúûü"];

const numberOfKeys = 6;

export function accentsIn(text: string): string[] {
  return accentedLetters.filter((letter) => text.includes(letter));
}

/** The accent keys for one answer: its own letters first, then those of the language. */
export function accentKeysFor(answer: string): string[] {
  const own = accentsIn(answer).map((letter) => letter.toLowerCase());
  return [...new Set([...own, ...language.accentKeys.exercises])].slice(0, numberOfKeys).sort();
}

/** The accent keys that serve all answers of an exercise; null when those need more letters than there are keys. */
export function sharedAccentKeys(texts: readonly string[]): string[] | null {
  const all = texts.join("");
  return accentsIn(all).length > numberOfKeys ? null : accentKeysFor(all);
}
