// A figure is a person, thing or sign in a picture, ready to be drawn. `interpretFigure` makes it from an author's
// words.

import type { FacialExpression, Look } from "./people/look.ts";
import type { Pose } from "./people/poses.ts";
import type { DrawingOrText } from "./picture-line-parser.ts";
import type { Sprite } from "./sprite.ts";
import type { TableName } from "./things/tables.ts";
import type { ThingAction } from "./things/thing-actions.ts";

export interface CommonFigureProperties {
  count: number;
  pointedAt: boolean;
  crossedOut: boolean;
  bubbles: { content: DrawingOrText; thinks: boolean }[];
  position?: { word: string; figures: Figure[] };
  scale: number;
  /** Names in `EFFECT_ADJECTIVES`, such as "hot" or "dirty". */
  effects: string[];
}

export interface PersonFigure extends CommonFigureProperties {
  kind: "person";
  name: string;
  look: Partial<Look>;
  pose: Pose;
  face?: FacialExpression;
  held?: string;
  heldScale: number;
}

export interface ThingFigure extends CommonFigureProperties {
  kind: "thing";
  name: string;
  action?: ThingAction;
  held?: string;
  /**
   * How high above the floor the thing is drawn: a window in the wall, or a cup on a table in front of the people.
   */
  raised?: number;
  /** The table on which the thing stands. */
  onTable?: TableName;
}

interface SignFigure extends CommonFigureProperties {
  kind: "sign";
  name: string;
  sprite: Sprite;
}

export type Figure = PersonFigure | ThingFigure | SignFigure;
