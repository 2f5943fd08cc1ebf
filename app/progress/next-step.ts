import { type LessonGroup, multipleChoiceSlotsOf } from "../../course/modules.ts";

/** After a lesson one thing comes next, and every screen marks the same. */
export type NextStep = "exercises" | "next";

/**
 * How many of a lesson's own exercises come before the next lesson: those that only choose, and are untried. The others
 * suit a later day. `group`: whose exercises it has; null: it has none.
 */
export function exercisesToGo(group: LessonGroup | null, best: readonly number[]): number {
  return group ? multipleChoiceSlotsOf(group).filter((slot) => !best[slot - 1]).length : 0;
}

export function nextStepAfter(group: LessonGroup | null, best: readonly number[]): NextStep {
  return exercisesToGo(group, best) > 0 ? "exercises" : "next";
}
