import type { Move, Step } from "./player.ts";

/** The step that a move leads to, or null at the end of the steps. */
export function stepAfter(steps: readonly Step[], { direction, by, from }: Move): number | null {
  const pace = direction === "forward" ? 1 : -1;
  for (let index = from + pace; steps[index]; index += pace) {
    if (!steps[index]!.isSkipped?.({ direction, by, from })) return index;
  }
  return null;
}

/** Whether the arrows lead anywhere: back to every step that can be seen again, and on as far as the last item. */
export function availableArrows(
  steps: readonly Step[],
  from: number,
  by: Move["by"] = "arrow",
): { previous: boolean; next: boolean } {
  const next = stepAfter(steps, { direction: "forward", by, from });
  return {
    previous: stepAfter(steps, { direction: "backward", by, from }) !== null,
    next: next !== null && steps[next]!.item !== null,
  };
}

export function lastItemOf(steps: readonly Step[]): number {
  return Math.max(0, ...steps.map(({ item }) => item ?? 0));
}
