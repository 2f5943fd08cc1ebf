import type { Question } from "./exercise-definition.ts";
import type { Points } from "./points.ts";

/** How a run stands. */
export interface Tally {
  /** Errors and help may take more than answers have earned. */
  score: number;
  /** Every wrong attempt counts. */
  errors: number;
  /** Numbers of the missed questions, in the order of their first miss. */
  missed: readonly number[];
  /** The question being asked was answered wrong already. */
  hadError: boolean;
}

export const withScore = (tally: Tally, change: number): Tally => ({ ...tally, score: tally.score + change });

/** A wrong attempt. The first one of a question costs points and notes the question for practice. */
export function withError(tally: Tally, { number, skipsRevision }: Question, { firstError }: Points): Tally {
  const isNoted = skipsRevision || tally.missed.includes(number);
  return {
    score: tally.score - (tally.hadError ? 0 : firstError),
    errors: tally.errors + 1,
    missed: isNoted ? tally.missed : [...tally.missed, number],
    hadError: true,
  };
}

export const forNextQuestion = (tally: Tally): Tally => ({ ...tally, hadError: false });
