import type { Move, Step } from "./player.ts";

/** The step that a move leads to, or null at the end of the steps. */
export function stepAfter(steps: readonly Step[], { direction, by, from }: Move): number | null {
  const pace = direction === "forward" ? 1 : -1;
  for (let index = from + pace; steps[index]; index += pace) {
    if (!steps[index]!.passedOver?.({ direction, by, from })) return index;
  }
  return null;
}

/** Whether the arrows lead anywhere: from item to item, not to the title screen and not past the last item. */
export function arrowsAt(
  steps: readonly Step[],
  from: number,
  by: Move["by"] = "arrow",
): { previous: boolean; next: boolean } {
  const leadsToItem = (direction: Move["direction"]) => {
    const target = stepAfter(steps, { direction, by, from });
    return target !== null && steps[target]!.item !== null;
  };
  return { previous: steps[from]?.item !== 0 && leadsToItem("backward"), next: leadsToItem("forward") };
}

export function lastItemOf(steps: readonly Step[]): number {
  return Math.max(0, ...steps.map(({ item }) => item ?? 0));
}
