import { readFileSync } from "node:fs";
import type { ModuleKey } from "../../app/addresses.ts";
import { wordChoice } from "./grammar.ts";

// Grammar lessons show sentences of other lessons as further examples. `course/lent-words.tsv` tells which lesson
// lends them a sentence with which word: lender, sentence ("2|4" is one of the two, nothing is any), word, meaning,
// borrower.

const table = readFileSync(new URL("../../course/lent-words.tsv", import.meta.url), "utf8");
const rows = table
  .trim()
  .split("\n")
  .slice(1)
  .map(
    (line) =>
      line.split("\t") as [lender: string, sentence: string, word: string, meaning: string, borrower: string],
  );

/** The words that a lesson lends, for its author. */
export function lentWords(module: ModuleKey, number: number): string[] {
  const counts = new Map<string, number>();
  for (const [lender, sentence, word, meaning] of rows) {
    if (lender !== `${module}/${number}`) continue;
    const place = sentence ? `sentence ${sentence.replaceAll("|", " or ")}` : "any sentence";
    const line = `${place} holds ${wordChoice(word)}: ${meaning}`;
    counts.set(line, (counts.get(line) ?? 0) + 1);
  }
  if (!counts.size) return [];
  return [
    "grammar lessons borrow:",
    ...[...counts].map(([line, count]) => `  ${line}${count > 1 ? ` (${count} sentences)` : ""}`),
  ];
}
