/*
 * Checks how marked lesson texts become screen markup, speech and alternative answers, with table
 * rows that pair a source text with its expected result. The first table runs the markup converter
 * and the plain-text converter on the same source, which keeps the two in agreement about what
 * counts as a mark.
 */
import { expect, test } from "vitest";
import {
  answersWithOtherSubject,
  englishMarkup,
  explanationMarkup,
  foreignMarkup,
  spokenText,
  withoutMarks,
} from "./source-markup.ts";

test.each([
  ["Mi *casa* es tu casa.", "Mi <strong>casa</strong> es tu casa."],
  ["*El* libr_o_", "<strong>El</strong> libr<em>o</em>"],
  ["¿Dónde está ____?", "¿Dónde está ____?"],
  ["Él\nElla", "Él<br>Ella"],
  ["en: Say [es la] at one.", "Say es la at one."],
])("%s is shown as %s", (source, shown) => {
  expect(foreignMarkup(source)).toBe(shown);
  // The plain text keeps its line break, so that is converted before the comparison. Both sides of
  // "*El* libr_o_" end as "El libro".
  expect(withoutMarks(source).replace("\n", "<br>")).toBe(shown.replace(/<\/?(strong|em)>/g, ""));
});

test("English marks the counterpart, prose its Spanish words", () => {
  expect(englishMarkup("My *house*.")).toBe("My <em>house</em>.");
  expect(explanationMarkup("[Casa] means *house*.")).toBe("<em>Casa</em> means <strong>house</strong>.");
});

test.each([
  ["Alt*o* / Alt*a*", "es", "Alto, Alta"],
  ["Lo hago por *ustedes*. (plural)", "es", "Lo hago por ustedes."],
  ["(Él / Ella)", "es", "Él, Ella"],
  ["(Él)\n(Ella)", "es", "Él. Ella"],
  ["Está solo. / Está sola.\n¿Y tú?", "es", "Está solo. Está sola. ¿Y tú?"],
  ["La nieve es ________.", "es", "La nieve es ________."],
  ["en: The A rule", "en", "The A rule"],
])("%s is spoken", (source, language, text) => {
  expect(spokenText(source)).toEqual({ language, text });
});

// The last marked part decides: in "*Tú* siempre *hablas*" that is "hablas", which has no subject,
// so the list is empty. "Yo" has no other gender and gives one variant.
test.each([
  ["El domingo *yo cociné* todo el día.", ["cociné"]],
  ["*Ellos creen* que cantan bien.", ["creen", "Ellas creen"]],
  ["Ojalá *que nosotras lleguemos* antes.", ["que lleguemos", "que nosotros lleguemos"]],
  ["*Tú* siempre *hablas* con ella.", []],
  ["*Los niños cantaron* en el carro.", []],
  ["*Ellos* también hablan inglés.", []],
])("%s may be answered without its subject, or in the other gender", (source, others) => {
  expect(answersWithOtherSubject(source)).toEqual(others);
});
