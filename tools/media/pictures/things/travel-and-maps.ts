/*
 * Draws travel documents, an airplane, two maps and four compasses as strings of SVG shapes, where
 * later shapes cover earlier ones. The compasses share one function and are added by a loop: the
 * place of a direction in the list, times 90, is its angle, so east gets 90. The order of that
 * list therefore matters. Their fixed visible area reaches from the letter above the dial to the
 * dial's lower edge.
 */
import { circle, filledPath, rect, repeat, strokedPath, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";

/**
 * `angle` is in degrees clockwise from north. Only the red needle turns with it, while the dial
 * and the "N" stay fixed.
 */
const compass = (angle: number) => {
  // The shape points up and is turned around the middle of the dial, (0, -50), so one path serves
  // for all eight directions.
  const point = (turn: number, color: string) =>
    `<path d="M0 -50L-9 -59L0 -92L9 -59Z" transform="rotate(${turn} 0 -50)" fill="${color}"/>`;
  // The pale diagonal points come first, so the darker main points cover their inner ends. The red
  // needle is wider and longer than the gray point below it and hides it completely.
  return (
    circle(0, -50, 56, "#e0aa1e") +
    circle(0, -50, 49, "#fffdf5") +
    [45, 135, 225, 315].map((turn) => point(turn, "#e3e8ef")).join("") +
    [0, 90, 180, 270].map((turn) => point(turn, "#8d99a8")).join("") +
    `<path d="M0 -38L-15 -56L0 -96L15 -56Z" transform="rotate(${angle} 0 -50)" fill="#e5383b"/>` +
    circle(0, -50, 6, "#33415c") +
    text("N", 0, -116, 24, "#33415c")
  );
};

export const TRAVEL_AND_MAPS: OwnDrawings = {
  passport: {
    // The golden ring is a full circle with a smaller one in the cover's color on top, which
    // leaves a band of 4.
    draw: () =>
      rect(-34, -94, 68, 94, "#8f1d2c", 6) +
      circle(0, -56, 18, "#e0aa1e") +
      circle(0, -56, 14, "#8f1d2c") +
      strokedPath("M-14 -56H14M0 -70V-42M-10 -66Q0 -58 10 -66M-10 -46Q0 -54 10 -46", "#e0aa1e", 2.5) +
      rect(-18, -24, 36, 5, "#e0aa1e", 2),
  },
  "boarding-pass": {
    synonyms: "plane-ticket",
    draw: () =>
      rect(-60, -52, 120, 50, "#ffffff", 6) +
      rect(-60, -52, 120, 14, "#2f6fde", 6) +
      strokedPath("M28 -38V-2", "#b4c1cf", 2) +
      strokedPath("M-48 -26H-20M-48 -14H-28", "#b4c1cf", 4) +
      filledPath("M-8 -14L16 -26L20 -22L10 -14L12 -6L8 -6L2 -11Z", "#2f6fde") +
      strokedPath("M36 -30v22M42 -30v22M47 -30v22M52 -30v22", DARK, 2.4),
  },
  airplane: {
    synonyms: "plane aeroplane jet",
    // The nose points to the left. The tail and the wheels come before the body, which hides where
    // they are attached, and the near wing comes last. The gray belly follows the body's lower
    // edge, so change both together.
    draw: () =>
      filledPath("M30 -50L56 -92H76L68 -46Z", "#2f6fde") +
      filledPath("M44 -44L84 -58H96L74 -36Z", "#1d4fae") +
      strokedPath("M-52 -26V-8M14 -26V-8", "#5b6b80", 5) +
      circle(-52, -6, 7, "#222b38") +
      circle(8, -6, 7, "#222b38") +
      circle(22, -6, 7, "#222b38") +
      filledPath("M-92 -36Q-86 -60 -54 -62H48Q76 -60 84 -46Q70 -26 34 -24H-58Q-90 -24 -92 -36Z", "#ffffff") +
      filledPath("M-92 -36Q-90 -24 -58 -24H34Q62 -26 76 -37H-92Z", "#c9d5e0") +
      filledPath("M-85 -48Q-78 -59 -62 -61V-48Z", "#37475a") +
      repeat(7, (i) => rect(-48 + i * 14, -54, 8, 10, "#4d9de0", 3)) +
      rect(-22, -26, 30, 14, "#8b9bb0", 7) +
      filledPath("M-14 -36H18L56 -8H36Z", "#2f6fde"),
  },
  americas: {
    synonyms: "north-and-south-america",
    draw: () =>
      rect(-66, -124, 132, 124, "#8ecdf5", 14) +
      filledPath(
        "M-58 -104L-46 -112L-20 -114L-8 -108L2 -116L14 -108L8 -100L18 -94L30 -98L34 -90L22 -84L14 -78L6 -68L4 -62L-4 -66L-14 -64L-12 -56L-6 -54L0 -46L8 -44L4 -40L-6 -44L-16 -54L-24 -60L-30 -74L-38 -84L-44 -96L-56 -98Z",
        "#4caf50",
      ) +
      filledPath("M26 -118L44 -120L46 -110L36 -102L28 -108Z", "#f4f7fa") +
      filledPath(
        "M6 -44Q18 -50 26 -42Q42 -40 46 -30Q44 -18 34 -14Q28 -4 20 0L16 -4Q18 -18 10 -24Q0 -34 6 -44Z",
        "#4caf50",
      ),
  },
  "south-america": {
    synonyms: "continent",
    draw: () =>
      circle(0, -56, 56, "#8ecdf5") +
      filledPath(
        "M-14 -103Q2 -108 12 -99Q24 -97 28 -87Q42 -84 42 -74Q38 -62 32 -56Q30 -46 20 -42Q16 -32 8 -28Q4 -22 2 -16Q-2 -8 -2 -4Q-10 -6 -10 -16Q-12 -32 -10 -44Q-12 -56 -22 -64Q-30 -76 -22 -86Q-22 -98 -14 -103Z",
        "#4caf50",
      ),
  },
  ...Object.fromEntries(
    ["north", "east", "south", "west"].map((name, i) => [
      `compass-${name}`,
      { visibleArea: { x: -56, y: -130, width: 112, height: 136 }, draw: () => compass(i * 90) },
    ]),
  ),
};
