/*
 * Renders a small window around each handle in HELD_THINGS and checks that enough of it is
 * painted, so that no hand closes on empty space.
 */
import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";
import { thingSprite } from "../things/thing-sprite.ts";
import { HELD_THINGS } from "./held-things.ts";

/** Returns how much of the fist lies on the drawing, from 0 (the hand misses the thing) to 1. */
function shareOfFistCovered(name: string, [across, down]: readonly [number, number]): number {
  const thing = thingSprite(name, 100);
  // Sprites have their origin at the middle of the bottom edge, so a handle at [0.5, 1] becomes 0,
  // 0.
  const [x, y] = [(across - 0.5) * (thing.left + thing.right), (down - 1) * thing.top];
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="${x - 12} ${y - 12} 24 24">${thing.svg}</svg>`,
  ).render();
  // Every fourth byte is the opacity of a pixel.
  return pixels.filter((value, i) => i % 4 === 3 && value > 100).length / (24 * 24);
}

test("hands grip things at a place that is part of the drawing", () => {
  const handles = Object.entries(HELD_THINGS).flatMap(([name, { handle }]) =>
    handle ? [[name, shareOfFistCovered(name, handle)] as const] : [],
  );
  // Without this, an empty list would pass the check below.
  expect(handles.length).toBeGreaterThan(30);
  expect(handles.filter(([, share]) => share < 0.1)).toEqual([]);
});
