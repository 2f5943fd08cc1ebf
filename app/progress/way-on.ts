import type { ExerciseSlot } from "../../course/modules.ts";

/** After a lesson one thing comes next, and every screen marks the same. */
export type WayOn = "exercises" | "next";

/** A lesson's exercises come first, while one of them is untried. */
export function wayOnFrom(slots: readonly ExerciseSlot[], best: readonly number[]): WayOn {
  return slots.some((slot) => !best[slot - 1]) ? "exercises" : "next";
}
