/*
 * Checks the Spanish and the English words of the same number side by side, one test for each row.
 * Many rows sit where the wording changes, such as 100 and 101.
 */
import { expect, test } from "vitest";
import { numberInEnglish, numberInSpanish } from "./number-spelling.ts";

// 31,001 has both cases of "uno": shortened before "mil", whole at the end.
test.each([
  [0, "cero", "zero"],
  [16, "dieciséis", "sixteen"],
  [22, "veintidós", "twenty-two"],
  [30, "treinta", "thirty"],
  [31, "treinta y uno", "thirty-one"],
  [99, "noventa y nueve", "ninety-nine"],
  [100, "cien", "one hundred"],
  [101, "ciento uno", "one hundred one"],
  [555, "quinientos cincuenta y cinco", "five hundred fifty-five"],
  [1000, "mil", "one thousand"],
  [1999, "mil novecientos noventa y nueve", "one thousand nine hundred ninety-nine"],
  [21_000, "veintiún mil", "twenty-one thousand"],
  [31_001, "treinta y un mil uno", "thirty-one thousand one"],
  [100_000, "cien mil", "one hundred thousand"],
  [1_000_000, "un millón", "one million"],
  [41_700_000, "cuarenta y un millones setecientos mil", "forty-one million seven hundred thousand"],
])("%i", (number, inSpanish, inEnglish) => {
  expect(numberInSpanish(number)).toBe(inSpanish);
  expect(numberInEnglish(number)).toBe(inEnglish);
});
