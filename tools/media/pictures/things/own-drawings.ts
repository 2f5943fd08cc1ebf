// Our own drawings, for what the icon sets lack or draw badly. Each stands at 0, 0 and is about 100 wide or high.

import { ABSTRACT } from "./abstract.ts";
import { ACTIONS_AND_QUALITIES } from "./actions-and-qualities.ts";
import { ANIMALS } from "./animals.ts";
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
import { SCREENS } from "./lesson-screen.ts";
import { MATERIALS } from "./materials.ts";
import { MISCELLANEOUS } from "./miscellaneous.ts";
import { OUTSIDE } from "./outside.ts";
import { SHAPES } from "./shapes.ts";
import { SOCIETY_THINGS } from "./society.ts";
import { SYMBOLS } from "./symbols.ts";
import { TOOLS } from "./tools.ts";
import { WRITING } from "./writing.ts";
import { DAYS_AROUND } from "./yesterday-today-tomorrow.ts";

interface OwnDrawing {
  /** Synonyms, separated by blanks. */
  also?: string;
  draw: () => string;
  /** Isn't scaled to the usual size, so that a long pencil stays longer than a short one. */
  keepsSize?: boolean;
  /** Doesn't stand on a floor, like a part of the body. */
  floats?: boolean;
  /** The visible part, if it can't be measured. */
  box?: Box;
}

export type Drawings = Record<string, OwnDrawing>;

export const OWN_DRAWINGS: Drawings = {
  ...ABSTRACT,
  ...ANIMALS,
  ...CREATURES,
  ...KITCHEN,
  ...FURNITURE,
  ...FOOD,
  ...TOOLS,
  ...CLOTHES,
  ...BODY,
  ...INSIDE_BODY,
  ...OUTSIDE,
  ...MATERIALS,
  ...SYMBOLS,
  ...MISCELLANEOUS,
  ...EVERYDAY,
  ...DAYS_AROUND,
  ...SOCIETY_THINGS,
  ...WRITING,
  ...EMERGENCIES,
  ...SHAPES,
  ...SCREENS,
  ...ACTIONS_AND_QUALITIES,
};
