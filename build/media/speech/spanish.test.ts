/*
 * Checks the exact text that spokenSpanish gives for written Spanish. One table holds pairs of
 * written and spoken text, and a single test body runs once for each pair, so a new case needs
 * just a new row. The expected side has been through the respelling too: 101 is "siento uno" here,
 * not "ciento uno".
 */
import { expect, test } from "vitest";
import { spokenSpanish } from "./spanish.ts";

test.each([
  // The sounds of Latin America
  ["cinco zapatos", "sinco sapatos"],
  ["Una lección de acción en la piscina", "Una lecsión de acsión en la pisina"],
  ["excelente", "exelente"],
  ["casa, chico, actor", "casa, chico, actor"],
  ["La calle se llama", "La caye se yama"],
  ["México, mexicana, taxi", "Méjico, mejicana, taxi"],
  ["Emma", "Ema"],
  // A word that ends in z is stressed at its end: in s it needs the accent for that.
  ["feliz, arroz, nariz", "felís, arrós, narís"],
  ["luz, pez, juez", "lus, pes, jues"],
  ["lápiz, Gómez", "lápis, Gómes"],
  // Numbers
  ["Tengo 21 libros y 31 casas.", "Tengo veintiún libros y treinta y una casas."],
  ["Son 100, 101, 116 o 999.", "Son sien, siento uno, siento diesiséis o novesientos noventa y nueve."],
  ["1,500 personas; 2.000.000", "mil quinientas personas; dos miyones"],
  ["en 1998", "en mil novesientos noventa y ocho"],
  ["El 1 de mayo a la 1:30", "El primero de mayo a la una y media"],
  ["a las 8:05 y a las 21:00", "a las ocho y sinco y a las veintiuna"],
  ["Cuesta $5.50 o €1.", "Cuesta sinco dólares con sincuenta sentavos o un euro."],
  ["un 25 % más, 3.5 y 20 °C", "un veintisinco por siento más, tres punto sinco y veinte grados"],
  // Letters and short forms
  ["La letra c", "La letra se"],
  ["Z", "seta"],
  ["Y", "ye"],
  ["pan y agua", "pan y agua"],
  ["la TV de EE. UU.", "la te ve de Estados Unidos"],
  ["a las 9 a.m.", "a las nueve a eme"],
])("%s is spoken as %s", (written, spoken) => {
  // toBe compares whole strings, so a lost capital, accent, comma or space fails the row as much
  // as a wrong word.
  expect(spokenSpanish(written)).toBe(spoken);
});
