import { INDOORS } from "./indoors.ts";
import { NATURE } from "./nature.ts";
import { OUTDOORS } from "./outdoors.ts";
import type { Place } from "./place.ts";
import { TOWN } from "./town.ts";
import { TRAVEL } from "./travel.ts";

export const PLACES: Record<string, Place> = { ...OUTDOORS, ...INDOORS, ...TOWN, ...TRAVEL, ...NATURE };
