/*
 * Holds the plain French values, such as codes, accent keys and articles, in one constant typed as
 * LanguageBasics.
 */
import type { LanguageBasics } from "../language-basics.ts";

export const frenchBasics: LanguageBasics = {
  code: "fr",
  langShort: "FR",
  soundCount: 71,
  accentKeys: { exercises: "éèêëàç", practice: "éàèùâêîôûëïüç" },
  articles: ["Le ", "La ", "L'", "Les ", "Un ", "Une ", "Des ", "Du ", "De la ", "De l'"],
  verbJumps: [],
  acceptsElidedForms: true,
  hello: "Bonjour !",
  theEnd: "Fin",
};
