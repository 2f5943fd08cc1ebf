/*
 * Joins shapes into small drawings of things from a bathroom, with the ground at y = 0 and heights
 * as negative numbers. In each `draw`, later pieces cover earlier ones, so the order of the terms
 * matters. Sizes and places are fixed numbers, and a piece that moves may need its neighbors moved
 * too.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const STEEL = "#aebccb";

/**
 * Stands on its cap and widens upwards from 36 to 48, toward the flat end.
 */
const tube = (color: string, cap: string) =>
  filledPath("M-18 -22H18L24 -96H-24Z", color) +
  rect(-26, -102, 52, 8, color, 3) +
  rect(-13, -22, 26, 22, cap, 4);

const DARK = "#37475a";

export const BATHROOM: OwnDrawings = {
  towel: {
    synonyms: "towels",
    draw: () =>
      rect(-58, -92, 116, 7, STEEL, 4) +
      rect(-36, -90, 72, 88, "#4db8c9", 4) +
      rect(-36, -26, 72, 6, "#ffffff") +
      rect(-36, -16, 72, 4, "#ffffff") +
      rect(-36, -90, 72, 10, "#3a97a6"),
  },
  "hanging-towel": {
    draw: () =>
      filledPath("M-12 -96Q0 -104 12 -96Q30 -60 28 0H-28Q-30 -60 -12 -96Z", "#4db8c9") +
      strokedPath("M-6 -92Q-14 -50 -12 -4M6 -92Q14 -50 12 -4", "#3a97a6", 4) +
      strokedPath("M-28 -20H28", "#ffffff", 6),
  },
  toothpaste: {
    // The group turns the upright tube by 64 degrees to the left and then shifts it, so the blue
    // stripe has to be inside to turn along. The paste is one path drawn twice, 12 wide and then
    // 4, which leaves colored edges of 4.
    draw: () =>
      `<g transform="translate(-6 -20) rotate(-64)">${tube("#ffffff", "#e5383b")}${filledPath("M-21 -62H21L20 -42H-20Z", "#2f6fde")}</g>` +
      strokedPath("M4 -12Q16 -2 24 -12T44 -12", "#8fe3d4", 12) +
      strokedPath("M4 -12Q16 -2 24 -12T44 -12", "#ffffff", 4),
  },
  comb: {
    // Thirteen teeth at steps of 7.2 end at 44.4, inside the back, which reaches 48.
    draw: () =>
      rect(-48, -44, 96, 14, "#8d6bb8", 5) + repeat(13, (i) => rect(-46 + i * 7.2, -34, 4, 32, "#8d6bb8", 2)),
  },
  brush: {
    synonyms: "hairbrush",
    // `i % 3` gives the column and `i / 3` the row, so the bristles form four rows of three.
    draw: () =>
      rect(-8, -46, 16, 46, "#c8453b", 7) +
      oval(0, -74, 24, 32, "#c8453b") +
      oval(0, -74, 17, 25, "#ffd6cc") +
      repeat(12, (i) => circle(-9 + (i % 3) * 9, -90 + Math.floor(i / 3) * 11, 2, "#5b3a3a")),
  },
  hairdryer: {
    synonyms: "hair-dryer",
    draw: () =>
      filledPath("M-44 -88H20Q44 -88 44 -64T20 -40H-44Z", "#ff85b3") +
      rect(-56, -84, 14, 40, DARK, 3) +
      filledPath("M2 -42H30L22 0H2Z", "#e0558a") +
      circle(20, -64, 11, "#ffffff") +
      strokedPath("M-66 -76h-14M-66 -64h-18M-66 -52h-14", "#8ecae6", 4),
  },
  perfume: {
    draw: () =>
      rect(-28, -56, 56, 56, "#f7c6d9", 10) +
      rect(-22, -34, 44, 28, "#ef8fb5", 6) +
      rect(-8, -70, 16, 14, "#e0aa1e") +
      circle(0, -78, 11, "#e0aa1e") +
      circle(26, -84, 3, "#8ecae6") +
      circle(36, -92, 3, "#8ecae6") +
      circle(36, -78, 3, "#8ecae6"),
  },
  deodorant: {
    synonyms: "deodorant-stick",
    // The blue body starts at -50 and so hides the lower edge of the white top at -46.
    draw: () =>
      filledPath("M-40 -46Q-40 -88 -16 -88T8 -46Z", "#f4f8fc") +
      rect(-42, -50, 52, 50, "#2f7fd1", 7) +
      rect(-36, -34, 40, 18, "#ffffff", 4) +
      rect(-46, -10, 60, 7, "#1d5a9e", 3) +
      filledPath("M22 0V-28Q22 -44 42 -44T62 -28V0Z", "#5fa8ee") +
      strokedPath("M-16 -100V-112M-36 -96L-44 -106M4 -96L12 -106", "#8ecae6", 4),
  },
  "bathroom-scale": {
    synonyms: "scale scales",
    draw: () =>
      rect(-50, -26, 100, 26, "#dbe5ee", 8) +
      rect(-50, -30, 100, 10, "#ffffff", 5) +
      rect(-18, -24, 36, 14, "#37475a", 3) +
      strokedPath("M0 -12L7 -21", "#ff5d5d", 3),
  },
  detergent: {
    synonyms: "laundry-detergent washing-liquid",
    // The shirt follows the white circle to appear on it. The bubbles are written out because
    // `circle` has no outline.
    draw: () =>
      filledPath("M-34 0Q-40 0 -40 -8V-66Q-40 -80 -24 -84V-96H4V-84Q34 -80 36 -60V-8Q36 0 30 0Z", "#2f7fd1") +
      oval(24, -54, 8, 17, "#e0f3ff") +
      rect(-28, -112, 36, 20, "#ff9f1c", 5) +
      circle(-10, -34, 25, "#ffffff") +
      placedDrawing("t-shirt", -10, -19, 32) +
      [
        [52, -20, 9],
        [64, -42, 6],
        [50, -58, 5],
      ]
        .map(
          ([x, y, r]) =>
            `<circle cx="${x}" cy="${y}" r="${r}" fill="#e0f3ff" stroke="#8ecae6" stroke-width="2"/>`,
        )
        .join(""),
  },
};
