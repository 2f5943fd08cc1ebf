/*
 * Holds the few facts about Italian that every page loads, so larger data belongs elsewhere.
 */
import type { LanguageBasics } from "../language-basics.ts";

export const italianBasics: LanguageBasics = {
  code: "it",
  langShort: "IT",
  soundCount: 71,
  accentKeys: { exercises: "àéèìòù", practice: "éàèìòù" },
  articles: ["Il ", "Lo ", "L'", "I ", "Gli ", "Le ", "La ", "Un ", "Uno ", "Una", "Un'"],
  verbJumps: [],
  takesAn: true,
  hello: "Ciao!",
  theEnd: "Fine",
};
