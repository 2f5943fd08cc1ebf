import type { LanguageBasics } from "../language-basics.ts";

export const portugueseBasics: LanguageBasics = {
  code: "pt",
  langShort: "PO",
  soundCount: 72,
  accentKeys: { exercises: "áâãàçéêíóôõú", practice: "áâãàçéêíóôõú" },
  articles: ["O ", "A ", "Os ", "As ", "Um ", "Uma ", "Uns ", "Umas "],
  verbJumps: [],
  hello: "Olá!",
  theEnd: "Fim",
};
