import { editDistance } from "./edit-distance.ts";

/** A bit for each letter from a to z. */
function lettersOf(word: string): number {
  let letters = 0;
  for (let place = 0; place < word.length; place++) {
    const letter = word.charCodeAt(place) - 97;
    if (letter >= 0 && letter < 26) letters |= 1 << letter;
  }
  return letters;
}

const consonants = lettersOf("bcdfgjklmnpqrstvwxz");

function countOf(letters: number): number {
  let count = 0;
  for (let rest = letters; rest; rest &= rest - 1) count++;
  return count;
}

/** "Elefant" is an elephant. */
const withFForPh = (word: string) => word.replaceAll("ph", "f");

const sorted = (word: string) => [...word].sort().join("");

/**
 * Words or phrases in plain letters, among which a misspelled one finds its like. Which letters they consist of rules
 * nearly all of them out, so that only a few are compared letter by letter.
 */
export class SpellingIndex {
  private readonly words: readonly string[];
  /** As they are compared. */
  private readonly normalized: readonly string[];
  private readonly letters: Int32Array;

  /** Of several that are as near the first is meant. */
  constructor(words: Iterable<string>) {
    this.words = [...words];
    this.normalized = this.words.map(withFForPh);
    this.letters = Int32Array.from(this.normalized, lettersOf);
  }

  /** Those that have the same ones of these letters. */
  sharingLetters(typed: string, ofLetters: string): string[] {
    const these = lettersOf(ofLetters);
    const wanted = lettersOf(typed) & these;
    return this.words.filter((_, place) => (this.letters[place]! & these) === wanted);
  }

  /** Those that begin with the same letter and are at most so many letters apart, the nearest first. */
  withinDistance(typed: string, most: number): { word: string; apart: number }[] {
    const letters = lettersOf(withFForPh(typed));
    return this.words
      .filter(
        (word, place) =>
          word[0] === typed[0] &&
          Math.abs(word.length - typed.length) <= most &&
          countOf(this.letters[place]! ^ letters) <= 2 * most,
      )
      .map((word) => ({ word, apart: editDistance(typed, word, most) }))
      .filter(({ apart }) => apart <= most)
      .sort((one, other) => one.apart - other.apart);
  }

  /**
   * What was meant by a misspelled word or phrase; null where nothing comes near. The first letter is seldom the wrong
   * one, and whoever misspells a word rather leaves letters out than adds several. Short words and far ones keep their
   * consonants: "sore" is not "some", "boat" no "bat", and "linking" not "living"; all letters of the shortest are
   * there: "teh".
   */
  nearest(word: string): string | null {
    const typed = withFForPh(word);
    const isShort = typed.length < 7;
    const most = typed.length < 3 ? 0 : isShort ? 1 : typed.length < 9 ? 2 : 3;
    const letters = lettersOf(typed);
    let least = Infinity;
    let found: string | null = null;
    for (const [place, word] of this.normalized.entries()) {
      const longer = word.length - typed.length;
      if (longer > most || longer < (isShort ? 0 : -1)) continue;
      const hasSameStart = word[0] === typed[0];
      const others = this.letters[place]! ^ letters;
      const hasSameConsonants = (others & consonants) === 0;
      // One letter of a long word may be another consonant.
      const mayFit = hasSameConsonants
        ? hasSameStart || most > 1
        : !isShort && hasSameStart && countOf(others) < 3;
      if (!mayFit) continue;
      const isSwapped = longer === 0 && hasSameStart && others === 0 && sorted(word) === sorted(typed);
      if (typed.length < 4 && !isSwapped) continue;
      // "Appel" is rather "apple" than "appeal".
      const apart = isSwapped ? 0.9 : editDistance(typed, word, Math.min(most, least));
      // "Suprise" lacks a letter of "surprise" rather than having one that "sunrise" has not.
      const cost = apart + (hasSameStart ? 0 : 1) + (hasSameConsonants ? 0 : 0.5);
      if (cost > most || cost >= least || (cost >= 2 && !hasSameConsonants)) continue;
      least = cost;
      found = this.words[place]!;
    }
    return found;
  }
}
