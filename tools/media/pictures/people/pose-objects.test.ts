/*
 * Checks that the separately drawn long nose fits the faces of two people from the cast.
 */
import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";
import { PEOPLE } from "./cast.ts";
import { drawPerson } from "./draw-person.ts";
import { POSE_OBJECTS } from "./pose-objects.ts";
import { POSES } from "./poses.ts";

test.each(["luis", "mateo"] as const)("the long nose of %s grows between the eyes and the mouth", (name) => {
  const look = PEOPLE[name]!.looks[0]!;
  const { head, mouth } = drawPerson(look, POSES.lie!);
  const { inFrontOfPerson } = POSE_OBJECTS["long-nose"](look);
  const nose = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-200 -400 400 400">${inFrontOfPerson}</svg>`,
  ).getBBox()!;
  // The nose starts at its lower end, so taking about half of the 14.4 wide stroke off the bottom
  // gives the height of its root.
  const root = nose.y + nose.height - 7;
  expect(root).toBeGreaterThan(head[1]);
  expect(root).toBeLessThan(mouth[1] - 4);
});
