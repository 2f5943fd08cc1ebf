/*
 * Builds pieces of scenery as strings of SVG markup, which callers join with `+`. Nothing here
 * keeps state, so the order of joining is the only depth there is: what comes later covers what
 * came before, within a piece as well as between pieces. The sun and `cloudInSky` take the extents
 * of the figures and let `atFreeSpot` choose among several x positions, while the other pieces
 * stand exactly where the caller puts them. `curtainPaint` and `curtains` both derive the shadow
 * color through `FOLDS`, so that a recoloring finds the color that was drawn.
 */
import type { Extent } from "../sprite.ts";
import {
  circle,
  filledPath,
  move,
  oval,
  rect,
  repeat,
  round,
  SCENE_HEIGHT,
  SCENE_WIDTH,
  shade,
  strokedPath,
} from "../svg.ts";
import { atFreeSpot } from "./free-spot.ts";

/**
 * The rectangle fills the whole scene, so the sky has to come first. Its gradient has the fixed id
 * "sky", so a document should hold only one.
 */
export const sky = (top: string, bottom: string) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/>` +
  `<stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
  `<rect width="${SCENE_WIDTH}" height="${SCENE_HEIGHT}" fill="url(#sky)"/>`;

/**
 * Draws the sun where it isn't behind somebody's head. Keep the class "sun": background.ts finds the sun by it, and
 * replaces it for the weather or time of day.
 */
export function sun(figures: Extent[], x: number, y: number, size = 100): string {
  const at = (there: number) =>
    `<g class="sun">${circle(there, y, size * 0.5, "#ffb52e")}${circle(there, y, size * 0.38, "#ffd93b")}</g>`;
  // The wanted x is tried first. If no spot gives a drawing, the empty result makes `||` draw the
  // sun at x after all.
  return atFreeSpot(figures, [x, 400, 300, 500, 100], { width: size, foot: y + size / 2 }, at) || at(x);
}

/**
 * The ovals lie around (0, 0), so x and y are the middle of the widest one. They reach 46 to
 * either side and 22 down, which `cloudInSky` repeats as its width of 92 and its foot.
 */
export const cloud = (x: number, y: number, scale: number) =>
  move(
    x,
    y,
    oval(0, 0, 46, 22, "#ffffff") + oval(-22, -10, 24, 20, "#ffffff") + oval(16, -18, 30, 26, "#ffffff"),
    scale,
  );

/** Draws a cloud where it doesn't lie on somebody's head like a hat. */
export const cloudInSky = (figures: Extent[], x: number, y: number, scale: number) =>
  atFreeSpot(figures, [x, x + 90, x - 90], { width: 92 * scale, foot: y + 22 * scale }, (there) =>
    cloud(there, y, scale),
  );

/** Draws snowflakes. They lie in other places than the first `alreadyDrawn` ones. */
export const snowflakes = (count: number, alreadyDrawn = 0) =>
  repeat(count, (i) => {
    // Continues the numbering: with 20 already drawn, the next flakes are 20, 21 and so on.
    const k = alreadyDrawn + i;
    // The fractional parts scatter the flakes without randomness, so the same k gives the same
    // place. For k = 1 that is about (604, 256).
    const [x, y] = [800 * ((k * 0.754878) % 1), 450 * ((k * 0.56984) % 1)];
    if (k % 2) return circle(x, y, 3 + (k % 5) * 0.7, "#ffffff");
    const size = 7 + (k % 3) * 2;
    // Each line runs through the center, so three of them make six arms.
    const arms = [0, 60, 120].map((turn) => `<path transform="rotate(${turn})" d="M0 ${-size}V${size}"/>`);
    return `<g transform="translate(${round(x)} ${round(y)})" stroke="#ffffff" stroke-width="3" stroke-linecap="round">${arms.join("")}</g>`;
  });

/**
 * The path `d` must be left open, and run from the left edge to the right one, because the closing
 * part goes straight down and back to x = 0.
 */
export const hills = (d: string, color: string) => filledPath(`${d}V${SCENE_HEIGHT}H0Z`, color);

export function windowWithView(x: number, y: number, width: number, height: number): string {
  // The frame reaches 8 beyond the given size. The bars come last, to cross the cloud and the hill
  // too.
  return (
    rect(x - 8, y - 8, width + 16, height + 16, "#ffffff", 6) +
    `<g class="view">${rect(x, y, width, height, "#a9defa")}</g>` +
    cloud(x + width * 0.34, y + height * 0.42, width / 260) +
    filledPath(
      `M${x} ${y + height}V${y + height * 0.8}Q${x + width / 2} ${y + height * 0.62} ${x + width} ${y + height * 0.84}V${y + height}Z`,
      "#8fd18a",
    ) +
    rect(x + width / 2 - 3, y, 6, height, "#ffffff") +
    rect(x, y + height / 2 - 3, width, 6, "#ffffff")
  );
}

/** The shadows on a curtain are this much darker. */
const FOLDS = 0.9;

/** Paints curtains, with their shadows, in another color. */
export const curtainPaint = (from: string, to: string) => ({
  [from]: to,
  [shade(from, FOLDS)]: shade(to, FOLDS),
});

/** A rod with a curtain on both sides of a window. The arguments are those of the window. */
export function curtains(x: number, y: number, width: number, height: number, color: string): string {
  const drape = (edge: number, side: 1 | -1) => {
    // A positive distance leads away from the window on both sides. With the left edge at 100,
    // `at(26)` is 74 and `at(-26)` is 126, over the glass.
    const at = (distance: number) => edge + side * distance;
    return (
      filledPath(
        `M${at(26)} ${y - 22}H${at(-26)}Q${at(-18)} ${y + height * 0.6} ${at(4)} ${y + height + 26}H${at(30)}Z`,
        color,
      ) +
      strokedPath(
        `M${at(14)} ${y - 18}Q${at(12)} ${y + height * 0.6} ${at(20)} ${y + height + 18}M${at(-6)} ${y - 18}Q${at(-4)} ${y + height * 0.5} ${at(10)} ${y + height + 10}`,
        shade(color, FOLDS),
        4,
      )
    );
  };
  return (
    drape(x, -1) + drape(x + width, 1) + strokedPath(`M${x - 38} ${y - 24}H${x + width + 38}`, "#8a5a3b", 7)
  );
}

/** A rug on the floor, seen from the side. */
export const rug = (x: number, y: number, half: number, color: string) =>
  oval(x, y, half, 34, color) +
  oval(x, y, half - 22, 27, shade(color, 1.06)) +
  oval(x, y, half - 40, 22, color);

/**
 * The white skirting board ends at 387 and so covers the seam at 385.
 */
export const emptyRoom = (wall: string, floor: string) =>
  rect(0, 0, SCENE_WIDTH, SCENE_HEIGHT, wall) +
  rect(0, 385, SCENE_WIDTH, SCENE_HEIGHT - 385, floor) +
  rect(0, 375, SCENE_WIDTH, 12, "#ffffff");

export const house = (x: number, width: number, height: number, wall: string) => {
  const top = 372 - height;
  // Partial columns and rows are dropped: a width of 100 gives two columns, and one under 46 gives
  // no windows.
  return (
    rect(x, top, width, height, wall) +
    repeat(Math.floor(width / 46), (column) =>
      repeat(Math.floor(height / 62), (row) =>
        rect(x + 14 + column * 46, top + 18 + row * 62, 24, 34, "#fff6d8", 3),
      ),
    )
  );
};

export const blackboard = (x: number, y: number, width: number, height: number) =>
  rect(x - 12, y - 12, width + 24, height + 24, "#a9713f", 8) + rect(x, y, width, height, "#2f6b55", 4);

export const wallPicture = (x: number, y: number, width: number, height: number) =>
  rect(x, y, width, height, "#8a5a3b", 4) +
  rect(x + 10, y + 6, width - 20, height - 12, "#bde0fe") +
  filledPath(
    `M${x + 10} ${y + height - 6}L${x + width * 0.4} ${y + height * 0.4}L${x + width * 0.62} ${y + height * 0.7}L${x + width * 0.74} ${y + height * 0.52}L${x + width - 10} ${y + height - 6}Z`,
    "#6a994e",
  );

export const ceilingLamp = (x: number, length: number, shade: string) =>
  rect(x - 2, 0, 4, length, "#5b4636") +
  filledPath(
    `M${x - 36} ${length + 40}Q${x - 32} ${length - 4} ${x} ${length - 4}T${x + 36} ${length + 40}Z`,
    shade,
  ) +
  oval(x, length + 42, 26, 8, "#ffe8a3");

/**
 * The radii go 6, 9, 12 and start again. `colors` may be empty only if `points` is.
 */
export const coloredDots = (points: [number, number][], colors: string[]) =>
  points.map(([x, y], i) => circle(x, y, 6 + (i % 3) * 3, colors[i % colors.length]!)).join("");
