/*
 * Checks which figures stay on the ground and how much room is left for them. Each line is parsed
 * and interpreted, then split; the names that remain, the edges of the free area that moved
 * inwards and the bounds of the hanging sprites are compared. An empty last column means that
 * nothing was hung.
 */
import { expect, test } from "vitest";
import { splitOffHangingThings } from "./hanging-things.ts";
import { interpretFigure } from "./picture-line-interpreter.ts";
import { parsePictureLine } from "./picture-line-parser.ts";
import { PLACES } from "./places/places.ts";

const area = { left: 0, right: 800, top: 20 };

test.each([
  ["ana clock:3", undefined, ["ana"], "right"],
  ["day:monday pablo", undefined, ["pablo"], "right"],
  ["sun mateo moon", undefined, ["mateo"], "left right"],
  ["ana luis emma day:monday", undefined, ["ana", "luis", "emma"], "above"],
  ["train clock:8", "station", ["train"], "right"],
  ["clock:8", "station", ["clock"], ""],
  ["ana 2 cloud", undefined, ["ana", "cloud"], ""],
  ["ana cloud", "kitchen", ["ana", "cloud"], ""],
  // These are told one after the other.
  ["ana moon arrow-right sun", undefined, ["ana", "crescent-moon", "arrow-right", "sun"], ""],
])("%s | %s: %s stand on the ground", (line, place, standing, free) => {
  const figures = parsePictureLine(line).figures.map(interpretFigure);
  const split = splitOffHangingThings(figures, place ? PLACES[place] : undefined, area);
  expect(split.others.map(({ name }) => name)).toEqual(standing);
  const sides = [
    split.free.left > area.left && "left",
    split.free.right < area.right && "right",
    split.free.top > area.top && "above",
  ];
  expect(sides.filter(Boolean).join(" ")).toBe(free);
  // Nothing hangs outside the picture, or where people stand.
  for (const { left, right, top } of split.hanging) {
    // `top` counts upwards from y = 0, so a negative value means that the sprite begins below the
    // picture's upper edge.
    expect(top).toBeLessThan(0);
    // `left` counts leftwards from x = 0, so `-left` is the x of the left edge.
    expect(-left).toBeGreaterThanOrEqual(area.left);
    expect(right).toBeLessThanOrEqual(area.right);
    // A wide calendar hangs over the people, so only columns must keep clear of them sideways.
    if (free !== "above") expect(right <= split.free.left || -left >= split.free.right).toBe(true);
  }
});
