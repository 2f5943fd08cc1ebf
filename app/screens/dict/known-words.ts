import { dictionaryLanguage } from "../../../course/dictionary-language.ts";
import type { Side } from "../../../course/dictionary-text.ts";
import { SpellingIndex } from "../../../course/nearest.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { Spelling } from "../../../course/records.ts";

const mostSuggested = 3;

/** All words that the dictionary has, to tell which one was misspelled. */
export class KnownWords {
  private readonly sides: Partial<Record<Side, WordsOfSide>> = {};

  constructor(private readonly spelling: Spelling) {}

  private of(side: Side): WordsOfSide {
    this.sides[side] ??= new WordsOfSide(this.spelling[side]);
    return this.sides[side];
  }

  has = (word: string, side: Side): boolean => this.of(side).written.has(removeAccent(word));

  /** The word that was meant by a misspelled one; null where none comes near. */
  meantBy(word: string, side: Side): string | null {
    const { written, all } = this.of(side);
    const typed = removeAccent(word);
    const heard = side === "foreign" ? soundingLike(typed, all) : undefined;
    return written.get(heard ?? all.nearest(typed) ?? "") ?? null;
  }

  /** Words that are asked often and look like the typed one, the likest first. */
  like(word: string, side: Side): { word: string; apart: number }[] {
    const typed = removeAccent(word);
    return this.of(side)
      .asked.within(typed, Math.min(3, Math.floor(typed.length / 3)))
      .slice(0, mostSuggested);
  }
}

class WordsOfSide {
  /** As they are written, by their plain letters. */
  readonly written = new Map<string, string>();
  readonly asked: SpellingIndex;
  readonly all: SpellingIndex;

  constructor([asked, others]: readonly [string, string]) {
    for (const word of `${asked} ${others}`.split(" ")) {
      const plain = removeAccent(word);
      if (!this.written.has(plain)) this.written.set(plain, word);
    }
    this.all = new SpellingIndex(this.written.keys());
    this.asked = new SpellingIndex(asked.split(" ").map(removeAccent));
  }
}

function soundingLike(typed: string, words: SpellingIndex): string | undefined {
  const { soundOf, soundingAlways } = dictionaryLanguage ?? {};
  if (!soundOf || !soundingAlways) return undefined;
  return words.sharing(typed, soundingAlways).find((word) => soundOf(word) === soundOf(typed));
}
