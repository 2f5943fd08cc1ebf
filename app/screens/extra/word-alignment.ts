import { removeAccent } from "../../../course/plain-letters.ts";
import { wrongLetters } from "../../exercise/spelling.ts";

/** A word of the sentence with what was typed for it. One of them may be missing. */
type WordPair = readonly [expected: string | undefined, typed: string | undefined];

/** Lays the typed words beside those of the sentence so that as few as possible are wrong, left out or added. */
export function alignWords(expected: readonly string[], typed: readonly string[]): WordPair[] {
  // best[i][j]: the least cost of what follows the first i expected and the first j typed words.
  const best: number[][] = expected.map(() => []);
  best.push(typed.map((_, j) => typed.length - j).concat(0));
  for (let i = expected.length - 1; i >= 0; i--) {
    best[i]![typed.length] = expected.length - i;
    for (let j = typed.length - 1; j >= 0; j--) {
      const together = difference(expected[i]!, typed[j]!) + best[i + 1]![j + 1]!;
      best[i]![j] = Math.min(together, 1 + best[i + 1]![j]!, 1 + best[i]![j + 1]!);
    }
  }
  const pairs: WordPair[] = [];
  for (let i = 0, j = 0; i < expected.length || j < typed.length; ) {
    const cost = best[i]![j]!;
    if (i < expected.length && j < typed.length) {
      const together = difference(expected[i]!, typed[j]!) + best[i + 1]![j + 1]!;
      if (together === cost) {
        pairs.push([expected[i++], typed[j++]]);
        continue;
      }
    }
    if (i < expected.length && 1 + best[i + 1]![j]! === cost) pairs.push([expected[i++], undefined]);
    else pairs.push([undefined, typed[j++]]);
  }
  return pairs;
}

/** A wrong word costs a little more the less it looks like the right one: so a misspelled word finds its own. */
function difference(expected: string, typed: string): number {
  const [one, other] = [expected, typed].map((word) =>
    removeAccent(word.toLowerCase()).replace(/[^\p{L}\p{N}]/gu, ""),
  );
  return one === other ? 0 : 1 + wrongLetters(one!, other!) / (2 * Math.max(1, one!.length));
}
