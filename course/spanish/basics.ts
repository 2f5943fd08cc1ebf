/*
 * Holds the fixed facts of the Spanish course, such as lesson counts, accent keys and articles, in
 * one typed object without logic.
 */
import type { LanguageBasics } from "../basics.ts";

export const spanishBasics: LanguageBasics = {
  code: "es",
  langShort: "SP",
  numberOfLessons: { block: 89, convo: 78, verb: 204, vocab: 109 },
  sounds: 48,
  accentKeys: { exercises: "áéíóúñ", practice: "áéíóúñü" },
  articles: ["El ", "La ", "Los ", "Las ", "Un ", "Unos ", "Una ", "Unas "],
  verbJumps: [
    [22, 167],
    [169, 23],
    [166, 170],
  ],
  hello: "¡Hola!",
  theEnd: "Fin",
};
