/*
 * Finds a word in a table of names and synonyms, or throws an error that suggests similar words.
 */
import { findNameInTable, type NameTable, similarWords } from "./name-lookup.ts";
import { PictureLineError } from "./picture-line-parser.ts";

export function findNameOrThrow(table: NameTable, what: string, word: string): string {
  const found = findNameInTable(table, word);
  if (!found) throw unknownWordError(what, word, namesAndSynonyms(table));
  return found;
}

/**
 * A missing or empty list adds nothing, since splitting "" would give an empty candidate.
 */
export const namesAndSynonyms = (...tables: NameTable[]) =>
  tables.flatMap((table) =>
    Object.entries(table).flatMap(([name, { synonyms }]) => [name, ...(synonyms ? synonyms.split(" ") : [])]),
  );

export function unknownWordError(what: string, word: string, candidates: string[]): PictureLineError {
  const near = similarWords(word, candidates);
  // Used only if no similar word is found: 69 candidates are listed, 70 are not.
  const few = candidates.length < 70 ? `; known: ${candidates.join(", ")}` : "";
  return new PictureLineError(
    `no ${what} is called "${word}"${near.length ? `; near it: ${near.join(", ")}` : few}`,
  );
}
