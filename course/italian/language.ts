import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";

export const italian = translatedLanguage({
  map,
  verbLessons,
  searches,
  adapted: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {
    lengths: { block: 94, convo: 78, vocab: 109, verb: 157 },
  },
  // "Le mele", "i libri", "gli amici": what ends in -co or -go has to be learned.
  pluralOf(noun) {
    const [, article = "", word = ""] = /^(il |lo |la |l')(\p{L}+)$/iu.exec(noun) ?? [];
    if (!article || /[cg]o$|[^aeo]$/.test(word)) return null;
    const isFeminine = word.endsWith("a");
    const many = isFeminine
      ? word.replace(/([cg])a$/, "$1ha").replace(/a$/, "e")
      : word.replace(/i?[oe]$/, "i");
    return many;
  },
});
