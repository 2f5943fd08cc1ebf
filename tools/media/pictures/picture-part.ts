import type { Face, Look } from "./people/look.ts";
import type { Pose } from "./people/poses.ts";
import type { Content } from "./picture-line-parser.ts";
import type { Sprite } from "./sprite.ts";
import type { ThingAction } from "./things/thing-actions.ts";

// A figure of a picture line with all its words looked up, ready to be drawn.

interface Common {
  count: number;
  /** An arrow points at it. */
  pointedAt: boolean;
  crossedOut: boolean;
  bubbles: { content: Content; thinks: boolean }[];
  position?: { word: string; parts: Part[] };
  scale: number;
  /** Names of effects that are drawn over it: steam, dirt, sparkles. */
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
  /** 1 is the usual size of the held thing. */
  heldSize: number;
}

export interface ThingPart extends Common {
  kind: "thing";
  name: string;
  doing?: ThingAction;
  held?: string;
  /** How high above the floor it hangs, like a window in a wall. */
  raised?: number;
  /** The thing is drawn on a table. Neighbouring things on a table share it. */
  onTable?: boolean;
}

interface SignPart extends Common {
  kind: "sign";
  name: string;
  sprite: Sprite;
}

export type Part = PersonPart | ThingPart | SignPart;
