/*
 * Draws plain geometric shapes, lines on a card and direction arrows as SVG strings. The entries
 * are independent of one another, apart from the helpers arrow and board and the shared guide
 * path. Shapes stand on or near y = 0 with negative y upwards, and solid bodies are made from flat
 * pieces whose later parts cover earlier ones.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const BLUE = "#2f6fde";
/**
 * The card goes first, so that the lines passed in are painted on it. Its middle is (0, -54), and
 * lines meant to be central must go through that point.
 */
const board = (inside: string) => rect(-54, -108, 108, 108, "#ffffff", 10) + inside;
const faint = "M-40 -54H40M0 -94V-14";

/**
 * The turning point (0, -50) is the middle of the arrow's height, from -88 to -12. SVG turns
 * clockwise for positive degrees, so 90 brings the tip from (50, -50) to (0, 0), pointing down,
 * and -90 brings it to (0, -100).
 */
const arrow = (degrees: number) =>
  `<g transform="rotate(${degrees} 0 -50)">${filledPath("M-48 -62H4V-88L50 -50L4 -12V-38H-48Z", "#ef476f")}</g>`;

export const SHAPES_AND_ARROWS: OwnDrawings = {
  circle: { draw: () => circle(0, -50, 48, "#ef476f") },
  square: { draw: () => rect(-46, -92, 92, 92, BLUE) },
  triangle: { draw: () => filledPath("M0 -94L54 0H-54Z", "#38a04a") },
  rectangle: { draw: () => rect(-66, -72, 132, 72, "#ff9f1c") },
  oval: { synonyms: "ellipse", draw: () => oval(0, -38, 60, 38, "#8a4fcf") },
  diamond: { synonyms: "rhombus", draw: () => filledPath("M0 -100L42 -50L0 0L-42 -50Z", "#1fb5ad") },
  cube: {
    draw: () =>
      filledPath("M-42 -66L0 -48V0L-42 -18Z", "#2f6fde") +
      filledPath("M42 -66L0 -48V0L42 -18Z", "#1d4fae") +
      filledPath("M0 -84L42 -66L0 -48L-42 -66Z", "#7fa9f2"),
  },
  sphere: {
    draw: () =>
      circle(0, -46, 46, "#d0342c") +
      circle(-6, -52, 36, "#e5564c") +
      circle(-14, -62, 17, "#ff9b90") +
      strokedPath("M-45 -50Q0 -24 45 -50M0 -92Q-34 -46 0 0M0 -92Q34 -46 0 0", "#a3241d", 2.6),
  },
  cylinder: {
    // The lighter lid comes last, because it has to hide the straight upper edge of the body.
    draw: () =>
      rect(-32, -78, 64, 66, "#38a04a") + oval(0, -12, 32, 12, "#38a04a") + oval(0, -78, 32, 12, "#8fd695"),
  },
  cone: { draw: () => filledPath("M0 -96L40 -12H-40Z", "#ff9f1c") + oval(0, -12, 40, 12, "#ff9f1c") },
  pyramid: {
    draw: () => filledPath("M0 -92L24 0L-56 -16Z", "#f2c14e") + filledPath("M0 -92L24 0L56 -22Z", "#c98f2a"),
  },
  line: { synonyms: "straight-line", draw: () => strokedPath("M-60 -30H60", "#2d3748", 9) },
  curve: { synonyms: "curved-line", draw: () => strokedPath("M-60 -10C-30 -90 20 50 60 -50", "#2d3748", 9) },
  point: { synonyms: "dot", draw: () => circle(0, -30, 13, "#2d3748") },
  cross: {
    synonyms: "plus-shape",
    draw: () => filledPath("M-15 -96H15V-63H48V-33H15V0H-15V-33H-48V-63H-15Z", "#e5383b"),
  },
  pentagon: { draw: () => filledPath("M0 -96L50 -60L31 0H-31L-50 -60Z", "#ff85b3") },
  hexagon: { draw: () => filledPath("M-28 -97H28L56 -48.5L28 0H-28L-56 -48.5Z", "#2a9d8f") },
  octagon: { draw: () => filledPath("M-20 -97H20L48 -69V-28L20 0H-20L-48 -28V-69Z", "#7d55c7") },
  "vertical-line": {
    draw: () => board(strokedPath(faint, "#dbe4ee", 3) + strokedPath("M0 -96V-12", "#e5383b", 11)),
  },
  "horizontal-line": {
    draw: () => board(strokedPath(faint, "#dbe4ee", 3) + strokedPath("M-42 -54H42", "#e5383b", 11)),
  },
  "diagonal-line": {
    // From (-38, -16) to (38, -92) the middle is (0, -54), where the two faint guides cross.
    draw: () => board(strokedPath(faint, "#dbe4ee", 3) + strokedPath("M-38 -16L38 -92", "#e5383b", 11)),
  },
  "central-square": {
    synonyms: "in-the-center central middle",
    // Index 4 is column 1, row 1 of the three by three squares: x = -52 + 36 = -16 and y = -106 +
    // 36 = -70. With a side of 32 its middle is (0, -54), the middle of the whole block.
    draw: () =>
      repeat(9, (i) =>
        rect(-52 + (i % 3) * 36, -106 + Math.floor(i / 3) * 36, 32, 32, i === 4 ? "#e5383b" : "#ffffff", 5),
      ),
  },
  "arrow-right": { synonyms: "right to-the-right arrow", draw: () => arrow(0) },
  "arrow-left": { synonyms: "left to-the-left", draw: () => arrow(180) },
  "arrow-up": { synonyms: "up upwards", draw: () => arrow(-90) },
  "arrow-down": { synonyms: "down downwards", draw: () => arrow(90) },
  "arrow-straight": {
    synonyms: "straight straight-ahead",
    draw: () =>
      filledPath("M-60 0L-22 -100H22L60 0Z", "#59636f") +
      filledPath("M-9 -8V-58H-26L0 -94L26 -58H9V-8Z", "#ffffff"),
  },
  "turn-right": {
    // The shaft ends at x = 20 while the head starts at 14, so the overlap leaves no gap between
    // them. The left turn has the same numbers with the sign of x reversed; change both together.
    draw: () =>
      strokedPath("M-34 0V-46Q-34 -66 -14 -66H20", "#ef476f", 20) +
      filledPath("M14 -96L54 -66L14 -36Z", "#ef476f"),
  },
  "turn-left": {
    draw: () =>
      strokedPath("M34 0V-46Q34 -66 14 -66H-20", "#ef476f", 20) +
      filledPath("M-14 -96L-54 -66L-14 -36Z", "#ef476f"),
  },
  "turn-around": {
    synonyms: "u-turn back-again",
    draw: () =>
      strokedPath("M30 0V-50Q30 -80 0 -80T-30 -50V-34", "#ef476f", 18) +
      filledPath("M-60 -40L-30 0L0 -40Z", "#ef476f"),
  },
  "arrows-everywhere": {
    synonyms: "in-all-directions",
    // One upward arrow is turned in steps of 45 degrees around the disc's own middle, (0, -56).
    // Moving the disc means changing the rotation centre too.
    draw: () =>
      circle(0, -56, 11, "#33415c") +
      repeat(
        8,
        (i) =>
          `<g transform="rotate(${i * 45} 0 -56)">${strokedPath("M0 -78V-108M-10 -99L0 -110L10 -99", "#ef476f", 8)}</g>`,
      ),
  },
};
