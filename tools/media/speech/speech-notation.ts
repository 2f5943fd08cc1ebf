import { readFileSync } from "node:fs";

// How a text is to be said, as one line of signs: the model's sounds and pauses, and between them marks of our own.

/** The model's number for each of its sounds. */
export const symbols: Readonly<Record<string, number>> = JSON.parse(
  readFileSync(new URL("model/symbols.json", import.meta.url), "utf8"),
);

export const marks = {
  /** The end of a question whose voice rises. */
  rises: "↗",
  /** More is to come: a list before its last item, a sentence whose end is left open. */
  staysUp: "→",
  /** A gap to fill in: the voice waits. */
  waits: "_",
  /** What stands before is only spoken to get going, and cut off again. */
  leadInEnds: "|",
} as const;

type Mark = keyof typeof marks;

export interface SpeechNotation {
  signs: string[];
  /** Each mark stands before the sign of this number. */
  marks: { mark: Mark; at: number }[];
}

export function parseNotation(line: string): SpeechNotation {
  const notation: SpeechNotation = { signs: [], marks: [] };
  for (const sign of line) {
    const mark = (Object.keys(marks) as Mark[]).find((name) => marks[name] === sign);
    if (mark) notation.marks.push({ mark, at: notation.signs.length });
    else if (sign in symbols) notation.signs.push(sign);
  }
  return notation;
}
