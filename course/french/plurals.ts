import { phraseInPlural } from "../phrase-plural.ts";

const irregular: Record<string, string> = {
  œil: "yeux",
  genou: "genoux",
  chou: "choux",
  hibou: "hiboux",
  pneu: "pneus",
  bleu: "bleus",
  carnaval: "carnavals",
  festival: "festivals",
  tamal: "tamales",
  monsieur: "messieurs",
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
  // Nouns that describe another noun don't change: "les sites web".
  stop: "stop",
  toilette: "toilette",
  vidéo: "vidéo",
  web: "web",
};
/** Nouns that are used as colors don't change: "des robes marron". */
const nounAsColor = /^(?:Marron|Orange|Turquoise)$/;
const preposition = / (?:à|au|aux|de|du|en) | d'/;

/**
 * Changes "La pomme de terre" to "Les pommes de terre", and "Blanc / Blanche" to "Blancs / Blanches". Returns
 * null for words without a plural.
 */
export function pluralOf(taught: string): string | null {
  const [he = "", she] = taught.split(" / ");
  if (she) return /^\p{L}+$/u.test(he) && !nounAsColor.test(he) ? `${inPlural(he)} / ${inPlural(she)}` : null;
  const [, phrase] = /^(?:Le |La |L')(\p{Ll}[\p{L}' -]*)$/u.exec(taught) ?? [];
  return phrase ? `Les ${phraseInPlural(phrase, preposition, inPlural)}` : null;
}

function inPlural(word: string): string {
  const small = word.toLowerCase();
  if (small in irregular)
    return small === word ? irregular[small]! : word + irregular[small]!.slice(word.length);
  if (/[sxz]$/.test(word)) return word;
  if (/al$/.test(word)) return word.replace(/al$/, "aux");
  return word + (/(?:au|eu)$/.test(word) ? "x" : "s");
}
