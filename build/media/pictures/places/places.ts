/*
 * Where both lists have the same name, the indoor place wins.
 */
import { INDOORS } from "./indoors.ts";
import { OUTDOORS } from "./outdoors.ts";
import type { Place } from "./place.ts";

export const PLACES: Record<string, Place> = { ...OUTDOORS, ...INDOORS };
