import {
  beginning,
  comparable,
  keyOf,
  otherSide,
  type Side,
  sideOf,
} from "../../../course/dictionary-keys.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { Translated } from "../../../course/records.ts";

const mostShown = 4;

/** Every sentence that the lessons translate. */
export class CourseSentences {
  /** In small letters without accents. */
  private readonly plain: Partial<Record<Side, readonly string[]>> = {};

  constructor(private readonly sentences: readonly Translated[]) {}

  /**
   * Those that say the text among other things, the short ones first. Where some translate it by an answer, free
   * translations stay away: "How old is the umbrella?" may be "¿Y él cuántos años tiene?".
   */
  saying(text: string, side: Side, answers: readonly string[] = []): Translated[] {
    const typed = comparable[side](text);
    const isMore = (row: Translated) => !this.isIt(row, text, side) && !row[0].includes(" / ");
    const found = this.likely(typed, side).filter(isMore);
    const exactly = found.filter((row) => this.says(row, side, typed));
    const shown = exactly.length ? exactly : found.filter((row) => this.says(row, side, typed, removeAccent));
    const other = otherSide[side];
    const sought = answers.flatMap((answer) => answer.split(", ")).map((answer) => keyOf(answer, other));
    const literal = shown.filter((row) => sought.some((answer) => this.says(row, other, answer)));
    return (literal.length ? literal : shown)
      .sort((one, other) => one[sideOf[side]].length - other[sideOf[side]].length)
      .slice(0, mostShown);
  }

  /** What lessons make of the text, where it is one of their sentences. */
  translationsOf(text: string, side: Side): string[] {
    const found = this.likely(comparable[side](text), side).find((row) => this.isIt(row, text, side));
    return found ? [found[1 - sideOf[side]]!] : [];
  }

  private isIt(row: Translated, text: string, side: Side): boolean {
    const plain = (text: string) => comparable[side](text.replace(beginning[side], ""));
    return plain(row[sideOf[side]]) === plain(text);
  }

  private says(row: Translated, side: Side, typed: string, compared = (text: string) => text): boolean {
    return ` ${compared(comparable[side](row[sideOf[side]]))} `.includes(` ${typed} `);
  }

  /** A look at the longest word rules out nearly all. */
  private likely(typed: string, side: Side): Translated[] {
    const longest = removeAccent(typed)
      .split(" ")
      .reduce((one, other) => (other.length > one.length ? other : one));
    this.plain[side] ??= this.sentences.map((row) => removeAccent(row[sideOf[side]].toLowerCase()));
    const texts = this.plain[side];
    return longest ? this.sentences.filter((_, place) => texts[place]!.includes(longest)) : [];
  }
}
