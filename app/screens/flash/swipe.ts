import type { CardAction } from "./flash-screen.ts";

/** A finger never lies quite still: a shorter way is a tap. */
const threshold = 35;

/** What a swipe over this way does with the card. */
export function directionOf(x: number, y: number): CardAction | null {
  if (Math.hypot(x, y) <= threshold) return null;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? "previous" : "next";
  return y > 0 ? "know" : "repeat";
}
