import pluralize from "pluralize";
import { isEnglishWord } from "./spell-checker.ts";

/** Plurals for which the `pluralize` library returns a wrong or unusual form. */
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

/** Nouns that have no plural, or whose plural means something else: "works". */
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

const mayEqualSingular = /s$|fish$|^(?:deer|salmon|sheep|shrimp|tuna)$/;

/**
 * Changes "Police station" to "Police stations", and "Lemon, lime" to "Lemons, limes". Returns null for
 * phrases without a plural.
 */
export function englishPlural(text: string): string | null {
  const mark = text.includes(" / ") ? " / " : ", ";
  const plurals = text.split(mark).flatMap((part) => pluralOfPhrase(part) ?? []);
  return plurals.join(mark) || null;
}

function pluralOfPhrase(text: string): string | null {
  const [, noun = "", after = ""] =
    /^(.+?)((?:-in-law|(?<=day) off| of .+| for .+| with .+| \(.+)?)$/.exec(text) ?? [];
  const [, before = "", word = ""] = /^(.*?)([^\s-]+)$/.exec(noun) ?? [];
  if (/ and /.test(noun) || uncountablePhrases.test(noun)) return null;
  const plural = pluralOfWord(word);
  return plural && before + plural + after;
}

function pluralOfWord(word: string): string | null {
  const small = word.toLowerCase();
  if (!/\p{L}$/u.test(word) || uncountable.has(small)) return null;
  // Abbreviations only add an "s": "ATMs".
  if (/^[A-Z]{2,}$/.test(word)) return `${word}s`;
  const plural = irregular[small] ?? pluralize(small);
  if (plural === small && !mayEqualSingular.test(small)) return null;
  // Returns null for plurals that nobody uses. The library turns "honesty" into "honesties", but the spell checker
  // doesn't know that word.
  if (!isEnglishWord(plural) && isEnglishWord(small)) return null;
  return word === small ? plural : plural[0]!.toUpperCase() + plural.slice(1);
}
