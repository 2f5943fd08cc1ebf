import { lettersApart } from "./letters-apart.ts";

const consonantsOf = (word: string) => [...new Set(word.replace(/[aeiouyh ]/g, ""))].sort().join("");
const lettersOf = (word: string) => [...word].sort().join("");

/**
 * What was meant by a misspelled word or phrase; null where nothing comes near. The first letter is seldom the wrong
 * one, and who misspells a word rather leaves letters out than adds several. Short words and far ones keep their
 * consonants: "sore" is not "some", "boat" no "bat", and "linking" not "living"; the shortest have only changed places:
 * "teh". Of several that are as near the first is meant.
 */
export function nearest(typed: string, candidates: Iterable<string>): string | null {
  const isShort = typed.length < 7;
  const isShortest = typed.length < 4;
  const most = typed.length < 3 ? 0 : isShort ? 1 : typed.length < 9 ? 2 : 3;
  let least = Infinity;
  let found: string | null = null;
  for (const candidate of candidates) {
    const longer = candidate.length - typed.length;
    if (longer < (isShort ? 0 : -1)) continue;
    if (most < 2 && candidate[0] !== typed[0]) continue;
    const apart = lettersApart(typed, candidate, Math.min(most, least));
    const cost = apart + (candidate[0] === typed[0] ? 0 : 1);
    if (cost > most || cost >= least) continue;
    if ((isShort || cost > 1) && consonantsOf(typed) !== consonantsOf(candidate)) continue;
    if (isShortest && lettersOf(typed) !== lettersOf(candidate)) continue;
    least = cost;
    found = candidate;
  }
  return found;
}
