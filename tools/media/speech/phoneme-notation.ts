// The notation in which texts are given to the voice model: its phonemes and pauses, with marks of our own in
// between. "¿Hablas inglés?" becomes "¿ˈaβlas iŋɡlˈes↗?".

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
  /** Everything before this mark is cut off. Short texts sound clearer after a few other words. */
  leadInEnds: "|",
} as const;

type Mark = keyof typeof speechMarks;

export interface SpeechNotation {
  signs: string[];
  /** `at` is the index of the sign that follows the mark. */
  marks: { mark: Mark; at: number }[];
}

export function parseNotation(line: string): SpeechNotation {
  const notation: SpeechNotation = { signs: [], marks: [] };
  for (const sign of line) {
    const mark = (Object.keys(speechMarks) as Mark[]).find((name) => speechMarks[name] === sign);
    if (mark) notation.marks.push({ mark, at: notation.signs.length });
    else if (sign in phonemeNumbers) notation.signs.push(sign);
  }
  return notation;
}
