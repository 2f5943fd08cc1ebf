import type { Place } from "./addresses.ts";

/** Verb lessons that teach the regular endings of a tense: they have a player of their own. */
export const endingLessons = { first: 117, last: 140 } as const;

/** Name of the template in app/pages that a place's document is made from. */
export function templateOf(place: Place): string {
  if ("screen" in place) return place.screen;
  const { module, lesson } = place;
  const teachesEndings = module === "verb" && lesson >= endingLessons.first && lesson <= endingLessons.last;
  return teachesEndings ? "ending" : module;
}
