// Spells numbers as Spanish words: the number lessons are made of them, and digits in texts are spoken by them.

const upTo29 =
  "cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro veinticinco veintiséis veintisiete veintiocho veintinueve".split(
    " ",
  );
const tens = "treinta cuarenta cincuenta sesenta setenta ochenta noventa".split(" ");
const hundreds =
  "ciento doscientos trescientos cuatrocientos quinientos seiscientos setecientos ochocientos novecientos".split(
    " ",
  );

/** Before a noun or "mil", "uno" loses its o: veintiún mil, treinta y un millones. */
const shortened = (words: string) => words.replace(/veintiuno$/, "veintiún").replace(/uno$/, "un");

/** The Spanish words of a whole number from 0 to 999,999,999. */
export function spelled(number: number): string {
  if (number < 30) return upTo29[number]!;
  if (number < 100) return joined(tens[Math.floor(number / 10) - 3]!, number % 10, " y ");
  if (number === 100) return "cien";
  if (number < 1000) return joined(hundreds[Math.floor(number / 100) - 1]!, number % 100);
  if (number < 2000) return joined("mil", number - 1000);
  if (number < 1e6) return joined(`${shortened(spelled(Math.floor(number / 1000)))} mil`, number % 1000);
  if (number < 2e6) return joined("un millón", number - 1e6);
  return joined(`${shortened(spelled(Math.floor(number / 1e6)))} millones`, number % 1e6);
}

const joined = (start: string, rest: number, link = " ") => (rest ? start + link + spelled(rest) : start);
