import { PLACES } from "../places/places.ts";
import type { Sprite } from "../sprite.ts";
import { drawing, visibleBox } from "./drawings.ts";
import { OWN } from "./own.ts";

/** A thing standing at 0, 0, its longer side `size`, measured by what is really seen of it. */
export function fitted(name: string, size: number, flip = false): Sprite {
  if (name.startsWith(POSTCARD)) return postcard(name.slice(POSTCARD.length), size);
  const box = visibleBox(name);
  const scale = size / (OWN[name]?.natural ? 100 : Math.max(box.width, box.height));
  const [width, height] = [box.width * scale, box.height * scale];
  return {
    svg:
      `<g transform="scale(${(flip ? -scale : scale).toFixed(4)} ${scale.toFixed(4)})` +
      ` translate(${(-box.x - box.width / 2).toFixed(2)} ${(-box.y - box.height).toFixed(2)})">${drawing(name)!.svg}</g>`,
    left: width / 2,
    right: width / 2,
    top: height,
  };
}

/** Names of places where a thing is expected: one thinks of the beach, goes to the kitchen. */
export const POSTCARD = "place:";

function postcard(place: string, size: number): Sprite {
  const scale = size / 500;
  const { draw, furniture, alone } = PLACES[place]!;
  return {
    svg:
      `<g transform="scale(${scale.toFixed(4)}) translate(-400 -500)"><clipPath id="card-${place}"><circle cx="400" cy="250" r="238"/></clipPath>` +
      `<circle cx="400" cy="250" r="250" fill="#ffffff"/><g clip-path="url(#card-${place})">${draw()}${furniture?.() ?? ""}${alone?.() ?? ""}</g></g>`,
    left: size / 2,
    right: size / 2,
    top: size,
  };
}
