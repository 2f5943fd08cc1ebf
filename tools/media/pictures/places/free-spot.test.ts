/*
 * Checks that a lamp takes the first of two spots that no figure covers, and that nothing is drawn
 * when both are covered.
 */
import { expect, test } from "vitest";
import { atFreeSpot } from "./free-spot.ts";

/**
 * Edges are distances from the origin, so left and top count backwards: a figure at 400 with half
 * width 70 has `left` -330 and covers 330 to 470. Feet stand at 480.
 */
const at = (x: number, halfWidth: number, height: number) => ({
  left: halfWidth - x,
  right: halfWidth + x,
  top: height - 480,
});

test.each([
  ["nobody is there", [], "400"],
  ["somebody stands elsewhere", [at(150, 70, 380)], "400"],
  ["somebody stands there", [at(400, 70, 380)], "600"],
  ["a child is smaller than the lamp hangs", [at(400, 70, 200)], "400"],
  ["somebody stands at every spot", [at(400, 70, 380), at(600, 70, 380)], ""],
])("a lamp makes room: %s", (_, figures, spot) => {
  // With `String` as the drawer, the result is the chosen spot itself. The lamp's foot counts as
  // 122, so a figure 380 high, whose top is at 100, blocks it, but one 200 high, with its top at
  // 280, does not.
  expect(atFreeSpot(figures, [400, 600], { width: 80, foot: 130 }, String)).toBe(spot);
});
