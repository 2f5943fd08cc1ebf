import type { Question } from "./exercise-definition.ts";
import type { Points } from "./scoring-rules.ts";

export interface Tally {
  /** Can be negative, because errors and hints cost points. */
  score: number;
  errors: number;
  missed: readonly number[];
  hadError: boolean;
}

export const addToScore = (tally: Tally, change: number): Tally => ({
  ...tally,
  score: tally.score + change,
});

/** Only the first wrong attempt at a question costs points and marks the question as missed. */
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
