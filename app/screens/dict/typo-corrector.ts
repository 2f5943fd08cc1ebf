import { removeAccents } from "../../../course/accent-removal.ts";
import type { DictionarySide } from "../../../course/dictionary-normalization.ts";
import { grammarRulesForDictionary } from "../../../course/grammar-rules-for-dictionary.ts";
import type { SpellingWords } from "../../../course/lesson-content.ts";
import { SpellingIndex } from "../../../course/spelling-index.ts";

const maxSuggestions = 3;

export class TypoCorrector {
  /** Maps words without accents to their right spelling: "nino" to "niño". */
  private readonly accentedWords = new Map<string, string>();
  private readonly names: ReadonlySet<string>;
  private readonly frequent: SpellingIndex;
  private readonly all: SpellingIndex;

  constructor(
    private readonly side: DictionarySide,
    [frequent, others, names]: SpellingWords,
  ) {
    this.names = new Set(names.split(" "));
    for (const word of `${frequent} ${others}`.split(" ")) {
      const plain = removeAccents(word);
      if (!this.accentedWords.has(plain)) this.accentedWords.set(plain, word);
    }
    this.all = new SpellingIndex(this.accentedWords.keys());
    this.frequent = new SpellingIndex(frequent.split(" ").map(removeAccents));
  }

  has = (word: string): boolean => this.accentedWords.has(removeAccents(word));

  isName = (word: string): boolean => this.names.has(word);

  /** Returns phrases that the word may be if a space is missing: "a veces" for "aveces". */
  withMissingSpace = (word: string): string[] =>
    [...word].flatMap((_, at) => {
      const parts = [word.slice(0, at), word.slice(at)];
      return parts.every(this.has) ? [parts.join(" ")] : [];
    });

  correct(word: string): string | null {
    const typed = removeAccents(word);
    const heard = this.side === "foreign" ? sameSounding(typed, this.all) : undefined;
    return this.accentedWords.get(heard ?? this.all.nearest(typed) ?? "") ?? null;
  }

  similarTo(word: string): string[] {
    const typed = removeAccents(word);
    const near = this.frequent.withinDistance(typed, Math.min(3, Math.floor(typed.length / 3)));
    return near.slice(0, maxSuggestions).map(({ word }) => word);
  }
}

function sameSounding(typed: string, words: SpellingIndex): string | undefined {
  if (!grammarRulesForDictionary) return undefined;
  const { soundAlikeKeyOf, lettersKeptInSoundAlikeKey } = grammarRulesForDictionary;
  return words
    .sharingLetters(typed, lettersKeptInSoundAlikeKey)
    .find((word) => soundAlikeKeyOf(word) === soundAlikeKeyOf(typed));
}
