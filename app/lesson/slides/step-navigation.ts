import type { Step, StepMove } from "../lesson-definition.ts";

/** Returns the index of the step to which a move leads. Null if there is no further step in that direction. */
export function stepAfter(steps: readonly Step[], { direction, by, from }: StepMove): number | null {
  const pace = direction === "next" ? 1 : -1;
  for (let index = from + pace; steps[index]; index += pace) {
    if (!steps[index]!.isSkipped?.({ direction, by, from })) return index;
  }
  return null;
}

/**
 * Whether the "previous" and "next" buttons are enabled. "Next" is disabled if the next step shows no item, as at the
 * end of a lesson.
 */
export function enabledArrows(
  steps: readonly Step[],
  from: number,
  by: StepMove["by"] = "arrow",
): { previous: boolean; next: boolean } {
  const next = stepAfter(steps, { direction: "next", by, from });
  return {
    previous: stepAfter(steps, { direction: "previous", by, from }) !== null,
    next: next !== null && steps[next]!.item !== null,
  };
}

export function highestItemOfSteps(steps: readonly Step[]): number {
  return Math.max(0, ...steps.map(({ item }) => item ?? 0));
}
