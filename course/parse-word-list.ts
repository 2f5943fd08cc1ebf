import type { Translated } from "./records.ts";

/** Reads "el gato = cat", a line for each word. */
export const wordList = (list: string): Translated[] =>
  list
    .trim()
    .split("\n")
    .map((line) => line.split(" = ") as Translated);

/** The same, to look words up in. */
export const wordTable = (list: string): Record<string, string> => Object.fromEntries(wordList(list));
