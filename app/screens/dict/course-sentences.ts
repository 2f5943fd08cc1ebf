import { removeAccents } from "../../../course/accent-removal.ts";
import {
  type DictionarySide,
  dictionaryKeyOf,
  ignoredLeadingWordPatterns,
  indexInTranslationPair,
  normalizeForDictionary,
  otherDictionarySide,
} from "../../../course/dictionary-normalization.ts";
import type { TranslationPair } from "../../../course/lesson-content.ts";

const maxShown = 4;

export class CourseSentences {
  private readonly withoutAccents: Partial<Record<DictionarySide, readonly string[]>> = {};

  constructor(private readonly sentences: readonly TranslationPair[]) {}

  /**
   * Returns sentences that contain `text`. Prefers those whose own translation contains one of the
   * `translations`.
   */
  containing(text: string, side: DictionarySide, translations: readonly string[] = []): TranslationPair[] {
    const typed = normalizeForDictionary[side](text);
    const hasMoreWords = (sentence: TranslationPair) =>
      !this.isWhole(sentence, text, side) && !sentence[0].includes(" / ");
    const found = this.candidates(typed, side).filter(hasMoreWords);
    const exactly = found.filter((sentence) => this.contains(sentence, side, typed));
    const shown = exactly.length
      ? exactly
      : found.filter((sentence) => this.contains(sentence, side, typed, removeAccents));
    const other = otherDictionarySide[side];
    const sought = translations
      .flatMap((translation) => translation.split(", "))
      .map((translation) => dictionaryKeyOf(translation, other));
    const literal = shown.filter((sentence) =>
      sought.some((translation) => this.contains(sentence, other, translation)),
    );
    return (literal.length ? literal : shown)
      .sort(
        (one, other) => one[indexInTranslationPair[side]].length - other[indexInTranslationPair[side]].length,
      )
      .slice(0, maxShown);
  }

  translationsOfWhole(text: string, side: DictionarySide): string[] {
    const found = this.candidates(normalizeForDictionary[side](text), side).find((sentence) =>
      this.isWhole(sentence, text, side),
    );
    return found ? [found[1 - indexInTranslationPair[side]]!] : [];
  }

  private isWhole(sentence: TranslationPair, text: string, side: DictionarySide): boolean {
    const plain = (text: string) =>
      normalizeForDictionary[side](text.replace(ignoredLeadingWordPatterns[side], ""));
    return plain(sentence[indexInTranslationPair[side]]) === plain(text);
  }

  private contains(
    sentence: TranslationPair,
    side: DictionarySide,
    typed: string,
    compared = (text: string) => text,
  ): boolean {
    return ` ${compared(normalizeForDictionary[side](sentence[indexInTranslationPair[side]]))} `.includes(
      ` ${typed} `,
    );
  }

  /**
   * Returns the sentences that contain the longest typed word. Only these are then compared with the whole
   * text, which is slower.
   */
  private candidates(typed: string, side: DictionarySide): TranslationPair[] {
    const longest = removeAccents(typed)
      .split(" ")
      .reduce((one, other) => (other.length > one.length ? other : one));
    this.withoutAccents[side] ??= this.sentences.map((sentence) =>
      removeAccents(sentence[indexInTranslationPair[side]].toLowerCase()),
    );
    const texts = this.withoutAccents[side];
    return longest ? this.sentences.filter((_, index) => texts[index]!.includes(longest)) : [];
  }
}
