import { withoutPunctuation } from "../../../course/punctuation.ts";
import { shuffle } from "../../exercise/shuffle.ts";

/** The words of a sentence as tiles, and the row in which the learner puts them. */
interface WordOrder {
  readonly words: readonly string[];
  /** Indexes of the tiles, from left to right. */
  readonly row: readonly number[];
}

/**
 * The words of a sentence in lower case and without punctuation. Capitals and full stops would show which
 * word comes first or last.
 */
export function wordsOf(sentence: string): string[] {
  return withoutPunctuation(sentence.replaceAll("-", " ")).toLowerCase().split(" ").filter(Boolean);
}

export function wordOrder(sentence: string, random: () => number): WordOrder {
  return { words: shuffle(wordsOf(sentence), random), row: [] };
}

export const isFull = ({ words, row }: WordOrder): boolean => row.length === words.length;

export function withTileAdded(order: WordOrder, tile: number): WordOrder {
  return order.row.includes(tile) ? order : { ...order, row: [...order.row, tile] };
}

/** Removes a word from the row. If the row was full, removes all words. */
export function withTileTakenBack(order: WordOrder, place: number): WordOrder {
  return { ...order, row: isFull(order) ? [] : order.row.filter((_, index) => index !== place) };
}

export function withTileMoved(order: WordOrder, from: number, to: number): WordOrder {
  const moved = order.row[from];
  if (moved === undefined || to < 0 || to >= order.row.length) return order;
  const others = order.row.filter((_, index) => index !== from);
  return { ...order, row: [...others.slice(0, to), moved, ...others.slice(to)] };
}

/**
 * Whether the words in the row form the sentence. Compares words instead of tiles, because equal words are
 * interchangeable.
 */
export function isInOrder({ words, row }: WordOrder, sentence: string): boolean {
  return row.map((tile) => words[tile]).join(" ") === wordsOf(sentence).join(" ");
}
