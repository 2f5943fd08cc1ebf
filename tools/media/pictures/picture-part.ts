// A part is a person, thing or sign of a picture, ready to be drawn. `interpretFigure` makes it from an author's words.

import type { Face, Look } from "./people/look.ts";
import type { Pose } from "./people/poses.ts";
import type { DrawingOrText } from "./picture-line-parser.ts";
import type { Sprite } from "./sprite.ts";
import type { ThingAction } from "./things/thing-actions.ts";

interface Common {
  count: number;
  pointedAt: boolean;
  crossedOut: boolean;
  bubbles: { content: DrawingOrText; thinks: boolean }[];
  position?: { word: string; parts: Part[] };
  scale: number;
  /** Names in `EFFECT_ADJECTIVES`, such as "hot" or "dirty". */
  effects: string[];
}

export interface PersonPart extends Common {
  kind: "person";
  name: string;
  look: Partial<Look>;
  pose: Pose;
  face?: Face;
  held?: string;
  heldScale: number;
}

export interface ThingPart extends Common {
  kind: "thing";
  name: string;
  action?: ThingAction;
  held?: string;
  /** How high above the floor the thing hangs, like a window in a wall. */
  raised?: number;
  onTable?: boolean;
}

interface SignPart extends Common {
  kind: "sign";
  name: string;
  sprite: Sprite;
}

export type Part = PersonPart | ThingPart | SignPart;
