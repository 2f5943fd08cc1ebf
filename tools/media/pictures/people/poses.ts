import type { Face } from "./look.ts";
import { BODY } from "./poses/body.ts";
import { FEELINGS } from "./poses/feelings.ts";
import { HANDS } from "./poses/hands.ts";
import { MOVING } from "./poses/moving.ts";
import { SEATED } from "./poses/seated.ts";
import { WITH_OTHERS } from "./poses/with-others.ts";
import type { PropName } from "./props.ts";

/** Angles of upper arm and forearm (0 hangs down, 90 is level outwards), or the point the hand touches. */
export type Arm = [upper: number, fore: number] | { x: number; y: number; elbow?: "up" };

/** The near hand touches the person in front: hand in hand, on the body, around the back. */
export type Meeting = "hand" | "body" | "hug" | "kiss";

/** Where a held thing is: in the near hand, hanging from it, at the mouth, between both hands, above the head, on the ground ahead, at the foot, flying, ridden, pulled behind, from the hands to the floor. */
type Grip =
  "hand" | "low" | "mouth" | "both" | "above" | "ground" | "foot" | "air" | "mount" | "behind" | "sweep";

export interface Pose {
  far?: Arm;
  near?: Arm;
  /** Left thigh and shin, right thigh and shin; positive goes to the right. */
  legs?: [number, number, number, number];
  face?: Face;
  /** Whole body tilted, in degrees; lifted off the ground; head bowed; eyes lowered. */
  lean?: number;
  lift?: number;
  bow?: number;
  eyesDown?: number;
  /** 4 looks ahead, 12 to the side */
  turn?: number;
  /** Where the far arm lies; "behind" has both behind the head, "table" keeps them for drawing them over a table. */
  arms?: "front" | "behind" | "table";
  /** Arrows beside the head say how it moves. */
  headMoves?: "up and down" | "from side to side";
  /** The head is seen from the side. */
  profile?: boolean;
  /** Seen from behind. */
  fromBehind?: boolean;
  /** The near hand shows that it likes it. */
  thumb?: "up";
  seated?: boolean;
  legless?: boolean;
  /** Nobody showers in a sweater or swims in shoes. */
  wears?: "nothing" | "swimsuit";
  /** What comes with the pose: a chair, a car, a door. */
  with?: PropName;
  /** So much higher begins a door that is in the wall of a room. */
  doorstep?: number;
  meets?: Meeting;
  /** The near arm points at what stands next to it. */
  points?: boolean;
  grip?: Grip;
  /** Held unless the line names something else. */
  holds?: string;
  /** A small sign above the head: a bulb for an idea. */
  sign?: string;
  /** Goes somewhere: a group of them goes the same way. */
  travels?: boolean;
  /** Other words for the same pose. */
  also?: string;
}

export const POSES: Record<string, Pose> = {
  ...WITH_OTHERS,
  ...HANDS,
  ...BODY,
  ...FEELINGS,
  ...MOVING,
  ...SEATED,
};
