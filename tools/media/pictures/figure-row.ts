// Places the drawn figures side by side.

import type { Figure } from "./figure.ts";
import { IN_WATER } from "./people/person-sprite.ts";
import type { Pose } from "./people/poses.ts";
import { layeredSprites, movedSprite, type Sprite, spritesInRow } from "./sprite.ts";
import { ANIMALS_FACING_LEFT } from "./things/animals.ts";
import { DISTANCE_FROM_SHORE, shore } from "./water.ts";

/** One figure, or several that are drawn together, such as two people who hug. */
export interface FigureGroup {
  first: Figure;
  size: number;
  sprite: Sprite;
  facesLeft?: boolean;
}

export function figureRow(groups: FigureGroup[], hasRealProportions: boolean): Sprite {
  const figures = groups.map(({ first }) => first);
  const sprites = groups.map(({ sprite }) => sprite);
  const row = spritesInRow(sprites, (i) =>
    hasRealProportions ? gapBetween(groups[i]!, groups[i + 1]!) : 50,
  );
  return row.some(({ inWater }) => inWater)
    ? atWater(row, figures.some(standsOnGround))
    : layeredSprites(withDepth(row, figures));
}

/** How far people stand in front of a house or car. So they remain large beside it. */
const OVERLAP = 60;

const isLarge = (thing: Figure, { left, right }: Sprite) =>
  thing.kind === "thing" &&
  !thing.onTable &&
  !thing.position &&
  !thing.action &&
  !ANIMALS_FACING_LEFT.has(thing.name) &&
  left + right > 280;

const standsInFront = ({ first: person }: FigureGroup, { first: thing, sprite }: FigureGroup) =>
  person.kind === "person" && !person.pose.object && !person.pose.travels && isLarge(thing, sprite);

export const isIdle = ({ far, near, object }: Pose) => !far && !near && !object;

/** Moves two guests so close together that their tables are one. */
const SHARED_TABLE = -2 * 60;

/** People who only stand there stand close together. */
function gapBetween(left: FigureGroup, right: FigureGroup): number {
  if (standsInFront(left, right) || standsInFront(right, left)) return -OVERLAP;
  const [one, other] = [left.first, right.first];
  if (one.kind !== "person" || other.kind !== "person") return 24;
  const faceEachOther = !left.facesLeft && right.facesLeft;
  if (faceEachOther && [one, other].every(({ pose }) => pose.object === "chair-at-table"))
    return SHARED_TABLE;
  return isIdle(one.pose) && isIdle(other.pose) ? -8 : 12;
}

/** Every second person stands a little farther away, and large things are behind them all. */
function withDepth(row: Sprite[], figures: Figure[]): Sprite[] {
  let people = 0;
  const distances = figures.map((figure, i) =>
    isLarge(figure, row[i]!) ? 20 : figure.kind === "person" && !figure.pose.object && people++ % 2 ? 12 : 0,
  );
  return [20, 12, 0].flatMap((distance) =>
    row.filter((_, i) => distances[i] === distance).map((sprite) => movedSprite(sprite, 0, -distance)),
  );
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
