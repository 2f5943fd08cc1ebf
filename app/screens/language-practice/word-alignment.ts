import { removeAccents } from "../../../course/accent-removal.ts";
import { countWrongLetters } from "../../exercise/answers/answer-spelling-check.ts";

type WordPair = readonly [expected: string | undefined, typed: string | undefined];

/** Pairs the typed words with the words of the sentence, so that there are as few mistakes as possible. */
export function alignWords(expected: readonly string[], typed: readonly string[]): WordPair[] {
  // best[i][j] is the lowest cost of pairing all words after the first i expected and the first j typed ones.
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

/**
 * Returns the cost of pairing two words. Similar words cost less, so that a misspelled word is paired with
 * the right one.
 */
function difference(expected: string, typed: string): number {
  const [one, other] = [expected, typed].map((word) =>
    removeAccents(word.toLowerCase()).replace(/[^\p{L}\p{N}]/gu, ""),
  );
  return one === other ? 0 : 1 + countWrongLetters(one!, other!) / (2 * Math.max(1, one!.length));
}
