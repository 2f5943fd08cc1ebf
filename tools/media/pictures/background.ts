/*
 * Builds the svg behind the figures of a picture, in one of two ways. With a place, the place
 * draws itself and the scene modifiers then edit the finished svg text, so the markup of places
 * and these patterns must change together. Without one, a color scheme is chosen by comparing its
 * circle color with the colors in the figures' svg, so the figures must be drawn first.
 */
import type { Place } from "./places/place.ts";
import type { SceneModifier } from "./scene-modifiers.ts";
import type { Extent } from "./sprite.ts";
import {
  circle,
  filledPath,
  move,
  oval,
  rect,
  SCENE_HEIGHT,
  SCENE_WIDTH,
  shade,
  strokedPath,
} from "./svg.ts";

/**
 * Optional parts of the place are left out when the figures bring their own. Modifiers apply in
 * order, each to the result of the one before.
 */
export function backgroundOfPlace(
  place: Place,
  modifiers: SceneModifier[],
  figures: Extent[],
  brought: { furniture: boolean; blackboard: boolean },
): string {
  let svg = place.draw(figures);
  if (!brought.blackboard) svg += place.blackboard?.() ?? "";
  if (!brought.furniture) svg += place.furniture?.(figures) ?? "";
  if (!figures.length) svg += place.whenEmpty?.() ?? "";
  for (const { skyColors, replacementSun } of modifiers) {
    if (skyColors) svg = withSky(svg, skyColors);
    // New sky colors without a replacement remove the sun. The match ends at the first closing
    // tag, so the sun group must not contain other groups.
    if (skyColors || replacementSun) svg = svg.replace(/<g class="sun">.*?<\/g>/, replacementSun ?? "");
  }
  return svg;
}

/** Replaces the colors of the sky, also behind windows. */
const withSky = (place: string, [top, bottom]: [string, string]) =>
  place
    .replace(/(id="sky".*?stop-color=")[^"]+(".*?stop-color=")[^"]+/, `$1${top}$2${bottom}`)
    .replace(/(<g class="view">.*?fill=")[^"]+/g, `$1${bottom}`);

/**
 * Expects six digits after the sign: "#ffe0a3" gives 255, 224, 163.
 */
const rgbOf = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));

function colorDistance(one: string, other: string): number {
  const parts = rgbOf(other);
  return Math.hypot(...rgbOf(one).map((part, i) => part - parts[i]!));
}

export const BACKGROUND_CIRCLE_GEOMETRY = { x: 400, y: 236, r: 212 };

const COLOR_SCHEMES: readonly [wall: string, circle: string, floor: string][] = [
  ["#fff3d6", "#ffe0a3", "#f7c873"],
  ["#dff4ff", "#b8e3fb", "#8ecdf0"],
  ["#e6f7e1", "#c2eab8", "#99d68b"],
  ["#ffe6e3", "#ffc9c2", "#f5a79d"],
  ["#efe7ff", "#d8c8fb", "#bda5f0"],
  ["#e0f5f3", "#b5e3de", "#8bcbc5"],
  ["#e9edf7", "#cdd6ec", "#aab8da"],
];

/** Draws a plain background in a color that contrasts with the figures, and a floor that is wide enough for them. */
export function backgroundWithoutPlace(
  seed: number,
  figuresSvg: string,
  floorY?: number,
  figures: Extent[] = [],
  hasPeople = false,
): string {
  // Finds only lowercase colors with six digits. Without a match the set is empty and the first
  // scheme stays.
  const figureColors = new Set(figuresSvg.match(/#[0-9a-f]{6}\b/g));
  // Each distinct color adds from 0, at a distance of 52 or more, to 1 for the same color; a
  // distance of 26 adds 0.5.
  const likeness = ([, behindFigures]: (typeof COLOR_SCHEMES)[number]) =>
    [...figureColors].reduce(
      (sum, color) => sum + Math.max(0, 1 - colorDistance(color, behindFigures) / 52),
      0,
    );
  // Rotates the list to start at the seed: 9 starts at index 2.
  const schemes = COLOR_SCHEMES.map((_, i) => COLOR_SCHEMES[(seed + i) % COLOR_SCHEMES.length]!);
  // The seed's scheme stays unless it is too similar. Another must then be better by more than
  // 0.05, so near ties go to the earlier one.
  const [wall, behindFigures, floor] =
    likeness(schemes[0]!) < 0.2
      ? schemes[0]!
      : schemes.reduce((best, other) => (likeness(other) < likeness(best) - 0.05 ? other : best));
  const { x, y, r } = BACKGROUND_CIRCLE_GEOMETRY;
  // Half the floor's width, measured from the circle's center. A figure from x = 100 to 650 has
  // left -100 and right 650, so the farthest edge is 300 away and the floor gets 324.
  const farthest = Math.max(0, ...figures.flatMap(({ left, right }) => [x + left, right - x]));
  const groundWidth = Math.max(260, Math.min(386, farthest + 24));
  const plants =
    floorY === undefined || !hasPeople
      ? ""
      : leaves(x - groundWidth + 44, floorY - 8, 1, wall, behindFigures) +
        leaves(x + groundWidth - 40, floorY - 8, 0.8, wall, behindFigures);
  return (
    rect(0, 0, SCENE_WIDTH, SCENE_HEIGHT, wall) +
    circle(x, y, r, behindFigures) +
    plants +
    (floorY === undefined ? "" : oval(x, floorY - 2, groundWidth, 24, floor))
  );
}

/** A plant in the colors of the background, so that it fills empty corners without drawing attention. */
const leaves = (x: number, y: number, scale: number, light: string, color: string) =>
  move(
    x,
    y,
    [-52, 46, -24, 22, -2]
      .map(
        (turn, i) =>
          `<g transform="rotate(${turn}) scale(${0.8 + i * 0.1})">${filledPath("M0 0Q-30 -52 0 -112Q30 -52 0 0Z", shade(color, i % 2 ? 0.9 : 0.94))}${strokedPath("M0 -4V-88", light, 2.6)}</g>`,
      )
      .join(""),
    scale,
  );
