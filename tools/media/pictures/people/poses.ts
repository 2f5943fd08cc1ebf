import type { Face } from "./look.ts";
import type { PropName } from "./pose-props.ts";
import { BODY_CARE } from "./poses/body-care.ts";
import { FEELINGS } from "./poses/feelings.ts";
import { HOLDING } from "./poses/holding.ts";
import { MOVING } from "./poses/moving.ts";
import { SEATED } from "./poses/seated.ts";
import { WITH_OTHERS } from "./poses/with-others.ts";

/** The angles of upper arm and forearm (0 hangs down, 90 is level outwards), or the point that the hand touches. */
export type Arm = [upper: number, fore: number] | { x: number; y: number; elbow?: "up" };

/** How the near hand touches the person in front. */
export type Touch = "hand" | "body" | "hug" | "kiss";

/**
 * Where a held thing is. With "low" it hangs from the hand, with "both" it is between the hands, with "sweep" it
 * reaches from the hands to the floor. With "air" it flies, with "mount" it is ridden, with "behind" it is pulled.
 */
type Grip =
  "hand" | "low" | "mouth" | "both" | "above" | "ground" | "foot" | "air" | "mount" | "behind" | "sweep";

export interface Pose {
  far?: Arm;
  near?: Arm;
  /** The angles of left thigh, left shin, right thigh and right shin. Positive is to the right. */
  legs?: [number, number, number, number];
  face?: Face;
  /**
   * `lean` tilts the whole body, in degrees. `lift` raises it off the ground, `bow` bows the head, `eyesDown` lowers
   * the eyes.
   */
  lean?: number;
  lift?: number;
  bow?: number;
  eyesDown?: number;
  /** How far the face is turned: 4 looks ahead, 12 to the side. */
  turn?: number;
  /**
   * Where the arms are drawn. With "front" the far arm is in front of the body, with "behind" both arms are behind
   * it. With "table" they are drawn later, on top of the table.
   */
  arms?: "front" | "behind" | "table";
  /** How the head moves. Arrows beside the head show it. */
  headMoves?: "up and down" | "from side to side";
  /** Whether the head is seen from the side. */
  profile?: boolean;
  fromBehind?: boolean;
  thumb?: "up";
  seated?: boolean;
  legless?: boolean;
  /** What people wear for this pose, such as a swimsuit. */
  wears?: "nothing" | "swimsuit";
  /** The furniture, vehicle or door that is part of the pose. */
  prop?: PropName;
  /** How far above the floor a door begins, if it is in the wall of a room. */
  doorstep?: number;
  touches?: Touch;
  /** Whether the near arm points at what stands next to the person. */
  pointsAtNeighbor?: boolean;
  grip?: Grip;
  /** What the person holds, unless the picture line names something else. */
  holdsByDefault?: string;
  /** A small sign above the head, such as a bulb for an idea. */
  signAboveHead?: string;
  /** Whether the person is on the way somewhere. All such people face the same way. */
  travels?: boolean;
  /** Synonyms, separated by blanks. */
  synonyms?: string;
}

export const POSES: Record<string, Pose> = {
  ...WITH_OTHERS,
  ...HOLDING,
  ...BODY_CARE,
  ...FEELINGS,
  ...MOVING,
  ...SEATED,
};
