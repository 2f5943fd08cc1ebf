import { phraseInPlural } from "../phrase-plural.ts";

const irregular: Record<string, string> = {
  braccio: "Le braccia",
  ciglio: "Le ciglia",
  collega: "I colleghi",
  dito: "Le dita",
  elettricista: "Gli elettricisti",
  energia: "Le energie",
  ginocchio: "Le ginocchia",
  labbro: "Le labbra",
  lenzuolo: "Le lenzuola",
  moglie: "Le mogli",
  ombelico: "Gli ombelichi",
  orecchio: "Le orecchie",
  osso: "Le ossa",
  sopracciglio: "Le sopracciglia",
  uomo: "Gli uomini",
  uovo: "Le uova",
  zio: "Gli zii",
  // Loanwords keep their own plural: "i tacos".
  empanada: "Le empanadas",
  taco: "I tacos",
  tamale: "I tamales",
  tortilla: "Le tortillas",
};
const isSameInPlural =
  /^(?:autoradio|avocado|banjo|cinema|foto|garage|gorilla|karaoke|microonde|moto|mouse|parabrezza|puzzle|radio|re|rosa|shampoo|tornado|viola|yo-yo|zombie|zoo)$|[^aeo]$/i;
/** The article "l'" doesn't tell the gender, but the end of the noun does. */
const feminineWithElidedArticlePattern = /[aà]$|ione$|udine$|^(?:antilope|ape|arte|autoradio|email|estate)$/;
const preposition = / (?:ad?|con|da|de(?:gli|i|l|ll[aeo])|di|in|per) | d(?:ell)?'/;

/**
 * Changes "L'ufficio postale" to "Gli uffici postali", and "Rosso / Rossa" to "Rossi / Rosse". Returns null
 * for words without a plural.
 */
export function pluralOf(taught: string): string | null {
  const [he = "", she] = taught.split(" / ");
  if (she) return /[oae]$/.test(he) ? `${masculineInPlural(he)} / ${feminineInPlural(she)}` : null;
  const [, article, word = "", after = ""] =
    /^(Il |Lo |La |L')(\p{Ll}[\p{L}-]*)((?: [\p{L}']+)*)$/u.exec(taught) ?? [];
  if (!word) return null;
  const isFeminine = article === "La " || (article === "L'" && feminineWithElidedArticlePattern.test(word));
  const inPlural = isFeminine ? feminineInPlural : masculineInPlural;
  const articleOfMany = isFeminine ? "Le" : article === "Il " ? "I" : "Gli";
  return (
    (irregular[word] ?? `${articleOfMany} ${inPlural(word)}`) + phraseInPlural(after, preposition, inPlural)
  );
}

/**
 * Returns the plural of a masculine word. "-co" and "-go" become "-chi" and "-ghi" ("lunghi"), but "-ico" becomes
 * "-ici" ("medici"), except in "antichi".
 */
const masculineInPlural = (word: string) =>
  isSameInPlural.test(word)
    ? word
    : word
        .replace(/(?<!^ant)ico$/i, "ici")
        .replace(/([cg])o$/, "$1hi")
        .replace(/i?[aeo]$/, "i");

/**
 * Returns the plural of a feminine word. "-ca" and "-ga" become "-che" and "-ghe" ("mucche"). After a consonant, "-cia"
 * and "-gia" lose their "i" ("arance").
 */
const feminineInPlural = (word: string) =>
  isSameInPlural.test(word)
    ? word
    : word
        .replace(/[eo]$/, "i")
        .replace(/([^aeiou][cg])ia$/, "$1e")
        .replace(/([cg])a$/, "$1he")
        .replace(/a$/, "e");
