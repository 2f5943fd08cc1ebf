// Some things never stand on a floor: parts of the body, things in the sky, hearts and wall clocks.

import type { Sprite } from "../sprite.ts";
import { circle } from "../svg.ts";
import { HEAD_AND_CHEST_ICONS, nameWithoutColor } from "./drawings.ts";
import { OWN_DRAWINGS } from "./own-drawings.ts";

const HANDS_AND_FACES = /(^|-)(faces?|hands?|handshake|fist|fingers?|thumbs|index|biceps|head)(-|$)/;
const NOT_BODY_PARTS = /holding-hands|hand-fan|^card-/;
const BODY_PARTS = "ear eye eyes nose mouth biting-lip tongue tooth brain lungs anatomical-heart foot".split(
  " ",
);

const FLOATING_THINGS =
  "sun full-moon crescent-moon star cloud cloud-with-rain cloud-with-lightning ringed-planet comet satellite snowflake flying-saucer sweat-droplets wall-clock musical-notes musical-note red-heart broken-heart".split(
    " ",
  );

export const neverStandsOnGround = (name: string) =>
  isBodyPart(name) || FLOATING_THINGS.includes(nameWithoutColor(name));

export function isBodyPart(name: string): boolean {
  const plain = nameWithoutColor(name);
  return (
    OWN_DRAWINGS[plain]?.isBodyPart ??
    ([...BODY_PARTS, ...HEAD_AND_CHEST_ICONS].includes(plain) ||
      (HANDS_AND_FACES.test(plain) && !NOT_BODY_PARTS.test(plain)))
  );
}

/** Puts a white disc behind a hand or face. Without it, a hand beside people might seem to be theirs. */
export function withWhiteDisc(thing: Sprite): Sprite {
  const r = Math.max(thing.top, thing.left + thing.right) * 0.68;
  const middle = thing.top / 2;
  return {
    svg: `<g filter="url(#soft)">${circle(0, -middle, r, "#ffffff")}</g>${thing.svg}`,
    left: r,
    right: r,
    top: middle + r,
  };
}
