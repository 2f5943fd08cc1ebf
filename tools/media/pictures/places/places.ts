/*
 * Merges the five tables of places into one lookup by name; a later table wins if names repeat.
 */
import { INDOORS } from "./indoors.ts";
import { INSIDE_VEHICLES } from "./inside-vehicles.ts";
import { NATURE } from "./nature.ts";
import { OUTDOORS } from "./outdoors.ts";
import type { Place } from "./place.ts";
import { PUBLIC_PLACES } from "./public-places.ts";

export const PLACES: Record<string, Place> = {
  ...OUTDOORS,
  ...INDOORS,
  ...PUBLIC_PLACES,
  ...INSIDE_VEHICLES,
  ...NATURE,
};
