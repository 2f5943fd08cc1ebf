import { type LessonGroup, multipleChoiceSlotsOf } from "../../course/modules.ts";

/** What a learner should do after a lesson. All screens highlight the button for it. */
export type NextStep = "exercises" | "next";

/**
 * Counts the exercises that a learner should take before the next lesson: those with multiple choice that
 * they haven't tried.
 */
export function exercisesToGo(group: LessonGroup | null, best: readonly number[]): number {
  return group ? multipleChoiceSlotsOf(group).filter((slot) => !best[slot - 1]).length : 0;
}

export function nextStepAfter(group: LessonGroup | null, best: readonly number[]): NextStep {
  return exercisesToGo(group, best) > 0 ? "exercises" : "next";
}
