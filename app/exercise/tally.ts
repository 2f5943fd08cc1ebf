import type { Question } from "./exercise-definition.ts";
import type { Points } from "./points.ts";

/** The score and errors of a run so far. */
export interface Tally {
  /** The points so far. Can be negative, because errors and hints cost points. */
  score: number;
  /** The number of wrong attempts, including repeated ones in a question. */
  errors: number;
  /** Numbers of the missed questions, in the order in which they were first missed. */
  missed: readonly number[];
  /** Whether the current question was already answered wrong. */
  hadError: boolean;
}

export const addToScore = (tally: Tally, change: number): Tally => ({
  ...tally,
  score: tally.score + change,
});

/** Adds a wrong attempt. Only the first one in a question costs points and marks the question as missed. */
export function addWrongAttempt(
  tally: Tally,
  { number, skipsRevision }: Question,
  { firstError }: Points,
): Tally {
  const isNoted = skipsRevision || tally.missed.includes(number);
  return {
    score: tally.score - (tally.hadError ? 0 : firstError),
    errors: tally.errors + 1,
    missed: isNoted ? tally.missed : [...tally.missed, number],
    hadError: true,
  };
}

export const tallyForNextQuestion = (tally: Tally): Tally => ({ ...tally, hadError: false });
