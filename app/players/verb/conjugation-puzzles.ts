import type { VerbLessonContent } from "../../../course/records.ts";
import type { Puzzle } from "../../exercise/matching-questions.tsx";
import { shuffle } from "../../exercise/shuffle.ts";

const verbsOfRun = 6;

/** The forms of a verb beside the persons that they go with, board after board. */
export function matchPuzzles({ kind, tables }: VerbLessonContent, random: () => number): Puzzle[] {
  const boards = tables.flatMap(({ board }) => board ?? []);
  return kind === "gathered" ? shuffle(boards, random).slice(0, verbsOfRun) : boards;
}

/** A person's forms in the five tenses, to be put on the shelves of those tenses. */
export function bookPuzzles({ tables, verb }: VerbLessonContent): Puzzle[] {
  const rowsAsked = [0, 1, 2, 3, 4, 5];
  return rowsAsked.map((row) => ({
    title: verb!.name,
    targets: tables.map(({ tense, rows }) => ({ label: tense!, accepts: rows[row]!.foreign })),
  }));
}
