import { PEOPLE } from "./cast.ts";
import type { Pose } from "./poses.ts";

/** How people stand who do nothing in particular. Everybody has a stance of their own. */
const STANCES: Pick<Pose, "far" | "near" | "legs" | "arms">[] = [
  { far: [15, -8], near: { x: 40, y: -126 }, legs: [-4, -2, 12, 0] },
  { far: { x: -9, y: -134 }, near: { x: 7, y: -131 }, arms: "front", legs: [-5, -3, 7, 3] },
  { far: [16, -10], near: [17, -4], legs: [-7, 0, 8, 4] },
  { far: [17, -34], near: [17, -34], arms: "behind", legs: [-3, -2, 9, 2] },
];

/** The cast is listed family by family, so that relatives stand differently. */
export const stanceOf = (name: string) => STANCES[Object.keys(PEOPLE).indexOf(name) % STANCES.length]!;
