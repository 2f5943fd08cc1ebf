import type { Sprite } from "./sprite.ts";
import { filledPath, repeat, strokedPath } from "./svg.ts";

export const WATER_HEIGHT = 70;

/** Water in front of a swimmer. It reaches from one edge of the picture to the other. */
export const water = () =>
  filledPath(`M-900 ${-WATER_HEIGHT}${"q25 -16 50 0t50 0".repeat(18)}V300H-900Z`, "#4db8f0") +
  repeat(7, (i) => strokedPath(`M${-380 + i * 118} ${-40 + (i % 2) * 22}q18 -10 36 0t36 0`, "#bfe9ff", 6));

/** How much farther away people swim if others stand on the ground. */
export const DISTANCE_FROM_SHORE = 64;

/** The ground for those who don't swim. */
export const shore: Sprite = {
  svg: filledPath("M-900 -30Q-300 -52 0 -34T900 -40V300H-900Z", "#f6deaa"),
  left: 0,
  right: 0,
  top: 0,
};
