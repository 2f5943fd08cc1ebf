import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";

const irregularPlurals: Record<string, string> = {
  œil: "yeux",
  genou: "genoux",
  chou: "choux",
  hibou: "hiboux",
  pneu: "pneus",
  carnaval: "carnavals",
  festival: "festivals",
  tamal: "tamales",
  "après-midi": "après-midi",
  "arc-en-ciel": "arcs-en-ciel",
  "cerf-volant": "cerfs-volants",
  "chauve-souris": "chauves-souris",
  "chou-fleur": "choux-fleurs",
  "coffre-fort": "coffres-forts",
  "station-service": "stations-service",
  "grand-mère": "grands-mères",
  "grand-père": "grands-pères",
  "petite-fille": "petites-filles",
  "petit-fils": "petits-fils",
  "belle-mère": "belles-mères",
  "belle-sœur": "belles-sœurs",
};

export const french = translatedLanguage({
  map,
  verbLessons,
  searches,
  adapted: { Spanish: "French", Bogotá: "Paris", Colombia: "France" },
  search: {
    lengths: { block: 100, convo: 78, vocab: 109, verb: 155 },
  },
  // "Les pommes", "l'eau"
  pluralOf(noun) {
    const [, article, word] = /^(le |la |l')([\p{L}-]+)$/iu.exec(noun) ?? [];
    return article && word ? `Les ${pluralOf(word.toLowerCase())}` : null;
  },
});

function pluralOf(word: string): string {
  if (word in irregularPlurals) return irregularPlurals[word]!;
  if (/[sxz]$/.test(word)) return word;
  if (/al$/.test(word)) return word.replace(/al$/, "aux");
  return word + (/(?:eau|eu)$/.test(word) ? "x" : "s");
}
