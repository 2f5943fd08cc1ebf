/*
 * Supplies the basic constants of German; each article keeps its trailing space and is listed in
 * small and capital form.
 */
import type { LanguageBasics } from "../language-basics.ts";

export const germanBasics: LanguageBasics = {
  code: "de",
  langShort: "GE",
  soundCount: 46,
  accentKeys: { exercises: "ßäöüïë", practice: "äëïöüß" },
  articles: ["der ", "das ", "die ", "ein ", "eine ", "Der ", "Das ", "Die ", "Ein ", "Eine "],
  verbJumps: [],
  hello: "Hallo!",
  theEnd: "Ende",
};
