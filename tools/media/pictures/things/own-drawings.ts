// Our own drawings, for what the icon sets lack or draw badly. Each stands at 0, 0 and is about 100 wide or high.

import { ACTIONS_AND_QUALITIES } from "./actions-and-qualities.ts";
import { BODY } from "./body.ts";
import { CLOTHES } from "./clothes.ts";
import { CREATURES } from "./creatures.ts";
import type { Box } from "./drawings.ts";
import { EMERGENCIES } from "./emergencies.ts";
import { EVERYDAY } from "./everyday.ts";
import { FOOD } from "./food.ts";
import { FURNITURE } from "./furniture.ts";
import { INSIDE_BODY } from "./inside-body.ts";
import { KITCHEN } from "./kitchen.ts";
import { LAW_AND_BUSINESS } from "./law-and-business.ts";
import { LESSON_SCREENS } from "./lesson-screen.ts";
import { LETTERS_AND_TEXTS } from "./letters-and-texts.ts";
import { MATERIALS } from "./materials.ts";
import { MISCELLANEOUS } from "./miscellaneous.ts";
import { OUTDOOR_THINGS } from "./outdoor-things.ts";
import { SHAPES } from "./shapes.ts";
import { SMALL_THINGS } from "./small-things.ts";
import { STATES_AND_TIMES } from "./states-and-times.ts";
import { SYMBOLS } from "./symbols.ts";
import { YESTERDAY_TODAY_TOMORROW } from "./yesterday-today-tomorrow.ts";

interface OwnDrawing {
  synonyms?: string;
  draw: () => string;
  /** Other drawings are scaled to the same size. With this, a long pencil stays longer than a short one. */
  keepsSize?: boolean;
  isBodyPart?: boolean;
  /** The visible part. Only given where it can't be measured. */
  box?: Box;
}

export type OwnDrawings = Record<string, OwnDrawing>;

export const OWN_DRAWINGS: OwnDrawings = {
  ...STATES_AND_TIMES,
  ...CREATURES,
  ...KITCHEN,
  ...FURNITURE,
  ...FOOD,
  ...SMALL_THINGS,
  ...CLOTHES,
  ...BODY,
  ...INSIDE_BODY,
  ...OUTDOOR_THINGS,
  ...MATERIALS,
  ...SYMBOLS,
  ...MISCELLANEOUS,
  ...EVERYDAY,
  ...YESTERDAY_TODAY_TOMORROW,
  ...LAW_AND_BUSINESS,
  ...LETTERS_AND_TEXTS,
  ...EMERGENCIES,
  ...SHAPES,
  ...LESSON_SCREENS,
  ...ACTIONS_AND_QUALITIES,
};
