import type { Question } from "../exercise-definition.ts";
import type { ScoringRules } from "./scoring-rules.ts";

export interface ScoreSoFar {
  score: number;
  errors: number;
  missed: readonly number[];
  hadError: boolean;
}

export const addPoints = (soFar: ScoreSoFar, change: number): ScoreSoFar => ({
  ...soFar,
  score: soFar.score + change,
});

/** Counts an error. A question's first error also costs points and adds the question to the missed ones. */
export function addError(
  soFar: ScoreSoFar,
  { number, skipsRevision }: Question,
  { firstError }: ScoringRules,
): ScoreSoFar {
  const isNoted = skipsRevision || soFar.missed.includes(number);
  return {
    score: soFar.score - (soFar.hadError ? 0 : firstError),
    errors: soFar.errors + 1,
    missed: isNoted ? soFar.missed : [...soFar.missed, number],
    hadError: true,
  };
}

export const resetHadError = (soFar: ScoreSoFar): ScoreSoFar => ({ ...soFar, hadError: false });
