import type { Language } from "../wish.ts";
import { spokenSpanish } from "./spanish.ts";

/** What a recording is put together from: text in one language, as the engine is to read it, or silence. */
export type SpokenPart = { language: Language; text: string } | { silence: number };

/** A gap to fill in is spoken as a wait, as a teacher would; at the end the voice just stays up. */
const gapSeconds = 0.7;

/** Takes a text apart into its languages and gaps: "The word [casa] means ___." */
export function spokenParts(text: string, language: Language): SpokenPart[] {
  const other: Language = language === "es" ? "en" : "es";
  const parts = text
    .replace(/\](\s*[.,;:!?]+)/g, "$1]") // "Is it [casa]?": the word in brackets carries the question's melody
    .split(/[[\]]/)
    .flatMap((stretch, index) => withGaps(stretch, index % 2 === 0 ? language : other));
  const isSpoken = (part: SpokenPart) => "text" in part;
  return parts.slice(parts.findIndex(isSpoken), parts.findLastIndex(isSpoken) + 1);
}

function withGaps(text: string, language: Language): SpokenPart[] {
  const unfinished = text.replace(/(?<=[\p{L}\d]) +(?=_)/gu, ", ");
  return unfinished.split(/((?:_ ?)+)/).flatMap((piece, at): SpokenPart[] => {
    if (at % 2 === 1) return [{ silence: gapSeconds }];
    if (!/[\p{L}\d]/u.test(piece)) return [];
    // "/e/" asks for sounds, in X-SAMPA, instead of letters.
    if (/^\s*\/\S+\/\s*$/.test(piece)) return [{ language, text: piece.trim() }];
    return [
      { language, text: language === "es" ? spokenSpanish(plain(piece)) : spokenEnglish(plain(piece)) },
    ];
  });
}

/** Signs that the engine would read out by name. */
function plain(text: string): string {
  return text
    .replace(/["“”«»*<>&]/g, " ")
    .replace(/ ?\/ ?/g, ", ")
    .replace(/(?<!\S)[-–—](?=\p{L})/gu, "") // an ending: "-ar"
    .replace(/\s+/g, " ")
    .trim();
}

function spokenEnglish(text: string): string {
  return text
    .replace(/(?<!\S)\+(?!\S)/g, "plus")
    .replace(/(?<!\S)=(?!\S)/g, "equals")
    .replace(/(?<=\b(?:letter|vowel) )a\b|\ba(?=[,.;:?!]|$)|(?<=\p{L} )A\b/gu, "ay"); // the letter, not the article
}
