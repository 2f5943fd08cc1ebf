/*
 * Holds the basic settings of the Spanish course: its codes, accent keys, articles, verb jumps and
 * two fixed texts.
 */
import type { LanguageBasics } from "../language-basics.ts";

export const spanishBasics: LanguageBasics = {
  code: "es",
  langShort: "SP",
  soundCount: 48,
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
