// Places the drawn figures side by side.

import type { Figure } from "./figure.ts";
import { IN_WATER } from "./people/person-sprite.ts";
import type { Pose } from "./people/poses.ts";
import { layeredSprites, movedSprite, type Sprite, spritesInRow } from "./sprite.ts";
import { DISTANCE_FROM_SHORE, shore } from "./water.ts";

/** `figures` are the first of each sprite, and `facingLeft` are those who face left. */
export function figureRow(
  sprites: Sprite[],
  figures: Figure[],
  facingLeft: Set<number>,
  hasRealProportions: boolean,
): Sprite {
  const row = spritesInRow(sprites, (i) => {
    const faceEachOther = !facingLeft.has(i) && facingLeft.has(i + 1);
    return hasRealProportions ? gapBetween(figures[i]!, figures[i + 1]!, faceEachOther) : 50;
  });
  return row.some(({ inWater }) => inWater)
    ? atWater(row, figures.some(standsOnGround))
    : layeredSprites(withDepth(row, figures));
}

export const isIdle = ({ far, near, object }: Pose) => !far && !near && !object;

/** Moves two guests so close together that their tables are one. */
const SHARED_TABLE = -2 * 60;

const AT_TABLE: Pose["object"][] = ["table", "desk", "dinner", "chess"];

/** People who only stand there stand close together, and people at tables sit at one long table. */
function gapBetween(one: Figure, other: Figure, faceEachOther: boolean): number {
  if (one.kind !== "person" || other.kind !== "person") return 24;
  if (faceEachOther && [one, other].every(({ pose }) => pose.object === "chair-at-table"))
    return SHARED_TABLE;
  if (AT_TABLE.includes(one.pose.object) && AT_TABLE.includes(other.pose.object)) return -62;
  return isIdle(one.pose) && isIdle(other.pose) ? -8 : 12;
}

/** Every second person stands a little farther away, and is drawn behind the others. */
function withDepth(row: Sprite[], figures: Figure[]): Sprite[] {
  let people = 0;
  const isAway = figures.map(
    (figure) => figure.kind === "person" && !figure.pose.object && people++ % 2 === 1,
  );
  return [
    ...row.filter((_, i) => isAway[i]).map((sprite) => movedSprite(sprite, 0, -12)),
    ...row.filter((_, i) => !isAway[i]),
  ];
}

export const standsOnGround = (figure: Figure): boolean =>
  figure.kind === "person" && !IN_WATER.includes(figure.pose.object);

/** People who don't swim stand on the shore, in front of the water. Things alone, such as a buoy, float on it. */
function atWater(row: Sprite[], hasShore: boolean): Sprite {
  const others = row.filter(({ inWater }) => !inWater);
  const swimmers = row.filter(({ inWater }) => inWater);
  const away = (sprites: Sprite[]) => sprites.map((sprite) => movedSprite(sprite, 0, -DISTANCE_FROM_SHORE));
  return hasShore
    ? layeredSprites([...away(swimmers), shore, ...others])
    : { ...layeredSprites([...swimmers, ...away(others)]), inWater: true };
}
