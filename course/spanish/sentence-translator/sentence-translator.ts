import { ClauseTranslator, type VerbsLike } from "./clauses.ts";
import { type LookUp, type MaybeSpanish, NounPhraseTranslator } from "./noun-phrases.ts";
import { patternGroups, type Translator } from "./patterns.ts";

/**
 * Translates a simple English sentence: "where can I buy bread". Null if the translation isn't sure. Several translations
 * are separated by " / ". The text must be normalized, with the "s" of "my friend's" as a word of its own.
 */
export function translateSentence(
  english: string,
  lookUp: LookUp,
  isName: (word: string) => boolean,
  verbsLike: VerbsLike,
): MaybeSpanish {
  const nounPhrases = new NounPhraseTranslator(english, lookUp, isName);
  const translator: Translator = {
    nounPhrases,
    clauses: new ClauseTranslator(nounPhrases, verbsLike),
    translate: (text) => matchPatterns(text, translator),
  };
  const translation = translator.translate(
    english
      .replace(/^please (.+)$/, "$1 please")
      .replace(/\bwith no\b/, "without")
      .replace(/(?<=\b(?:buy|has|have|need|want|with) )one (?=\w+$)/, "a ")
      .replace(/ oclock\b/, "")
      .replace(/^where(?= .+ go(?:ing|ne)?$)/, "where to")
      .replace(/\bhave (i|you|we|they) got\b/, "do $1 have")
      .replace(/\b(ha(?:ve|s)) got\b/, "$1"),
  );
  return translation ?? (nounPhrases.eachMeaning(english).join(" / ") || null);
}

function matchPatterns(text: string, translator: Translator): MaybeSpanish {
  for (const patterns of patternGroups) {
    const readings = patterns.flatMap(([pattern, say]) => {
      const parts = pattern.exec(text);
      return (parts && say(translator, ...parts.slice(1).map((part) => part ?? ""))) ?? [];
    });
    if (readings.length) return new Set(readings).size === 1 ? readings[0]! : null;
  }
  return null;
}
