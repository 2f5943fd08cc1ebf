import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";

export const french = translatedLanguage({
  map,
  verbLessons,
  searches,
  search: {
    lengths: { block: 100, convo: 78, vocab: 109, verb: 155 },
  },
  // "Les pommes", "l'eau": a few nouns in -al, -eau and -eu have an "x".
  pluralOf(noun) {
    const [, article, word] = /^(le |la |l')([\p{L}-]+)$/iu.exec(noun) ?? [];
    if (!article || !word) return null;
    const many = /[sxz]$/.test(word)
      ? word
      : /(?:eau|eu)$/.test(word)
        ? `${word}x`
        : `${word.replace(/al$/, "au")}${/al$/.test(word) ? "x" : "s"}`;
    return `Les ${many.toLowerCase()}`;
  },
});
