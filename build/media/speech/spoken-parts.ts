import type { Language } from "../wish.ts";

/** What a recording is put together from: text in one language, or silence. */
export type SpokenPart = { language: Language; text: string } | { silence: number };

/** A gap to fill in is spoken as a wait, as a teacher would. */
const gapSeconds = 0.7;

/** Takes a text apart into its languages and gaps: "The word [casa] means ___." */
export function spokenParts(text: string, language: Language): SpokenPart[] {
  const other: Language = language === "es" ? "en" : "es";
  return text.split(/[[\]]/).flatMap((stretch, index) => {
    const spoken = index % 2 === 0 ? language : other;
    return stretch
      .split(/((?:_\s*){2,}|…{2,})/)
      .map((piece, at): SpokenPart | null => {
        if (at % 2 === 1) return { silence: gapSeconds };
        return /[\p{L}\d]/u.test(piece) ? { language: spoken, text: piece.trim() } : null;
      })
      .filter((part) => part !== null);
  });
}
