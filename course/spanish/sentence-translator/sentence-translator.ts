import { ClauseTranslator } from "./clauses.ts";
import { type LookUp, type MaybeSpanish, NounPhraseTranslator } from "./noun-phrases.ts";
import { patternGroups, type Translator } from "./patterns.ts";

/**
 * Translates simple English sentences that no word list has: "where can I buy bread". Null if the translation isn't
 * sure, because users can't check it. The text must be normalized, with the "s" of "my friend's" as a word of its own.
 */
export function translateSentence(
  english: string,
  known: LookUp,
  isName: (word: string) => boolean,
): MaybeSpanish {
  const things = new NounPhraseTranslator(english, known, isName);
  const maker: Translator = {
    nounPhrases: things,
    clauses: new ClauseTranslator(things),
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
