// Our own drawings, for what the icon sets lack or draw badly. Each stands at 0, 0 and is about 100 wide or high.

import { BATHROOM } from "./bathroom.ts";
import { BODY } from "./body.ts";
import { CAR_PARTS } from "./car-parts.ts";
import { CLOTHES } from "./clothes.ts";
import { CREATURES } from "./creatures.ts";
import { DAYS_AND_WEEKS } from "./days-and-weeks.ts";
import type { Rectangle } from "./drawings.ts";
import { FOOD } from "./food.ts";
import { FURNITURE_AND_HOUSE } from "./furniture-and-house.ts";
import { HEALTH_AND_EMERGENCIES } from "./health-and-emergencies.ts";
import { INSIDE_BODY } from "./inside-body.ts";
import { KITCHEN } from "./kitchen.ts";
import { LESSON_SCREENS } from "./lesson-screen.ts";
import { LETTERS_AND_TEXTS } from "./letters-and-texts.ts";
import { MATERIALS } from "./materials.ts";
import { MISCELLANEOUS } from "./miscellaneous.ts";
import { MONEY_AND_LAW } from "./money-and-law.ts";
import { OPPOSITES } from "./opposites.ts";
import { OUTDOOR_THINGS } from "./outdoor-things.ts";
import { PHOTOS_AND_ART } from "./photos-and-art.ts";
import { SCHOOL_AND_OFFICE } from "./school-and-office.ts";
import { SCREENS_AND_DEVICES } from "./screens-and-devices.ts";
import { SHAPES_AND_ARROWS } from "./shapes-and-arrows.ts";
import { SYMBOLS } from "./symbols.ts";
import { TOOLS_AND_CONTAINERS } from "./tools-and-containers.ts";
import { TOYS_AND_MUSIC } from "./toys-and-music.ts";
import { TRAVEL_AND_MAPS } from "./travel-and-maps.ts";

interface OwnDrawing {
  synonyms?: string;
  draw: () => string;
  /**
   * Keeps the drawing's own size, so that a long pencil stays longer than a short one. Other drawings are scaled to
   * the same size.
   */
  keepsSize?: boolean;
  isBodyPart?: boolean;
  /** The part of the drawing that isn't empty. Usually it is measured; it is only given where that fails. */
  visibleArea?: Rectangle;
}

export type OwnDrawings = Record<string, OwnDrawing>;

export const OWN_DRAWINGS: OwnDrawings = {
  ...BATHROOM,
  ...BODY,
  ...CAR_PARTS,
  ...CLOTHES,
  ...CREATURES,
  ...DAYS_AND_WEEKS,
  ...FOOD,
  ...FURNITURE_AND_HOUSE,
  ...HEALTH_AND_EMERGENCIES,
  ...INSIDE_BODY,
  ...KITCHEN,
  ...LESSON_SCREENS,
  ...LETTERS_AND_TEXTS,
  ...MATERIALS,
  ...MISCELLANEOUS,
  ...MONEY_AND_LAW,
  ...OPPOSITES,
  ...OUTDOOR_THINGS,
  ...PHOTOS_AND_ART,
  ...SCHOOL_AND_OFFICE,
  ...SCREENS_AND_DEVICES,
  ...SHAPES_AND_ARROWS,
  ...SYMBOLS,
  ...TOOLS_AND_CONTAINERS,
  ...TOYS_AND_MUSIC,
  ...TRAVEL_AND_MAPS,
};
