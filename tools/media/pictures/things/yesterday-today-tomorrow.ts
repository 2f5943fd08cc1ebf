// Draws three calendar sheets. An arrow leads from today to the day that is meant.

import { circle, fill, rect, repeat, stroke, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Distance between the middles of two sheets. They are 64 wide, so 10 stays free between them.
 */
const STEP = 74;

/**
 * The sheets show 14, 15 and 16, with today in the middle. `meant` also serves as a sign that
 * mirrors the arrow: for 1 it runs from x = 14 to 70, and for -1 from -14 to -70.
 */
function threeDays(meant: -1 | 0 | 1): string {
  const sheet = (day: number) => {
    const [paper, edge, ink] =
      day === meant ? ["#ffffff", "#ef476f", "#ef476f"] : ["#eef2f6", "#b9c4d0", "#a9b5c3"];
    const x = day * STEP;
    return (
      rect(x - 32, -74, 64, 74, paper!, 8) +
      rect(x - 32, -74, 64, 20, edge!, 8) +
      rect(x - 32, -62, 64, 8, edge!) +
      repeat(2, (i) => rect(x - 18 + i * 30, -82, 6, 14, "#5b6b80", 3)) +
      text(String(15 + day), x, -26, 38, ink!)
    );
  };
  const way = `M${meant * 14} -92Q${(meant * STEP) / 2} -128 ${meant * (STEP - 4)} -96`;
  const head = fill(`M${meant * STEP} -84l${-meant * 17} -9l${meant * 13} -12Z`, "#ef476f");
  // Eight rays around (0, -108), from radius 17 to 23, so they don't touch the disk of radius 13.
  const rays = repeat(8, (i) => {
    const [x, y] = [Math.sin((i * Math.PI) / 4), Math.cos((i * Math.PI) / 4)];
    return stroke(`M${x * 17} ${-108 + y * 17}L${x * 23} ${-108 + y * 23}`, "#ffb703", 4);
  });
  // For today an arrow would have no length, so a sun marks the middle sheet instead.
  return (
    [-1, 0, 1].map(sheet).join("") +
    (meant ? stroke(way, "#ef476f", 6) + head : circle(0, -108, 13, "#ffb703") + rays)
  );
}

export const YESTERDAY_TODAY_TOMORROW: OwnDrawings = {
  "day-before": { draw: () => threeDays(-1) },
  "this-day": { draw: () => threeDays(0) },
  "day-after": { draw: () => threeDays(1) },
};
