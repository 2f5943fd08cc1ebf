/**
 * Spells whole numbers from zero up as Spanish or English words. Numbers below 100 come from the
 * word lists of the language. A larger one is split by its hundreds, thousands or millions, and
 * the rest is spelled by the same function again, unless it is zero.
 */
interface NumberWords {
  /**
   * Indexed by the number itself. Its length is where `tens` takes over: 30 in Spanish, 20 in
   * English.
   */
  first: string[];
  tens: string[];
  afterTens: string;
}

const spanish: NumberWords = {
  first:
    "cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro veinticinco veintiséis veintisiete veintiocho veintinueve".split(
      " ",
    ),
  tens: "treinta cuarenta cincuenta sesenta setenta ochenta noventa".split(" "),
  afterTens: " y ",
};
const hundreds =
  "ciento doscientos trescientos cuatrocientos quinientos seiscientos setecientos ochocientos novecientos".split(
    " ",
  );
const english: NumberWords = {
  first:
    "zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen".split(
      " ",
    ),
  tens: "twenty thirty forty fifty sixty seventy eighty ninety".split(" "),
  afterTens: "-",
};

export function numberInSpanish(number: number): string {
  if (number < 100) return below100(number, spanish);
  if (number === 100) return "cien";
  if (number < 1000) return withRest(hundreds[Math.floor(number / 100) - 1]!, number % 100, numberInSpanish);
  const [size, one, several] = number < 1e6 ? [1000, "mil", "mil"] : [1e6, "un millón", "millones"];
  const count = Math.floor(number / size);
  // 31,001 has the count 31, so "treinta y uno" becomes "treinta y un mil", and the rest adds
  // "uno".
  const start = count === 1 ? one : `${withoutFinalO(numberInSpanish(count))} ${several}`;
  return withRest(start, number % size, numberInSpanish);
}

export function numberInEnglish(number: number): string {
  if (number < 100) return below100(number, english);
  const [size, name] =
    number < 1000 ? [100, "hundred"] : number < 1e6 ? [1000, "thousand"] : [1e6, "million"];
  return withRest(`${numberInEnglish(Math.floor(number / size))} ${name}`, number % size, numberInEnglish);
}

function below100(number: number, { first, tens, afterTens }: NumberWords): string {
  if (number < first.length) return first[number]!;
  // For 45 this is place 1 in Spanish, "cuarenta", but place 2 in English, "forty", as the lists
  // start at different tens.
  const ten = tens[Math.floor((number - first.length) / 10)]!;
  return number % 10 ? ten + afterTens + first[number % 10]! : ten;
}

/** Shortens "uno" before a noun or "mil": "veintiún mil". */
const withoutFinalO = (words: string) => words.replace(/veintiuno$/, "veintiún").replace(/uno$/, "un");

const withRest = (start: string, rest: number, words: (number: number) => string) =>
  rest ? `${start} ${words(rest)}` : start;
