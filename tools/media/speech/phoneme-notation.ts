// The notation in which texts are spoken: the phonemes and punctuation that the voice model knows, with marks of our
// own in between. "¿Hablas inglés?" becomes "¿ˈaβlas iŋɡlˈes↗?", where ↗ lets the voice rise.

import { readFileSync } from "node:fs";

export const phonemeNumbers: Readonly<Record<string, number>> = JSON.parse(
  readFileSync(new URL("model/symbols.json", import.meta.url), "utf8"),
);

export const speechMarks = {
  rises: "↗",
  /** The voice stays up because more follows, as in a list. */
  staysUp: "→",
  /** A gap in an exercise sentence: "Me ___ Ana." */
  pausesAtGap: "_",
  /** What is spoken before this mark is cut off. Short texts sound clearer after a few other words. */
  leadInEnds: "|",
} as const;

type Mark = keyof typeof speechMarks;

export interface PhonemeNotation {
  symbols: string[];
  /** `at` is the index in `symbols` of the phoneme or punctuation that follows the mark. */
  marks: { mark: Mark; at: number }[];
}

export function parseNotation(phonemes: string): PhonemeNotation {
  const notation: PhonemeNotation = { symbols: [], marks: [] };
  for (const symbol of phonemes) {
    const mark = (Object.keys(speechMarks) as Mark[]).find((name) => speechMarks[name] === symbol);
    if (mark) notation.marks.push({ mark, at: notation.symbols.length });
    else if (symbol in phonemeNumbers) notation.symbols.push(symbol);
  }
  return notation;
}
