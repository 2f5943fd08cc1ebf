import type { ExerciseResult, Player } from "./player.ts";

export function percentOf({ currentPts, quizNumQues, maxScore }: ExerciseResult): number {
  const total = quizNumQues * maxScore;
  // Math.round takes halves upwards, below zero too.
  return total > 0 ? Math.round((currentPts * 100) / total) : 0;
}

/** The match and book exercises of the verb module have no questions that could be asked again. */
export function canPracticeErrors(
  { module, allEndings }: Pick<Player, "module" | "allEndings">,
  { currentQuiz, errors }: Pick<ExerciseResult, "currentQuiz" | "errors">,
): boolean {
  if (errors.length === 0) return false;
  if (module !== "verb") return true;
  return currentQuiz === 3 ? allEndings === true : currentQuiz !== 2;
}
