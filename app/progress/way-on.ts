import { choosingSlotsOf, type LessonGroup } from "../../course/modules.ts";

/** After a lesson one thing comes next, and every screen marks the same. */
export type WayOn = "exercises" | "next";

/**
 * A lesson's own exercises come first, while one of those that only choose is untried; the others suit a later day.
 * `group`: whose exercises it has; null: it has none.
 */
export function wayOnFrom(group: LessonGroup | null, best: readonly number[]): WayOn {
  const slots = group ? choosingSlotsOf(group) : [];
  return slots.some((slot) => !best[slot - 1]) ? "exercises" : "next";
}
