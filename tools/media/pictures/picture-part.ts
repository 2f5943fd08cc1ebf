// Defines the parts of a picture: figures of a picture line with all their words looked up, ready to be drawn.

import type { Face, Look } from "./people/look.ts";
import type { Pose } from "./people/poses.ts";
import type { DrawingOrText } from "./picture-line-parser.ts";
import type { Sprite } from "./sprite.ts";
import type { ThingAction } from "./things/thing-actions.ts";

interface Common {
  count: number;
  /** Whether an arrow points at the figure. */
  pointedAt: boolean;
  crossedOut: boolean;
  bubbles: { content: DrawingOrText; thinks: boolean }[];
  position?: { word: string; parts: Part[] };
  scale: number;
  /** The names of effects that are drawn over the figure, such as steam, dirt and sparkles. */
  effects: string[];
}

export interface PersonPart extends Common {
  kind: "person";
  name: string;
  /** Changes to the person's usual look. */
  look: Partial<Look>;
  pose: Pose;
  face?: Face;
  held?: string;
  /** The size of the held thing; 1 is its usual size. */
  heldSize: number;
}

export interface ThingPart extends Common {
  kind: "thing";
  name: string;
  doing?: ThingAction;
  held?: string;
  /** How high above the floor the thing hangs, like a window in a wall. */
  raised?: number;
  /** Whether the thing is drawn on a table. Neighbouring things share a table. */
  onTable?: boolean;
}

interface SignPart extends Common {
  kind: "sign";
  name: string;
  sprite: Sprite;
}

export type Part = PersonPart | ThingPart | SignPart;
