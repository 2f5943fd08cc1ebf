// Adds to a figure its shadow, and the arrow or cross that an author asks for.

import type { Figure } from "./figure.ts";
import type { Pose } from "./people/poses.ts";
import type { Sprite } from "./sprite.ts";
import { round, strokedPath } from "./svg.ts";

/** What belongs to a pose without standing on the ground. */
const ABOVE_GROUND: Pose["object"][] = [
  "board",
  "barbell",
  "rod",
  "rope",
  "balls",
  "long-nose",
  "ladder",
  "house",
];

/** Draws the shadow where something touches the ground. The light comes from the upper right. */
export function withShadow(sprite: Sprite, figure?: Figure): Sprite {
  const standsAlone =
    figure?.kind === "person" && (!figure.pose.object || ABOVE_GROUND.includes(figure.pose.object));
  const widest = standsAlone ? 58 : 400;
  const [left, right] = [Math.min(widest, sprite.left), Math.min(widest, sprite.right)];
  const half = (left + right) / 2;
  const shadow = `<ellipse cx="${round((right - left) / 2 - half * 0.14)}" cy="-1" rx="${round(half * 1.14)}" ry="${round(8 + half * 0.04)}" fill="url(#shadow)"/>`;
  return { ...sprite, svg: shadow + sprite.svg };
}

export const ARROW_HEIGHT = 84;

/** An arrow or cross is drawn over a person's head, which is at 0, and over the middle of other drawings. */
const middleForMark = (figure: Figure, { left, right }: Sprite) =>
  figure.kind === "person" && !figure.pose.object ? 0 : (right - left) / 2;

export function arrowOver(figure: Figure, sprite: Sprite): string {
  const middle = middleForMark(figure, sprite);
  const y = -sprite.top - 70;
  return strokedPath(`M${middle} ${y}v46M${middle - 22} ${y + 28}l22 22l22 -22`, "#ef476f", 15);
}

/** Figures of the kind `faded` are pale without an arrow, so that the meant one is seen at a glance. */
export function withMark(figure: Figure, sprite: Sprite, faded?: Figure["kind"]): Sprite {
  if (figure.kind === faded && !figure.pointedAt)
    return { ...sprite, svg: `<g filter="url(#pale)">${sprite.svg}</g>` };
  if (figure.pointedAt && !figure.position)
    return {
      ...sprite,
      overlay: `${sprite.overlay ?? ""}${arrowOver(figure, sprite)}`,
      top: sprite.top + ARROW_HEIGHT,
    };
  if (figure.crossedOut) {
    const middle = middleForMark(figure, sprite);
    const r = Math.min(sprite.top, sprite.left + sprite.right) * 0.42;
    const y = -sprite.top / 2;
    const cross = `M${middle - r} ${y - r}l${2 * r} ${2 * r}M${middle + r} ${y - r}l${-2 * r} ${2 * r}`;
    return {
      ...sprite,
      overlay: `${sprite.overlay ?? ""}${strokedPath(cross, "#ffffff", 30)}${strokedPath(cross, "#e5383b", 18)}`,
    };
  }
  return sprite;
}
