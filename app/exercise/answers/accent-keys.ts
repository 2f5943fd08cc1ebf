import { courseLanguageBasics } from "../../../course/course-language.ts";

const accentedLetters = [..."ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜßàáâãäçèéêëìíîïñòóôõöùúûü"];

const maxKeys = 6;

export function accentedLettersIn(text: string): string[] {
  return accentedLetters.filter((letter) => text.includes(letter));
}

/**
 * Returns up to six accent keys for an answer, sorted: its own accented letters, and as many of the language's usual
 * ones as there is room for.
 */
export function accentKeysFor(answer: string): string[] {
  const own = accentedLettersIn(answer).map((letter) => letter.toLowerCase());
  return [...new Set([...own, ...courseLanguageBasics.accentKeys.exercises])].slice(0, maxKeys).sort();
}

/** Returns accent keys that are enough for all answers of an exercise. Null if the answers need more than six keys. */
export function sharedAccentKeys(texts: readonly string[]): string[] | null {
  const all = texts.join("");
  return accentedLettersIn(all).length > maxKeys ? null : accentKeysFor(all);
}
