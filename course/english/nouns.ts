import pluralize from "pluralize";
import { isEnglish } from "./spell-checker.ts";

/** Plurals that the `pluralize` library gets wrong, or forms in an unusual way. */
const irregular: Record<string, string> = {
  agenda: "agendas",
  aid: "aids",
  chili: "chilies",
  domino: "dominoes",
  dwarf: "dwarfs",
  energy: "energies",
  fiancé: "fiancés",
  mail: "mails",
  mango: "mangoes",
  mosquito: "mosquitoes",
  rhinoceros: "rhinoceroses",
  résumé: "résumés",
  stomach: "stomachs",
  thermos: "thermoses",
  virus: "viruses",
};

/** Nouns that are treated as uncountable, because their plural means something else: "works". */
const uncountable = new Set(
  `advice appearance baggage baseball basketball beef biology boxing bread butter cardboard cheese chess clothes clothing
confidence corn cotton customs cycling diabetes education entertainment equipment fabric fi fishing flour football fun
geography glue gold ham health help history homework honey information jewelry justice leather lightning luck luggage
measles meat milk money music news oil patience peace physics police politics pong porcelain pork progress rabies rain rice
riding salt sand silk silver skiing snow soap spinach sugar swimming tennis traffic trash violence volleyball water weather
wheat wifi wood wool work
arabic chinese christmas english french german italian japanese korean portuguese russian spanish north south east west`.split(
    /\s+/,
  ),
);

const uncountablePhrases = /^(?:customer service|each other|hay fever|jazz|jet lag|pe|spam)$/i;

/** Nouns whose plural may be the same as the singular. */
const mayEqualSingular = /s$|fish$|^(?:deer|salmon|sheep|shrimp|tuna)$/;

/** The plural of a noun phrase: "Police stations", "Lemons, limes". Null if the phrase has no plural. */
export function englishPlural(text: string): string | null {
  const mark = text.includes(" / ") ? " / " : ", ";
  const plurals = text.split(mark).flatMap((part) => pluralOfPhrase(part) ?? []);
  return plurals.join(mark) || null;
}

function pluralOfPhrase(text: string): string | null {
  const [, noun = "", after = ""] =
    /^(.+?)((?:-in-law|(?<=day) off| of .+| for .+| with .+| \(.+)?)$/.exec(text) ?? [];
  const [, before = "", word = ""] = /^(.*?)([^\s-]+)$/.exec(noun) ?? [];
  // Phrases with "and", such as "Track and field", have no plural.
  if (/ and /.test(noun) || uncountablePhrases.test(noun)) return null;
  const plural = pluralOf(word);
  return plural && before + plural + after;
}

function pluralOf(word: string): string | null {
  const small = word.toLowerCase();
  if (!/\p{L}$/u.test(word) || uncountable.has(small)) return null;
  // Abbreviations only add an "s" in the plural: "ATMs".
  if (/^[A-Z]{2,}$/.test(word)) return `${word}s`;
  const plural = irregular[small] ?? pluralize(small);
  if (plural === small && !mayEqualSingular.test(small)) return null;
  // Rejects plurals that the spell checker doesn't know. The library makes a plural of every word, even "honesties".
  if (!isEnglish(plural) && isEnglish(small)) return null;
  return word === small ? plural : plural[0]!.toUpperCase() + plural.slice(1);
}
