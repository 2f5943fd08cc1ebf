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
  begins: "|",
} as const;

type Mark = keyof typeof marks;

export interface Score {
  signs: string[];
  /** Each mark stands before the sign of this number. */
  marks: { mark: Mark; at: number }[];
}

export function scoreOf(line: string): Score {
  const score: Score = { signs: [], marks: [] };
  for (const sign of line) {
    const mark = (Object.keys(marks) as Mark[]).find((name) => marks[name] === sign);
    if (mark) score.marks.push({ mark, at: score.signs.length });
    else if (sign in symbols) score.signs.push(sign);
  }
  return score;
}
