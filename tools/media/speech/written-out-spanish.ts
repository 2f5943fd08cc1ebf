// Writes out numbers, abbreviations and letters as people in Latin America read them aloud.

import { numberInSpanish } from "../../../course/number-spelling.ts";

/**
 * The order matters. Units are found by the digit before them, so they go before the numbers.
 * Letters go last: otherwise the C in "20 °C" would already be "ce" and no longer match as part of
 * the unit.
 */
export function writeOutSpanish(text: string): string {
  return lettersInWords(numbersInWords(abbreviationsInWords(text)));
}

const abbreviations: [RegExp, string][] = [
  [/\bEE\.? ?UU\.?/g, "Estados Unidos"],
  [/\ba\. ?m\.?(?!\p{L})/giu, "a eme"],
  [/\bp\. ?m\.?(?!\p{L})/giu, "pe eme"],
  [/(\d) ?km\b/g, "$1 kilómetros"],
  [/(\d) ?kg\b/g, "$1 kilos"],
  [/(\d) ?°( ?C\b)?/g, "$1 grados"],
  [/(\d) ?%/g, "$1 por ciento"],
  [/ \+ /g, " más "],
  [/ = /g, " es igual a "],
];

/**
 * Each pattern works on the result of the one before. The digit in front of a unit is put back by
 * `$1`, for `numbersInWords` to read.
 */
function abbreviationsInWords(text: string): string {
  return abbreviations.reduce((spoken, [abbreviation, words]) => spoken.replace(abbreviation, words), text);
}

const currencies: Record<string, { one: string; many: string; cents: string }> = {
  $: { one: "dólar", many: "dólares", cents: "centavos" },
  "€": { one: "euro", many: "euros", cents: "céntimos" },
};
/** Matches 3, 1500, and numbers with separated thousands: 1,500, 1.500 and 1 500. */
const wholeNumber = String.raw`\d{1,3}(?:[., ]\d{3})+(?!\d)|\d+`;

/**
 * Goes from the most specific pattern to the least, since each step uses up its digits. If
 * decimals came before prices, "$5.50" would lose its cents to "punto". Decimals have at most two
 * digits here, because three after a point are thousands, as in 1.500. The last step looks ahead
 * at the next lowercase word without consuming it.
 */
function numbersInWords(text: string): string {
  return text
    .replace(/\b(\d{1,2}):(\d\d)\b/g, (_, hour, minute) => clockTime(Number(hour), Number(minute)))
    .replace(
      new RegExp(`([$€]) ?(${wholeNumber})(?:[.,](\\d\\d))?(?!\\d)`, "g"),
      (_, currency, whole, cents) => price(currency, parseAmount(whole), Number(cents ?? 0)),
    )
    .replace(
      /\b1º? de (?=enero|febrero|marzo|abril|mayo|junio|julio|agosto|sept|octubre|nov|dic)/g,
      "primero de ",
    )
    .replace(/\b(\d+)([.,])(\d{1,2})\b(?![.,]?\d)/g, (_, whole, point, rest) => {
      // A leading zero would be lost in `Number("05")`, so 3.05 is read as 0 and 5, but 3.25 as
      // 25.
      const decimals = rest.startsWith("0") ? [...rest].map(Number) : [Number(rest)];
      const name = point === "." ? "punto" : "coma";
      return [spanishNumber(Number(whole)), name, ...decimals.map((digit) => spanishNumber(digit))].join(" ");
    })
    .replace(
      new RegExp(`(?<![\\p{L}\\d])(${wholeNumber})(?![\\dºª]|\\.[ºª])(?= (\\p{Ll}+)|)`, "gu"),
      (_, whole, noun) => spanishNumber(parseAmount(whole), formBefore(noun)),
    );
}

/** The form of a number: "veintiuno" alone, "veintiún libros", "veintiuna casas". */
type NumberForm = "alone" | "masculine" | "feminine";

function spanishNumber(value: number, form: NumberForm = "alone"): string {
  // From a billion up, the number stays in digits.
  const words = value < 1e9 ? numberInSpanish(value) : String(value);
  if (form === "feminine") return words.replace(/uno$/, "una").replace(/ientos(?! mil)/, "ientas");
  // "veintiuno" goes first because it needs an accent: 21 gives "veintiún", and 31 gives "treinta
  // y un".
  return form === "masculine" ? words.replace(/veintiuno$/, "veintiún").replace(/uno$/, "un") : words;
}

/**
 * Treats every point, comma and space as a thousands separator, so decimals must be split off
 * before: "2.000.000" gives 2000000, but "5.50" would give 550.
 */
function parseAmount(digits: string): number {
  return Number(digits.replace(/[., ]/g, ""));
}

/**
 * Hours are feminine, as in "la una" and "las veintiuna", but minutes keep the form they have
 * alone.
 */
function clockTime(hour: number, minute: number): string {
  const name = spanishNumber(hour, "feminine");
  if (minute === 0) return name;
  return `${name} y ${minute === 15 ? "cuarto" : minute === 30 ? "media" : spanishNumber(minute)}`;
}

/**
 * `currency` must be a key of `currencies`; the pattern in `numbersInWords` lets only those signs
 * through. Zero cents are not spoken.
 */
function price(currency: string, whole: number, cents: number): string {
  const { one, many, cents: centsName } = currencies[currency]!;
  const name = `${spanishNumber(whole, "masculine")} ${whole === 1 ? one : many}`;
  return cents ? `${name} con ${spanishNumber(cents, "masculine")} ${centsName}` : name;
}

/**
 * After a number these are not the thing counted, so "21 o 22" keeps "veintiuno".
 */
const noNouns = new Set("a al con de del en es más menos mil o para por son y".split(" "));
const masculineInA =
  /^(día|mapa|problema|idioma|programa|tema|sistema|clima|poema|planeta|turista|artista|dentista)s?$/;

/**
 * Guesses the gender from the ending, with masculine as the default. "días" ends like a feminine
 * noun, but `masculineInA` corrects it, so 21 becomes "veintiún".
 */
function formBefore(word: string | undefined): NumberForm {
  if (!word || noNouns.has(word)) return "alone";
  const feminine = /(a|as|ción|ciones|dad|dades|noches?|veces|manos?|clases?|calles?)$/.test(word);
  return feminine && !masculineInA.test(word) ? "feminine" : "masculine";
}

/**
 * A Map finds only its own keys, while a plain object would also find "constructor". "y" is left
 * out, so that it stays a word in "pan y agua".
 */
const letterNames = new Map(
  Object.entries({
    b: "be",
    c: "ce",
    ch: "che",
    d: "de",
    f: "efe",
    g: "ge",
    h: "hache",
    j: "jota",
    k: "ka",
    l: "ele",
    ll: "elle",
    m: "eme",
    n: "ene",
    ñ: "eñe",
    p: "pe",
    q: "cu",
    r: "erre",
    rr: "doble erre",
    s: "ese",
    t: "te",
    v: "ve",
    w: "doble ve",
    x: "equis",
    z: "zeta",
    á: "a",
    é: "e",
    í: "i",
    ó: "o",
    ú: "u",
  }),
);
/** Abbreviations that are read letter by letter although they contain a vowel. */
const spelledOut = new Set(["ADN", "USB", "FBI", "DNI"]);

function lettersInWords(text: string): string {
  if (text === "Y") return "ye";
  return text.replace(/\p{L}+/gu, (word) => {
    const name = letterNames.get(word.toLowerCase());
    if (name) return name;
    // Capitals without a vowel, such as "TV", can't be read as a word. Y counts as a vowel here.
    const initials = word.length > 1 && word === word.toUpperCase() && !/[AEIOUÁÉÍÓÚÜY]/.test(word);
    if (!initials && !spelledOut.has(word)) return word;
    // Plain vowels have no entry and stand for themselves: "ADN" becomes "a de ene".
    return [...word.toLowerCase()].map((letter) => letterNames.get(letter) ?? letter).join(" ");
  });
}
