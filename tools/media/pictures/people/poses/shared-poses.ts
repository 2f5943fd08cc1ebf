/*
 * Supplies hand points, arm angles, leg angles and whole poses for building other poses; the
 * HAND_AT constants are coordinates that a hand touches, while arm pairs are angles.
 */
import type { ArmPosition, Pose } from "../poses.ts";

export const HAND_AT_CHEST = { x: 14, y: -170 };
export const HAND_AT_MOUTH = { x: 38, y: -208 };
export const HAND_AT_EAR = { x: 42, y: -246 };
export const HANGING_ARM: ArmPosition = [16, -9];
export const WALKING_LEGS: Pose["legs"] = [-24, -34, 24, 10];
export const SITTING_POSE: Pose = { legs: [70, 4, 78, 6], seated: true };
export const POSE_AT_TABLE: Pose = {
  arms: "table",
  legless: true,
  object: "table",
  face: "calm",
  eyesDown: 3,
};
export const HANDS_ON_HIPS: Pick<Pose, "far" | "near"> = { far: [38, -42], near: [38, -42] };
