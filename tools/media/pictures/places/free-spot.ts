import type { Extent } from "../sprite.ts";

/** Figures may cover this much of a furnishing's edge. */
const TOLERANCE = 8;

/**
 * Draws a furnishing, such as a lamp, at the first spot where no figure stands in front of it. If there is none,
 * leaves it out, because a half hidden lamp would seem to grow out of somebody's head. A spot is the middle of the
 * furnishing, and `foot` its lower edge.
 */
export function atFreeSpot(
  figures: Extent[],
  spots: number[],
  { width, foot }: { width: number; foot: number },
  draw: (x: number) => string,
): string {
  const half = width / 2 - TOLERANCE;
  const spot = spots.find(
    (x) =>
      !figures.some(
        ({ left, right, top }) => x + half > -left && x - half < right && foot - TOLERANCE > -top,
      ),
  );
  return spot === undefined ? "" : draw(spot);
}
