import { findLesson } from "../course/map.ts";
import type { Place } from "./addresses.ts";

/** Name of the template in app/pages that a place's document is made from. */
export function templateOf(place: Place): string {
  if ("screen" in place) return place.screen;
  const { module, lesson } = place;
  // The regular endings of a tense have a player of their own.
  return findLesson(`${module}${lesson}`)?.group === "Endings" ? "ending" : module;
}
