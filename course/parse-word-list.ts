import type { Translated } from "./records.ts";

/** Reads "el gato = cat", a line for each word. */
export const parseWordList = (list: string): Translated[] =>
  list
    .trim()
    .split("\n")
    .map((line) => line.split(" = ") as Translated);

/** The same, to look words up in. */
export const parseWordTable = (list: string): Record<string, string> =>
  Object.fromEntries(parseWordList(list));
