// Texts are turned into phonemes and marks before they are spoken. The marks tell our own code how to change the voice.
// "¿Hablas inglés?" becomes "¿ˈaβlas iŋɡlˈes↗?", where ↗ lets the voice rise.

import { readFileSync } from "node:fs";

export const phonemeNumbers: Readonly<Record<string, number>> = JSON.parse(
  readFileSync(new URL("model/symbols.json", import.meta.url), "utf8"),
);

export const controlMarks = {
  rises: "↗",
  /** The voice stays up because more follows, as in a list. */
  staysUp: "→",
  /** A gap in an exercise sentence: "Me ___ Ana." */
  pausesAtGap: "_",
  /** What is spoken before this mark is cut off. Short texts sound clearer after a few other words. */
  leadInEnds: "|",
} as const;

type Mark = keyof typeof controlMarks;

export interface ParsedPhonemes {
  symbols: string[];
  /** `at` is the index in `symbols` of the phoneme or punctuation that follows the mark. */
  marks: { mark: Mark; at: number }[];
}

export function parsePhonemes(phonemes: string): ParsedPhonemes {
  const parsed: ParsedPhonemes = { symbols: [], marks: [] };
  for (const symbol of phonemes) {
    const mark = (Object.keys(controlMarks) as Mark[]).find((name) => controlMarks[name] === symbol);
    if (mark) parsed.marks.push({ mark, at: parsed.symbols.length });
    else if (symbol in phonemeNumbers) parsed.symbols.push(symbol);
  }
  return parsed;
}
