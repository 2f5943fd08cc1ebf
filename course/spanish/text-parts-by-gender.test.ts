/*
 * Checks where `splitByGender` cuts a text and which gender each part gets. Cases mark letters
 * with asterisks, which `shown` turns into <strong> tags before the call. It then joins the parts
 * again, with m(...) or f(...) around gendered ones, so one string shows both borders and genders.
 */
import { expect, it } from "vitest";
import { splitByGender } from "./text-parts-by-gender.ts";

const short = { masculine: "m", feminine: "f" };
const shown = (text: string, isSentence: boolean) =>
  splitByGender(text.replace(/\*(.+?)\*/g, "<strong>$1</strong>"), isSentence)
    .map(({ text, gender }) => (gender ? `${short[gender]}(${text})` : text))
    .join("")
    .replace(/<.+?>/g, "");

// In "quiere *un* gato" the word before the mark is no determiner, so it stays outside: "m(un
// gato)".
it.each([
  ["Cansad*o* / Cansad*a*", "m(Cansado) / f(Cansada)"],
  ["Él está enamorad*o*. / Ella está enamorad*a*.", "Él está m(enamorado). / Ella está f(enamorada)."],
  ["El probl*ema*", "m(El problema)"],
  ["La ciu*dad*", "f(La ciudad)"],
  ["*La* ciu<em>dad</em>", "f(La ciudad)"],
  ["El art*ista* / La art*ista*", "m(El artista) / f(La artista)"],
  ["Mateo quiere *un* gato.", "Mateo quiere m(un gato)."],
  ["¿Quién es *la* mujer de la foto?", "¿Quién es f(la mujer) de la foto?"],
  ["*Los* otros niños ya están aquí.", "m(Los otros niños) ya están aquí."],
  ["*Las* dos familias viven en paz.", "f(Las dos familias) viven en paz."],
  ["Corta el pan con *este* cuchillo.", "Corta el pan con m(este cuchillo)."],
  ["*Este* / *Esta*", "m(Este) / f(Esta)"],
  ["*Femenino*", "Femenino"],
])("%s is %s", (sentence, parts) => {
  expect(shown(sentence, true)).toBe(parts);
});

// With `false` a marked article doesn't take in the next word, or "*La* means" would become "f(La
// means)".
it("in an explanation only the Spanish has a gender", () => {
  expect(shown("*La* means the: *el libro rojo*, but *la casa roja*. *O* changes to *A*.", false)).toBe(
    "f(La) means the: m(el libro rojo), but f(la casa roja). m(O) changes to f(A).",
  );
});
