// Returns plurals of German nouns. Compounds have the plural of their last part: "Zahnbürste" that of "Bürste".

import { adjectivesWithEndings, inflectedFormsOf } from "./adjectives.ts";

/**
 * These take an umlaut and "e": "baum" becomes "bäume". Entries in this and the following lists
 * are compared with the end of a noun in small letters, so they must be in small letters too.
 */
const umlautAndEnding =
  "arzt ball bart bauch baum darm fall fluss flug fuchs fuß gang gast hahn hals hang hof hut kamm knopf koch kopf krug lauf markt pass plan platz rat rock sack saft satz schlag schlauch schrank schwamm sohn stock strand stuhl sturm tanz ton topf traum trag verkauf vorhang wolf zahn zaun zug axt bank brust hand haut kuh maus nacht wand wurst raum anwalt busch";
const umlautOnly =
  "apfel boden bruder garten hafen hammer kasten magen mantel mutter nagel ofen tochter vater vogel laden";
const umlautAndEr =
  "blatt buch dach dorf glas gras haus horn huhn land loch mann rad schloss tal tuch wald wort band gott gehalt holz mund";
const pluralInEr = "bild brett ei feld geist gesicht gespenst kind kleid licht lied schild nest geld";
/**
 * "erei" is an ending, not a word. Being longer than "ei" in pluralInEr, it is found first and
 * gives "Bäckereien".
 */
const pluralInEn =
  "antwort architekt automat bett bär fotograf frau held hemd herz insekt kamerad leopard nerv ohr pilot prinz elf erei papagei zeh";
/**
 * By its ending alone, "Nachbar" would become "Nachbare".
 */
const pluralInN = "see muskel nachbar bauer";
/**
 * Nouns in "o" or "i" such as "Taxi" need no entry, since pluralByEnding gives them their "s".
 */
const pluralInS =
  "akkordeon balkon chef clown cousin date detail donut mail gate genie grill hotdog hotel interview job joghurt kaffee karussell keyboard kotelett park parfüm pick-up podcast pool portemonnaie pudding puzzle restaurant sandwich schal shirt skateboard smoothie snack tamale tank tee ticket website zombie";
/**
 * Some plurals here look regular but guard against another rule: "quadrat" ends in "rat", which
 * takes an umlaut, and "moment" would get "en" for its "ent".
 */
const others = `akzent akzente
ananas ananas
bus busse
datum daten
firma firmen
gebäude gebäude
kaktus kakteen
knie knie
konto konten
hai haie
kamel kamele
käse käse
kürbis kürbisse
magnet magnete
moment momente
monat monate
museum museen
quadrat quadrate
quiz quiz
salat salate
stadion stadien
tresor tresore
zentrum zentren
zirkus zirkusse`;

/** Nouns that have no plural, or that lessons teach in the plural: "die Kinder". */
const withoutPlural = new Set(
  `anatomie angst appetit bauklötze baumwolle benzin berufe blumenkohl blut brokkoli brüche butter bürobedarf eltern
energie ersparnisse fabelwesen fernsehen feste finanzen freiheit frieden geduld gefühle gemüse gepäck gerechtigkeit
geschäfte gesundheit getränke gewalt gewürze gold handschuhe haustiere himmel hunger humor ingwer jeans kinder kleidung
knoblauch kopfhörer leder leute liebe lärm maracas medizin mehl milch monate motivation musik musikinstrumente mühe müll
natur norden notfälle obst ohrringe osten pfeffer polizei popcorn porzellan post reis sahne salz sand schuhe
selbstvertrauen sellerie senf shorts silber spielzeuge stiefel stille süden wachs wahrheit wechselgeld werkzeuge westen wetter
wlan wochentage wolle zimt zucker zwillinge aussehen bowling karaoke plastik alkohol honig pappe tod glück accessoires eis
kohl papier schnee speck stock toilettenpapier ton verkehrsmittel`.split(/\s+/),
);

/**
 * Changes the last a, o, u or au and skips any e or i after it: "apfel" becomes "äpfel". "au" is
 * tried before the single letters, as otherwise "baum" would become "baüm".
 */
const withUmlaut = (word: string) =>
  word.replace(/(au|[aou])([^aou]*)$/, (_, vowel: string, after: string) => umlauts[vowel]! + after);
/**
 * Has to stand above irregularPlurals, which calls withUmlaut while the module loads.
 */
const umlauts: Record<string, string> = { a: "ä", o: "ö", u: "ü", au: "äu" };

/**
 * Words must be parted by exactly one space. An empty word would match the end of any noun that no
 * other entry fits.
 */
const wordsWithPlurals = (words: string, plural: (word: string) => string) =>
  words.split(" ").map((word): [string, string] => [word, plural(word)]);

/**
 * Nouns with an irregular plural, each with that plural. The longest come first, so that a compound in the list is
 * found before its last part.
 */
const irregularPlurals = [
  ...wordsWithPlurals(umlautAndEnding, (word) => `${withUmlaut(word)}e`),
  ...wordsWithPlurals(umlautOnly, withUmlaut),
  ...wordsWithPlurals(umlautAndEr, (word) => `${withUmlaut(word)}er`),
  ...wordsWithPlurals(pluralInEr, (word) => `${word}er`),
  ...wordsWithPlurals(pluralInEn, (word) => `${word}en`),
  ...wordsWithPlurals(pluralInN, (word) => `${word}n`),
  ...wordsWithPlurals(pluralInS, (word) => `${word}s`),
  ...others.split("\n").map((line) => line.split(" ") as [string, string]),
].sort(([one], [other]) => other.length - one.length);

/**
 * Returns the plural of a noun ("Die Äpfel"), or all forms of an adjective ("Rote / roter"). Null if the word
 * has neither.
 */
export function pluralOf(taught: string, english = ""): string | null {
  if (adjectivesWithEndings.has(taught)) return inflectedFormsOf(taught);
  // The plural is "Banken" for money, "Bänke" for benches.
  if (taught === "Die Bank" && english === "Bank") return "Die Banken";
  const nouns = taught.split(", ").map(pluralOfNoun);
  // One noun without a plural makes the whole result null, so a half-translated list is never
  // returned.
  return nouns.includes(null) ? null : nouns.join(", ");
}

function pluralOfNoun(noun: string): string | null {
  // Accepts an article and one capitalized word. Anything else leaves `word` empty, which ends in
  // null below. `d` keeps the case of the article, as in "die Limetten" after a comma.
  const [, d, gender = "", word = ""] = /^([Dd])(er|ie|as) (\p{Lu}[\p{L}-]+)$/u.exec(noun) ?? [];
  const small = word.toLowerCase();
  // This compares the whole word, not its end, so compounds need their own entry:
  // "toilettenpapier" is listed beside "papier".
  if (!word || withoutPlural.has(small)) return null;
  const end = irregularPlurals.find(([single]) => small.endsWith(single));
  if (!end) {
    const many = pluralByEnding(word, gender);
    return many && `${d}ie ${many}`;
  }
  const before = word.slice(0, -end[0].length);
  // The plural gets a capital if it starts the word or follows a hyphen: "Äpfel", "E-Mails". In
  // "Krankenhaus", `before` is "Kranken", so "häuser" stays small.
  return `${d}ie ${before}${/^$|-$/.test(before) ? end[1][0]!.toUpperCase() + end[1].slice(1) : end[1]}`;
}

/**
 * Guesses the plural from gender and ending for nouns that no list covers. The first rule that
 * fits wins, so "nis" must come before the general endings: "Ergebnis" gives "Ergebnisse".
 */
function pluralByEnding(word: string, gender: string): string | null {
  if (/nis$/.test(word)) return `${word}se`;
  if (gender === "ie") {
    // Nouns with "die" and one of these endings are plural already: "Die Farben".
    if (/e[lr]?n$/.test(word)) return null;
    if (/in$/.test(word)) return `${word}nen`;
    if (/[aoy]$/.test(word)) return `${word}s`;
    return word + (/(?:e|el|er)$/.test(word) ? "n" : "en");
  }
  // "Zimmer" stays as it is, but the "i" before "er" keeps "Klavier" out, so that it gets its "e"
  // below.
  if (/[^aei]e[rln]$|lein$/.test(word)) return word;
  if (/e$/.test(word)) return `${word}n`;
  if (/[aiouy]$/.test(word)) return `${word}s`;
  // Asks for "der", so "Polizist" gets "en" while "Das Instrument" gets "e".
  const isLiving = gender === "er" && /(?:ist|ant|ent|dat|et|llit|or)$/.test(word);
  return word + (isLiving ? "en" : "e");
}
