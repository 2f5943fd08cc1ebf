import type { CardAction } from "./flash-screen.ts";

const minSwipePixels = 35;

export function swipeAction(x: number, y: number): CardAction | null {
  if (Math.hypot(x, y) <= minSwipePixels) return null;
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? "previous" : "next";
  return y > 0 ? "know" : "repeat";
}
