import { lettersApart } from "./letters-apart.ts";

const consonantsOf = (word: string) => [...new Set(word.replace(/[aeiouyh ]/g, ""))].sort().join("");
const lettersOf = (word: string) => [...word].sort().join("");

/**
 * What was meant by a misspelled word or phrase; null where nothing comes near. The first letter is seldom the wrong
 * one, and who misspells a word rather leaves letters out than adds several. Short words and far ones keep their
 * consonants: "sore" is not "some", "boat" no "bat", and "linking" not "living"; all letters of the shortest are
 * there: "teh". Of several that are as near the first is meant.
 */
export function nearest(typed: string, candidates: Iterable<string>): string | null {
  const isShort = typed.length < 7;
  const isShortest = typed.length < 4;
  const most = typed.length < 3 ? 0 : isShort ? 1 : typed.length < 9 ? 2 : 3;
  const letters = lettersOf(typed);
  let least = Infinity;
  let found: string | null = null;
  for (const candidate of candidates) {
    const longer = candidate.length - typed.length;
    if (longer < (isShort ? 0 : -1)) continue;
    const hasSameStart = candidate[0] === typed[0];
    if (most < 2 && !hasSameStart) continue;
    const hasSameLetters = longer === 0 && hasSameStart && lettersOf(candidate) === letters;
    const apart = hasSameLetters ? 1 : lettersApart(typed, candidate, Math.min(most, least));
    const hasSameConsonants = consonantsOf(typed) === consonantsOf(candidate);
    // "Suprise" lacks a letter of "surprise" rather than having one that "sunrise" has not.
    const cost = apart + (hasSameStart ? 0 : 1) + (hasSameConsonants ? 0 : 0.5);
    if (cost > most || cost >= least) continue;
    if ((isShort || cost >= 2) && !hasSameConsonants) continue;
    if (isShortest && !hasSameLetters) continue;
    least = cost;
    found = candidate;
  }
  return found;
}
