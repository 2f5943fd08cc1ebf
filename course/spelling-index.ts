import { editDistance } from "./edit-distance.ts";

/** Returns a number with one bit for each letter from "a" to "z" that the text has. */
export function letterMask(word: string): number {
  let letters = 0;
  for (let index = 0; index < word.length; index++) {
    const letter = word.charCodeAt(index) - 97;
    if (letter >= 0 && letter < 26) letters |= 1 << letter;
  }
  return letters;
}

const consonants = letterMask("bcdfgjklmnpqrstvwxz");

export function countBits(letters: number): number {
  let count = 0;
  for (let rest = letters; rest; rest &= rest - 1) count++;
  return count;
}

/** Replaces "ph" by "f", because people write "elefant" for "elephant". */
const withFForPh = (word: string) => word.replaceAll("ph", "f");

const sortedLetters = (word: string) => [...word].sort().join("");

/**
 * Finds the word or phrase that somebody meant, but misspelled. Bit masks of the letters rule out most candidates
 * before the slow comparison.
 */
export class SpellingIndex {
  private readonly words: readonly string[];
  private readonly normalized: readonly string[];
  private readonly letters: Int32Array;

  /**
   * `words` are the right spellings. If several of them are equally close to a misspelled word, the first one is
   * found.
   */
  constructor(words: Iterable<string>) {
    this.words = [...words];
    this.normalized = this.words.map(withFForPh);
    this.letters = Int32Array.from(this.normalized, letterMask);
  }

  sharingLetters(typed: string, ofLetters: string): string[] {
    const these = letterMask(ofLetters);
    const wanted = letterMask(typed) & these;
    return this.words.filter((_, index) => (this.letters[index]! & these) === wanted);
  }

  withinDistance(typed: string, most: number): { word: string; apart: number }[] {
    const letters = letterMask(withFForPh(typed));
    return this.words
      .filter(
        (word, index) =>
          word[0] === typed[0] &&
          Math.abs(word.length - typed.length) <= most &&
          countBits(this.letters[index]! ^ letters) <= 2 * most,
      )
      .map((word) => ({ word, apart: editDistance(typed, word, most) }))
      .filter(({ apart }) => apart <= most)
      .sort((one, other) => one.apart - other.apart);
  }

  nearest(misspelled: string): string | null {
    const typed = withFForPh(misspelled);
    const isShort = typed.length < 7;
    const mostMistakes = typed.length < 3 ? 0 : isShort ? 1 : typed.length < 9 ? 2 : 3;
    const letters = letterMask(typed);
    let lowestCost = Infinity;
    let nearest: string | null = null;
    for (const [index, word] of this.normalized.entries()) {
      // People leave out letters more often than they add some. So the word may be longer by `mostMistakes`, but
      // shorter only by one letter.
      const missing = word.length - typed.length;
      if (missing > mostMistakes || missing < (isShort ? 0 : -1)) continue;
      const hasSameStart = word[0] === typed[0];
      const unsharedLetters = this.letters[index]! ^ letters;
      const hasSameConsonants = (unsharedLetters & consonants) === 0;
      // Short words must have the same consonants: "book" is never taken for "boot". Long words may have a wrong one.
      const mayFit = hasSameConsonants
        ? hasSameStart || mostMistakes > 1
        : !isShort && hasSameStart && countBits(unsharedLetters) < 3;
      if (!mayFit) continue;
      const isSwapped =
        missing === 0 &&
        hasSameStart &&
        unsharedLetters === 0 &&
        sortedLetters(word) === sortedLetters(typed);
      if (typed.length < 4 && !isSwapped) continue;
      // Swapped letters cost less: "appel" is "apple", not "appeal".
      const apart = isSwapped ? 0.9 : editDistance(typed, word, Math.min(mostMistakes, lowestCost));
      // Different consonants cost more: "suprise" is "surprise", not "sunrise".
      const cost = apart + (hasSameStart ? 0 : 1) + (hasSameConsonants ? 0 : 0.5);
      if (cost > mostMistakes || cost >= lowestCost || (cost >= 2 && !hasSameConsonants)) continue;
      lowestCost = cost;
      nearest = this.words[index]!;
    }
    return nearest;
  }
}
