import { Clauses } from "./clauses.ts";
import { type LookUp, type MaybeSpanish, NounPhrases } from "./noun-phrases.ts";
import { patternGroups, type Translator } from "./patterns.ts";

/**
 * Puts simple English into Spanish where no list has it as a whole: "my brother is tired", "where can I buy bread". Null
 * where that isn't sure, because whoever asks can't tell whether it is right. Texts come without capitals and signs, and in
 * one spelling; the "'s" of an owner is a word of its own.
 */
export function translateSentence(
  english: string,
  known: LookUp,
  isName: (word: string) => boolean,
): MaybeSpanish {
  const things = new NounPhrases(english, known, isName);
  const maker: Translator = {
    nounPhrases: things,
    clauses: new Clauses(things),
    translate: (text) => matchPatterns(text, maker),
  };
  return maker.translate(
    english
      .replace(/^please (.+)$/, "$1 please")
      .replace(/\bwith no\b/, "without")
      .replace(/ oclock\b/, "")
      .replace(/\bhave (i|you|we|they) got\b/, "do $1 have")
      .replace(/\b(ha(?:ve|s)) got\b/, "$1"),
  );
}

function matchPatterns(text: string, maker: Translator): MaybeSpanish {
  for (const patterns of patternGroups) {
    const readings = patterns.flatMap(([pattern, say]) => {
      const parts = pattern.exec(text);
      return (parts && say(maker, ...parts.slice(1).map((part) => part ?? ""))) ?? [];
    });
    if (readings.length) return new Set(readings).size === 1 ? readings[0]! : null;
  }
  return null;
}
