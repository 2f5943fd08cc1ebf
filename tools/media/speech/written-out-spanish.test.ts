/*
 * Checks whole texts from their written to their spoken form, including some that must come back
 * unchanged.
 */
import { expect, test } from "vitest";
import { writeOutSpanish } from "./written-out-spanish.ts";

// The word after a number sets its form, so 21 differs before "libros" and at the end of a time.
// "constructor" is a name that plain JavaScript objects inherit, so a letter lookup must not find
// it.
test.each([
  ["Tengo 21 libros y 31 casas.", "Tengo veintiún libros y treinta y una casas."],
  ["Son 100, 101, 116 o 999.", "Son cien, ciento uno, ciento dieciséis o novecientos noventa y nueve."],
  ["1,500 personas; 2.000.000", "mil quinientas personas; dos millones"],
  ["en 1998", "en mil novecientos noventa y ocho"],
  ["El 1 de mayo a la 1:30", "El primero de mayo a la una y media"],
  ["a las 8:05 y a las 21:00", "a las ocho y cinco y a las veintiuna"],
  ["Cuesta $5.50 o €1.", "Cuesta cinco dólares con cincuenta centavos o un euro."],
  ["un 25 % más, 3.5 y 20 °C", "un veinticinco por ciento más, tres punto cinco y veinte grados"],
  ["La letra c", "La letra ce"],
  ["Z", "zeta"],
  ["Y", "ye"],
  ["pan y agua", "pan y agua"],
  ["El constructor llegó.", "El constructor llegó."],
  ["la TV de EE. UU.", "la te ve de Estados Unidos"],
  ["a las 9 a.m.", "a las nueve a eme"],
])("%s is spoken as %s", (written, spoken) => {
  expect(writeOutSpanish(written)).toBe(spoken);
});
