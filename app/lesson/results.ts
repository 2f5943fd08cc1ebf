import type { ExerciseResult } from "./player.ts";

export const percentOf = ({ score, most }: Pick<ExerciseResult, "score" | "most">): number =>
  // Math.round takes halves upwards, below zero too.
  most > 0 ? Math.round((score * 100) / most) : 0;
