// Looks up an author's word in a table. The error for an unknown word suggests the nearest known ones.

import { entryName, type NameTable, similarWords } from "./drawable-names.ts";
import { LineFault } from "./picture-line-parser.ts";

export function findName(table: NameTable, what: string, word: string): string {
  const found = entryName(table, word);
  if (!found) throw unknownWordFault(what, word, allWords(table));
  return found;
}

export const allWords = (...tables: NameTable[]) =>
  tables.flatMap((table) =>
    Object.entries(table).flatMap(([name, { also }]) => [name, ...(also ? also.split(" ") : [])]),
  );

export function unknownWordFault(what: string, word: string, candidates: string[]): LineFault {
  const near = similarWords(word, candidates);
  const few = candidates.length < 60 ? `; known: ${candidates.join(", ")}` : "";
  return new LineFault(
    `no ${what} is called "${word}"${near.length ? `; near it: ${near.join(", ")}` : few}`,
  );
}
