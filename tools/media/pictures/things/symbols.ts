/*
 * Draws simple signs and symbols as SVG markup, in the same table form of optional synonyms plus a
 * `draw` function called on demand. Shapes are joined in painting order, so labels and marks must
 * follow the surfaces they sit on.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

export const SYMBOLS: OwnDrawings = {
  infinity: {
    // Each `S` mirrors the previous control point, which keeps the line smooth through the
    // crossing at (0, -50).
    draw: () =>
      strokedPath("M0 -50C20 -86 70 -86 70 -50S20 -14 0 -50S-70 -86 -70 -50S-20 -14 0 -50Z", "#00a6ed", 16),
  },
  "less-than": { draw: () => strokedPath("M30 -92L-30 -54L30 -16", "#7d55c7", 17) },
  "greater-than": {
    synonyms: "more-than",
    draw: () => strokedPath("M-30 -92L30 -54L-30 -16", "#7d55c7", 17),
  },
  number: {
    synonyms: "numbers digits",
    // Digits are centred on their tiles: the third tile spans 24 to 62 and its digit sits at 43.
    draw: () =>
      `${["#ef476f", "#2f6fde", "#38a04a"].map((c, i) => rect(-60 + i * 42, -52, 38, 50, c, 8)).join("")}<g fill="#fff">${["1", "2", "3"].map((d, i) => `<text x="${-41 + i * 42}" y="-16" font-family="Fredoka" font-weight="600" font-size="34" text-anchor="middle">${d}</text>`).join("")}</g>`,
  },
  ellipsis: {
    synonyms: "silence-dots dots",
    draw: () => repeat(3, (i) => circle(-34 + i * 34, -30, 11, "#5b6b80")),
  },
  half: {
    synonyms: "half-apple",
    // Sweep flag 0 takes the arc down the left side, filling that half of the outlined circle.
    draw: () =>
      `${filledPath("M0 -94A46 46 0 0 0 0 -2Z", "#ff9f1c")}<circle cx="0" cy="-48" r="46" fill="none" stroke="#c98f5f" stroke-width="4"/>`,
  },
  "pause-button": {
    synonyms: "pause",
    draw: () =>
      circle(0, -54, 54, "#2f7fd1") +
      rect(-24, -82, 17, 56, "#ffffff", 5) +
      rect(7, -82, 17, 56, "#ffffff", 5),
  },
  "progress-bar": {
    synonyms: "loading-bar",
    // Top and height change by the same 22 per step, so every bar ends at y = 0; the fourth stays
    // grey.
    draw: () =>
      repeat(4, (i) =>
        rect(-72 + i * 38, -50 - i * 22 + 0, 30, 50 + i * 22, i < 3 ? "#38a04a" : "#dbe4ee", 4),
      ) +
      strokedPath("M-72 -78L30 -138", "#e5383b", 7) +
      filledPath("M44 -146L18 -144L32 -122Z", "#e5383b"),
  },
  "bar-code": {
    synonyms: "labelled-product packaged-product",
    // The label covers part of the star, and every third bar, starting with the first, is 3.4 wide
    // instead of 2.
    draw: () =>
      filledPath("M-44 -88L-30 -106H58L44 -88Z", "#9fd0ff") +
      filledPath("M44 -88L58 -106V-18L44 0Z", "#2f7fd1") +
      rect(-44, -88, 88, 88, "#4fa3f0") +
      placedDrawing("star", -18, -42, 40) +
      rect(-6, -36, 44, 28, "#ffffff", 2) +
      [0, 5, 9, 15, 18, 24, 28, 33].map((x, i) => rect(-2 + x, -33, i % 3 ? 2 : 3.4, 22, "#1d1d1f")).join(""),
  },
};
