import type { Extent } from "../sprite.ts";

/** Figures may cover this much of a thing's edge. */
const TOLERANCE = 8;

/** The width and the lower edge of something on a wall or at the back of a room. */
interface Size {
  width: number;
  foot: number;
}

/** Whether no figure stands in front of a thing whose middle is at `x`. */
export function isFree(figures: Extent[], x: number, { width, foot }: Size): boolean {
  const half = width / 2 - TOLERANCE;
  return !figures.some(
    ({ left, right, top }) => x + half > -left && x - half < right && foot - TOLERANCE > -top,
  );
}

/**
 * Draws a furnishing, such as a lamp, at the first spot where no figure stands in front of it. If there is none,
 * leaves it out, because a half hidden lamp would seem to grow out of somebody's head. A spot is the middle of the
 * furnishing.
 */
export function atFreeSpot(
  figures: Extent[],
  spots: number[],
  size: Size,
  draw: (x: number) => string,
): string {
  const spot = spots.find((x) => isFree(figures, x, size));
  return spot === undefined ? "" : draw(spot);
}
