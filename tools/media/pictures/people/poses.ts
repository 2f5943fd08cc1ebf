import type { HandShape } from "./limbs.ts";
import type { FacialExpression } from "./look.ts";
import type { Neighbors, PoseObjectName } from "./pose-objects.ts";
import { POSES_AT_FURNITURE } from "./poses/at-furniture.ts";
import { BODY_AND_HEALTH_POSES } from "./poses/body-and-health.ts";
import { FEELING_AND_THINKING_POSES } from "./poses/feelings-and-thoughts.ts";
import { HOLDING_POSES } from "./poses/holding.ts";
import { MOVING_POSES } from "./poses/moving.ts";
import { POSES_WITH_OTHERS } from "./poses/with-others.ts";

/** Either the angles of upper arm and forearm (0 hangs down, 90 is level), or the point that the hand touches. */
export type ArmPosition = [upper: number, fore: number] | { x: number; y: number; elbow?: "up" };

export type TouchKind = "hand" | "body" | "hug" | "kiss";

/**
 * Where a held thing is. "low" hangs from the hand, "both" is between the hands, "sweep" reaches to the floor, "air"
 * flies, "mount" is ridden, "behind" is pulled.
 */
type Grip =
  "hand" | "low" | "mouth" | "both" | "above" | "ground" | "foot" | "air" | "mount" | "behind" | "sweep";

export interface Pose {
  far?: ArmPosition;
  near?: ArmPosition;
  /** The angles of left thigh, left shin, right thigh and right shin. Positive is to the right. */
  legs?: [number, number, number, number];
  face?: FacialExpression;
  /** The angle of the whole body, in degrees. */
  lean?: number;
  lift?: number;
  bow?: number;
  eyesDown?: number;
  /** How far eyes, nose and mouth are moved to the right on the head: 4 (the default) looks ahead, 12 to the side. */
  turn?: number;
  /**
   * "front" draws both arms in front of the body, "behind" both behind it, and "table" both on top of a table. By
   * default, one arm is in front and one behind.
   */
  arms?: "front" | "behind" | "table";
  headMoves?: "up and down" | "from side to side";
  kissingHead?: boolean;
  fromBehind?: boolean;
  thumb?: "up";
  /** The shape of the near hand. By default, a raised hand is open, and others are relaxed. */
  hand?: HandShape;
  /** The hands that hold something. */
  holds?: ("near" | "far")[];
  seated?: boolean;
  legless?: boolean;
  wears?: "nothing" | "swimsuit";
  object?: PoseObjectName;
  neighbors?: Neighbors;
  /** In a room, the door behind the person is drawn this far above the person's feet, where the back wall begins. */
  doorstep?: number;
  touches?: TouchKind;
  pointsAtNeighbor?: boolean;
  grip?: Grip;
  holdsByDefault?: string;
  symbolAboveHead?: string;
  /** Other gestures for the same, so that not everybody who asks raises an arm. Not used with full hands. */
  variants?: Pick<Pose, "far" | "near" | "arms" | "bow" | "lean" | "hand">[];
  /** True for walking, driving and the like. People who travel all face right, and not each other. */
  travels?: boolean;
  synonyms?: string;
}

export const POSES: Record<string, Pose> = {
  ...POSES_WITH_OTHERS,
  ...HOLDING_POSES,
  ...BODY_AND_HEALTH_POSES,
  ...FEELING_AND_THINKING_POSES,
  ...MOVING_POSES,
  ...POSES_AT_FURNITURE,
};
