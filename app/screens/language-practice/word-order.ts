import { withoutPunctuation } from "../../../course/punctuation.ts";
import { shuffle } from "../../exercise/shuffle.ts";

interface WordOrder {
  readonly words: readonly string[];
  readonly row: readonly number[];
}

/** Removes capitals and punctuation, which would show the first and the last word. */
export function wordsForTiles(sentence: string): string[] {
  return withoutPunctuation(sentence.replaceAll("-", " ")).toLowerCase().split(" ").filter(Boolean);
}

export function newWordOrder(sentence: string, random: () => number): WordOrder {
  return { words: shuffle(wordsForTiles(sentence), random), row: [] };
}

export const isRowFull = ({ words, row }: WordOrder): boolean => row.length === words.length;

export function withTileAdded(order: WordOrder, tile: number): WordOrder {
  return order.row.includes(tile) ? order : { ...order, row: [...order.row, tile] };
}

/** Removes a tapped word from the row. In a full row, a tap on any word means "start again", and removes all. */
export function withTileTakenBack(order: WordOrder, index: number): WordOrder {
  return { ...order, row: isRowFull(order) ? [] : order.row.filter((_, other) => other !== index) };
}

export function withTileMoved(order: WordOrder, from: number, to: number): WordOrder {
  const moved = order.row[from];
  if (moved === undefined || to < 0 || to >= order.row.length) return order;
  const others = order.row.filter((_, index) => index !== from);
  return { ...order, row: [...others.slice(0, to), moved, ...others.slice(to)] };
}

/** Compares words instead of tiles: of two equal words, either may come first. */
export function isInOrder({ words, row }: WordOrder, sentence: string): boolean {
  return row.map((tile) => words[tile]).join(" ") === wordsForTiles(sentence).join(" ");
}
