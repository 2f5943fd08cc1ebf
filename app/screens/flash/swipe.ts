import type { CardAction } from "./flash-screen.ts";

/** In pixels. A shorter movement is a tap. */
const threshold = 35;

/** The action of a swipe with this movement; null for a tap. */
export function directionOf(x: number, y: number): CardAction | null {
  if (Math.hypot(x, y) <= threshold) return null;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? "previous" : "next";
  return y > 0 ? "know" : "repeat";
}
