import {
  ignoredStart,
  lookupKeyOf,
  normalize,
  otherSide,
  type Side,
  sideIndex,
} from "../../../course/dictionary-normalization.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { Translated } from "../../../course/records.ts";

const maxShown = 4;

export class CourseSentences {
  private readonly withoutAccents: Partial<Record<Side, readonly string[]>> = {};

  constructor(private readonly sentences: readonly Translated[]) {}

  /**
   * Prefers sentences whose translation contains one of the `answers`. Free translations confuse: "How old is
   * the umbrella?" may be translated as "¿Y él cuántos años tiene?".
   */
  containing(text: string, side: Side, answers: readonly string[] = []): Translated[] {
    const typed = normalize[side](text);
    const hasMore = (row: Translated) => !this.isWhole(row, text, side) && !row[0].includes(" / ");
    const found = this.candidates(typed, side).filter(hasMore);
    const exactly = found.filter((row) => this.contains(row, side, typed));
    const shown = exactly.length
      ? exactly
      : found.filter((row) => this.contains(row, side, typed, removeAccent));
    const other = otherSide[side];
    const sought = answers
      .flatMap((answer) => answer.split(", "))
      .map((answer) => lookupKeyOf(answer, other));
    const literal = shown.filter((row) => sought.some((answer) => this.contains(row, other, answer)));
    return (literal.length ? literal : shown)
      .sort((one, other) => one[sideIndex[side]].length - other[sideIndex[side]].length)
      .slice(0, maxShown);
  }

  translationsOfWhole(text: string, side: Side): string[] {
    const found = this.candidates(normalize[side](text), side).find((row) => this.isWhole(row, text, side));
    return found ? [found[1 - sideIndex[side]]!] : [];
  }

  private isWhole(row: Translated, text: string, side: Side): boolean {
    const plain = (text: string) => normalize[side](text.replace(ignoredStart[side], ""));
    return plain(row[sideIndex[side]]) === plain(text);
  }

  private contains(row: Translated, side: Side, typed: string, compared = (text: string) => text): boolean {
    return ` ${compared(normalize[side](row[sideIndex[side]]))} `.includes(` ${typed} `);
  }

  /**
   * Finds sentences that contain the longest typed word: a fast first filter, which rules out nearly all
   * others.
   */
  private candidates(typed: string, side: Side): Translated[] {
    const longest = removeAccent(typed)
      .split(" ")
      .reduce((one, other) => (other.length > one.length ? other : one));
    this.withoutAccents[side] ??= this.sentences.map((row) =>
      removeAccent(row[sideIndex[side]].toLowerCase()),
    );
    const texts = this.withoutAccents[side];
    return longest ? this.sentences.filter((_, place) => texts[place]!.includes(longest)) : [];
  }
}
