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
  ombelico: "Gli ombelichi",
  orecchio: "Le orecchie",
  osso: "Le ossa",
  sopracciglio: "Le sopracciglia",
  uomo: "Gli uomini",
  uovo: "Le uova",
  zio: "Gli zii",
};
const unchanged =
  /^(?:autoradio|avocado|banjo|cinema|foto|garage|gorilla|karaoke|microonde|moto|mouse|parabrezza|puzzle|radio|re|rosa|shampoo|taco|tornado|viola|yo-yo|zombie|zoo)$|[^aeo]$/i;
/** Of the words with "l'" these are feminine. */
const feminine = /a$|ione$|udine$|^(?:antilope|ape|arte|estate)$/;

/** "Le mele" of "La mela", "Gli amici" of "L'amico", "Rossi / Rosse" of "Rosso / Rossa". */
export function pluralOf(taught: string): string | null {
  const [he = "", she] = taught.split(" / ");
  if (she) return /[oae]$/.test(he) ? `${masculineInPlural(he)} / ${feminineInPlural(she)}` : null;
  const [, article, word = ""] = /^(Il |Lo |La |L')(\p{Ll}[\p{L}-]*)$/u.exec(taught) ?? [];
  if (!word) return null;
  if (irregular[word]) return irregular[word];
  if (article === "La " || (article === "L'" && feminine.test(word))) return `Le ${feminineInPlural(word)}`;
  return `${article === "Il " ? "I" : "Gli"} ${masculineInPlural(word)}`;
}

/** "Simpatici", but "antichi" and "lunghi"; "viaggi", "problemi", "cani" */
const masculineInPlural = (word: string) =>
  unchanged.test(word)
    ? word
    : word
        .replace(/(?<!^ant)ico$/i, "ici")
        .replace(/([cg])o$/, "$1hi")
        .replace(/i?[aeo]$/, "i");

/** "Arance", but "camicie"; "mucche", "mele", "chiavi", "mani" */
const feminineInPlural = (word: string) =>
  unchanged.test(word)
    ? word
    : word
        .replace(/[eo]$/, "i")
        .replace(/([^aeiou][cg])ia$/, "$1e")
        .replace(/([cg])a$/, "$1he")
        .replace(/a$/, "e");
