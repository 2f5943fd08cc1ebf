import { type LessonGroup, multipleChoiceSlotsOf } from "../../course/modules.ts";

/**
 * What a learner should do after a lesson: take its exercises, or go on to the next lesson. All screens
 * highlight the button for it.
 */
export type NextStep = "exercises" | "next";

/**
 * Returns how many exercises a learner should take before the next lesson: the untried ones with multiple
 * choice. `group` is null if the lesson has no exercises of its own.
 */
export function exercisesToGo(group: LessonGroup | null, best: readonly number[]): number {
  return group ? multipleChoiceSlotsOf(group).filter((slot) => !best[slot - 1]).length : 0;
}

export function nextStepAfter(group: LessonGroup | null, best: readonly number[]): NextStep {
  return exercisesToGo(group, best) > 0 ? "exercises" : "next";
}
