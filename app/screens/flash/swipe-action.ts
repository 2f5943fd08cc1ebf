import type { CardAction } from "./flash-screen.ts";

/** How many pixels a finger must move for a swipe. A shorter movement is a tap. */
const threshold = 35;

/** The action that a swipe triggers, from the distance that the finger has moved. Null for a tap. */
export function swipeAction(x: number, y: number): CardAction | null {
  if (Math.hypot(x, y) <= threshold) return null;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? "previous" : "next";
  return y > 0 ? "know" : "repeat";
}
