/** Alone ("uno"), or before a noun of either gender ("un libro", "una casa"). */
export type NumberForm = "alone" | "masculine" | "feminine";

const small =
  "cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro veinticinco veintiséis veintisiete veintiocho veintinueve".split(
    " ",
  );
/**
 * The first three stay empty because numbers below 30 are taken from the list above.
 */
const tens = ["", "", "", "treinta", "cuarenta", "cincuenta", "sesenta", "setenta", "ochenta", "noventa"];
const hundreds = [
  "",
  "ciento",
  "doscientos",
  "trescientos",
  "cuatrocientos",
  "quinientos",
  "seiscientos",
  "setecientos",
  "ochocientos",
  "novecientos",
];

/**
 * Expects a whole number from 0 up. It names the largest unit and calls itself for the rest: 1121
 * in the feminine is "mil", "ciento", "veintiuna".
 */
export function spanishNumber(value: number, form: NumberForm = "alone"): string {
  if (value >= 1_000_000) {
    const millions = Math.floor(value / 1_000_000);
    // "Millones" is itself masculine, so its count ignores the form asked for, which goes on to
    // the rest.
    const name = millions === 1 ? "un millón" : `${spanishNumber(millions, "masculine")} millones`;
    return joinedWith(name, value % 1_000_000, form);
  }
  if (value >= 1000) {
    const thousands = Math.floor(value / 1000);
    // "Alone" turns masculine before "mil": 21,000 is "veintiún mil", not "veintiuno mil".
    const before = form === "feminine" ? "feminine" : "masculine";
    return joinedWith(
      thousands === 1 ? "mil" : `${spanishNumber(thousands, before)} mil`,
      value % 1000,
      form,
    );
  }
  if (value === 100) return "cien";
  if (value > 100) {
    const name = hundreds[Math.floor(value / 100)]!;
    // "Ciento" lacks the s and stays as it is, while 200 becomes "doscientas".
    return joinedWith(form === "feminine" ? name.replace("ientos", "ientas") : name, value % 100, form);
  }
  if (value >= 30) {
    const name = tens[Math.floor(value / 10)]!;
    return value % 10 ? `${name} y ${spanishNumber(value % 10, form)}` : name;
  }
  // Past this line come just 1 and 21, as 11 is "once" and doesn't change.
  if (form === "alone" || value % 10 !== 1 || value === 11) return small[value]!;
  if (form === "feminine") return small[value]!.replace(/o$/, "a");
  return value === 1 ? "un" : "veintiún";
}

/**
 * A rest of 0 is left out, or 2000 would end in "cero".
 */
function joinedWith(name: string, rest: number, form: NumberForm): string {
  return rest ? `${name} ${spanishNumber(rest, form)}` : name;
}
