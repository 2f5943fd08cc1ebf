import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/draw-person.ts";
import { PLACES } from "../places/places.ts";
import type { Sprite } from "../sprite.ts";
import { findDrawing, visibleArea } from "./drawings.ts";
import { OWN_DRAWINGS } from "./own-drawings.ts";

/** Draws a thing, place or person. `size` is the longer side of the visible part. */
export function thingSprite(name: string, size: number, flip = false): Sprite {
  if (name.startsWith(PERSON_PREFIX)) return portrait(name.slice(PERSON_PREFIX.length), size);
  if (name.startsWith(PLACE_PREFIX)) return postcard(name.slice(PLACE_PREFIX.length), size);
  const area = visibleArea(name);
  const scale = size / (OWN_DRAWINGS[name]?.keepsSize ? 100 : Math.max(area.width, area.height));
  const [width, height] = [area.width * scale, area.height * scale];
  return {
    svg:
      `<g transform="scale(${(flip ? -scale : scale).toFixed(4)} ${scale.toFixed(4)})` +
      ` translate(${(-area.x - area.width / 2).toFixed(2)} ${(-area.y - area.height).toFixed(2)})">${findDrawing(name)!.svg}</g>`,
    left: width / 2,
    right: width / 2,
    top: height,
  };
}

/** Marks a thing that is a place: "beach" in emma:think>beach becomes "place:beach". It is drawn as a round picture. */
export const PLACE_PREFIX = "place:";

function postcard(place: string, size: number): Sprite {
  const scale = size / 500;
  const { draw, blackboard, furniture, whenEmpty } = PLACES[place]!;
  return {
    svg:
      `<g transform="scale(${scale.toFixed(4)}) translate(-400 -500)"><clipPath id="card-${place}"><circle cx="400" cy="250" r="238"/></clipPath>` +
      `<circle cx="400" cy="250" r="250" fill="#ffffff"/><g clip-path="url(#card-${place})">${draw([])}${blackboard?.() ?? ""}${furniture?.([]) ?? ""}${whenEmpty?.() ?? ""}</g></g>`,
    left: size / 2,
    right: size / 2,
    top: size,
  };
}

/**
 * Marks a thing that is a person: "luis" in emma:miss>luis becomes "person:luis". It is drawn as a round portrait.
 */
export const PERSON_PREFIX = "person:";

function portrait(name: string, size: number): Sprite {
  const look = PEOPLE[name]!.looks[0]!;
  const scale = size / 130;
  const middle = look.child ? 176 : 236;
  return {
    svg:
      `<g transform="scale(${scale.toFixed(4)}) translate(0 -65)"><clipPath id="portrait-${name}"><circle cx="0" cy="0" r="62"/></clipPath>` +
      `<circle cx="0" cy="0" r="65" fill="#ffffff"/><circle cx="0" cy="0" r="62" fill="#dff4ff"/>` +
      `<g clip-path="url(#portrait-${name})"><g transform="translate(0 ${middle})">${drawPerson(look, {}).svg}</g></g></g>`,
    left: size / 2,
    right: size / 2,
    top: size,
  };
}
