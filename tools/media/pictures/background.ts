import type { Place } from "./places/place.ts";
import type { SceneModifier } from "./scene-modifiers.ts";
import { circle, HEIGHT, oval, rect, WIDTH } from "./svg.ts";

interface Occupied {
  hasNoFigures: boolean;
  /** Figures may bring furniture, which replaces the place's own. */
  bringsFurniture: boolean;
}

export function placeBackground(
  place: Place,
  settings: SceneModifier[],
  { hasNoFigures: empty, bringsFurniture: furnished }: Occupied,
): string {
  let ground = place.draw();
  if (!furnished) ground += place.furniture?.() ?? "";
  if (empty) ground += place.whenEmpty?.() ?? "";
  for (const { skyColours: sky, replacementSun: sun } of settings) {
    if (sky) ground = withSky(ground, sky);
    if (sky || sun) ground = ground.replace(/<g class="sun">.*?<\/g>/, sun ?? "");
  }
  return ground;
}

/** Replaces the colours of the sky, and of the sky that windows show. */
const withSky = (ground: string, [top, bottom]: [string, string]) =>
  ground
    .replace(/(id="sky".*?stop-color=")[^"]+(".*?stop-color=")[^"]+/, `$1${top}$2${bottom}`)
    .replace(/(<g class="view">.*?fill=")[^"]+/g, `$1${bottom}`);

const rgbOf = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));

function colourDistance(one: string, other: string): number {
  const parts = rgbOf(other);
  return Math.hypot(...rgbOf(one).map((part, i) => part - parts[i]!));
}

export const BACKGROUND_CIRCLE = { x: 400, y: 236, r: 212 };

const COLOURS = [
  ["#fff3d6", "#ffe0a3", "#f7c873"],
  ["#dff4ff", "#b8e3fb", "#8ecdf0"],
  ["#e6f7e1", "#c2eab8", "#99d68b"],
  ["#ffe6e3", "#ffc9c2", "#f5a79d"],
  ["#efe7ff", "#d8c8fb", "#bda5f0"],
] as const;

/**
 * Draws a background without a place. Its colour contrasts with `figures`, the SVG in front of it. `foot` is the
 * height of the floor, if there is one.
 */
export function plainBackground(seed: number, figures: string, foot?: number): string {
  const painted = new Set(figures.match(/#[0-9a-f]{6}\b/g));
  const likeness = ([, spot]: (typeof COLOURS)[number]) =>
    [...painted].reduce((sum, colour) => sum + Math.max(0, 1 - colourDistance(colour, spot) / 52), 0);
  const usual = COLOURS[seed % COLOURS.length]!;
  const [wall, spot, floor] =
    likeness(usual) < 0.2
      ? usual
      : COLOURS.map((_, i) => COLOURS[(seed + i) % COLOURS.length]!).reduce((best, other) =>
          likeness(other) < likeness(best) - 0.05 ? other : best,
        );
  return (
    rect(0, 0, WIDTH, HEIGHT, wall) +
    circle(BACKGROUND_CIRCLE.x, BACKGROUND_CIRCLE.y, BACKGROUND_CIRCLE.r, spot) +
    (foot === undefined ? "" : oval(BACKGROUND_CIRCLE.x, foot - 2, 260, 24, floor))
  );
}
