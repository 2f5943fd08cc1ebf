import type { Arm, Pose } from "../poses.ts";

// Points on the body that hands touch
export const CHEST = { x: 14, y: -170 };
export const MOUTH = { x: 38, y: -208 };
export const EAR = { x: 42, y: -246 };
export const HANGING_ARM: Arm = [10, 4];
export const WALKING_LEGS: Pose["legs"] = [-24, -34, 24, 10];
export const SITTING: Pose = { legs: [70, 4, 78, 6], seated: true };
export const AT_TABLE: Pose = { arms: "table", legless: true, prop: "table", face: "calm", eyesDown: 3 };
