import type { Content } from "./line-parser.ts";
import type { Face, Look } from "./people/look.ts";
import type { Pose } from "./people/poses.ts";
import type { Sprite } from "./sprite.ts";
import type { ThingAction } from "./things/thing-actions.ts";

// A figure whose words are all understood.

interface Common {
  count: number;
  /** Marked as the one that is meant; crossed out. */
  pointedAt: boolean;
  crossedOut: boolean;
  bubbles: { content: Content; thinks: boolean }[];
  position?: { word: string; parts: Part[] };
  scale: number;
  /** Names of what is laid over it: steam, dirt, sparkles. */
  effects: string[];
}

export interface PersonPart extends Common {
  kind: "person";
  name: string;
  /** Changes to the usual looks. */
  look: Partial<Look>;
  pose: Pose;
  face?: Face;
  held?: string;
  /** 1 is the usual size of what is held. */
  heldSize: number;
}

export interface ThingPart extends Common {
  kind: "thing";
  name: string;
  doing?: ThingAction;
  held?: string;
  /** Hangs or begins so much above the floor: a window in its wall. */
  raised?: number;
  /** Stands on a table, with its neighbours that do. */
  onTable?: boolean;
}

interface SignPart extends Common {
  kind: "sign";
  name: string;
  sprite: Sprite;
}

export type Part = PersonPart | ThingPart | SignPart;
