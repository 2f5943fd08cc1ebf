// A sprite is a drawn piece of a picture. It stands at 0, 0, and `left`, `right` and `top` say how far it extends.

import { move } from "./svg.ts";

/** How far something extends from the point on the ground where it stands. */
export interface Extent {
  left: number;
  right: number;
  top: number;
}

export interface Sprite extends Extent {
  svg: string;
  /** Drawn on top of all sprites, such as bubbles and arrows. */
  overlay?: string;
  inWater?: boolean;
  /** The extents of the sprites from which it was put together. */
  parts?: Extent[];
}

export function movedSprite(sprite: Sprite, x: number, y = 0, scale = 1): Sprite {
  const moved = (svg = "") => svg && move(x, y, svg, scale);
  const extent = ({ left, right, top }: Extent): Extent => ({
    left: left * scale - x,
    right: right * scale + x,
    top: top * scale - y,
  });
  return {
    inWater: sprite.inWater,
    svg: moved(sprite.svg),
    overlay: moved(sprite.overlay),
    parts: sprite.parts?.map(extent),
    ...extent(sprite),
  };
}

export const mirroredSprite = (sprite: Sprite): Sprite => ({
  ...sprite,
  svg: `<g transform="scale(-1 1)">${sprite.svg}</g>`,
  left: sprite.right,
  right: sprite.left,
});

/** The first sprite is at the back. */
export function layeredSprites(sprites: Sprite[]): Sprite {
  return {
    svg: sprites.map((sprite) => sprite.svg).join(""),
    overlay: sprites.map((sprite) => sprite.overlay ?? "").join(""),
    parts: sprites.flatMap((sprite) => sprite.parts ?? [sprite]),
    left: Math.max(...sprites.map((sprite) => sprite.left)),
    right: Math.max(...sprites.map((sprite) => sprite.right)),
    top: Math.max(...sprites.map((sprite) => sprite.top)),
  };
}

export const spriteRow = (sprites: Sprite[], gap: number): Sprite =>
  layeredSprites(spritesInRow(sprites, () => gap));

/** `gapAfter` returns the space between a sprite and the next. */
export function spritesInRow(sprites: Sprite[], gapAfter: (index: number) => number): Sprite[] {
  const gaps = sprites.map((_, i) => (i < sprites.length - 1 ? gapAfter(i) : 0));
  const width = sprites.reduce((sum, sprite, i) => sum + sprite.left + sprite.right + gaps[i]!, 0);
  let x = -width / 2;
  return sprites.map((sprite, i) => {
    const there = movedSprite(sprite, x + sprite.left);
    x += sprite.left + sprite.right + gaps[i]!;
    return there;
  });
}
