// Beside people, clocks, calendars and numbers hang on the wall, and the sun and clouds are in the sky.

import type { Figure } from "./figure.ts";
import type { Place } from "./places/place.ts";
import { layeredSprites, movedSprite, type Sprite } from "./sprite.ts";
import { rect } from "./svg.ts";
import { thingSprite } from "./things/thing-sprite.ts";

/** Where figures may be drawn. */
export interface Area {
  left: number;
  right: number;
  top: number;
}

/** The signs that hang on the wall, and how large they are there compared with a sign alone in a picture. */
const SIZES_ON_WALL: Record<string, number> = {
  clock: 0.44,
  day: 0.48,
  often: 0.48,
  month: 0.5,
  date: 0.5,
  year: 0.5,
  span: 0.5,
  temperature: 0.5,
  number: 0.62,
  percent: 0.62,
  price: 0.62,
  ordinal: 0.42,
};

const IN_THE_SKY = new Set(
  "sun full-moon crescent-moon star cloud cloud-with-rain cloud-with-snow cloud-with-lightning".split(" "),
);

/** Other things that hang on the wall, and their size there. */
const ON_THE_WALL: Record<string, number> = {
  "day-before": 270,
  "this-day": 270,
  "day-after": 270,
  "wall-clock": 130,
  calendar: 150,
};

const SMALLEST_COLUMN = 150;
const GAP = 16;

/** Takes what hangs out of the row of figures, and places it in the upper corners of the `area`. */
export function splitOffHangingThings(
  figures: Figure[],
  place: Place | undefined,
  area: Area,
): { others: Figure[]; hanging: Sprite[]; free: Area } {
  const hasPeople = figures.some((figure) => figure.kind === "person");
  const isSequence = figures.some(({ name }) => name.startsWith("arrow"));
  const hangs = (figure: Figure) =>
    figures.length > 1 &&
    figure.count === 1 &&
    !figure.position &&
    (figure.kind === "sign"
      ? figure.name in SIZES_ON_WALL && (hasPeople || (figure.name === "clock" && !!place))
      : hasPeople &&
        !isSequence &&
        (figure.name in ON_THE_WALL || (IN_THE_SKY.has(figure.name) && (!place || place.isOutdoors))));
  const drawn = (figure: Figure): Sprite =>
    figure.kind === "sign"
      ? movedSprite(
          figure.name === "clock" && place?.isOutdoors ? onPost(figure.sprite) : figure.sprite,
          0,
          0,
          SIZES_ON_WALL[figure.name],
        )
      : thingSprite(figure.name, ON_THE_WALL[figure.name] ?? 116 * figure.scale);

  const others = figures.filter((figure) => !hangs(figure));
  const first = figures.indexOf(others[0]!);
  const atLeft = (figure: Figure, i: number) => figure.kind === "thing" && i < first;
  const [left, right] = [true, false].map((isLeft) =>
    figures.filter((figure, i) => hangs(figure) && atLeft(figure, i) === isLeft).map(drawn),
  ) as [Sprite[], Sprite[]];
  // Above three people there is room for a wide calendar, but not beside them.
  const above = others.length > 2 ? right.filter(isWide) : [];
  const beside = right.filter((sprite) => !above.includes(sprite));
  const free = {
    left: area.left + columnWidth(left),
    right: area.right - columnWidth(beside),
    top: Math.max(area.top, ...above.map(({ top }) => top + GAP)),
  };
  const middle = (free.left + free.right) / 2;
  return {
    others,
    free,
    hanging: [
      ...column(left, area.left + columnWidth(left) / 2),
      ...column(beside, area.right - columnWidth(beside) / 2),
      ...above.map((sprite) => movedSprite(sprite, middle, sprite.top + GAP / 2)),
    ],
  };
}

const isWide = ({ left, right }: Sprite) => left + right > 260;

function columnWidth(sprites: Sprite[]): number {
  if (!sprites.length) return 0;
  const { left, right } = layeredSprites(sprites);
  return Math.max(SMALLEST_COLUMN, left + right + 2 * GAP);
}

function column(sprites: Sprite[], x: number): Sprite[] {
  let foot = GAP;
  return sprites.map((sprite) => {
    foot += sprite.top + GAP / 2;
    return movedSprite(sprite, x, foot);
  });
}

/** Outdoors, clocks stand on a post. */
const onPost = (clock: Sprite): Sprite => ({
  ...clock,
  svg: rect(-11, -20, 22, 640, "#4a5560") + rect(-44, 600, 88, 26, "#37404a", 8) + clock.svg,
});
