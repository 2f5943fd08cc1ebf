import type { VerbLessonContent } from "../../../course/lesson-content.ts";
import type { MatchPuzzle } from "../../exercise/choices/matching-questions.tsx";
import { shuffle } from "../../exercise/shuffle.ts";

const maxPuzzles = 6;

export function pronounPuzzles({ kind, tables }: VerbLessonContent, random: () => number): MatchPuzzle[] {
  const puzzles = tables.flatMap(({ board }) => board ?? []);
  return kind === "gathered" ? shuffle(puzzles, random).slice(0, maxPuzzles) : puzzles;
}

/** Returns a puzzle for each grammatical person. Learners sort the verb forms of this person by tense. */
export function tensePuzzles({ tables, verb }: VerbLessonContent): MatchPuzzle[] {
  const rowsAsked = [0, 1, 2, 3, 4, 5];
  return rowsAsked.map((row) => ({
    title: verb!.name,
    targets: tables.map(({ tense, rows }) => ({ label: tense!, accepts: rows[row]!.foreign })),
  }));
}
