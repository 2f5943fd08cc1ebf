// Defines the notation of speech for the voice model: a line of the model's phonemes and pauses, with marks of our
// own in between.

import { readFileSync } from "node:fs";

/** The model's number for each phoneme, stress sign and pause. */
export const phonemeNumbers: Readonly<Record<string, number>> = JSON.parse(
  readFileSync(new URL("model/symbols.json", import.meta.url), "utf8"),
);

export const speechMarks = {
  /** The end of a question with a rising voice. */
  rises: "↗",
  /** The voice stays up because more follows: in a list, or where a sentence is left open. */
  staysUp: "→",
  /** A gap to fill in, where the voice pauses. */
  pausesAtGap: "_",
  /** The end of the lead-in: words that are spoken before a short text to make it clearer, and then cut off. */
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
