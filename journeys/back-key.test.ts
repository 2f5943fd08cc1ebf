/*
 * Lets a `Hand` operate a Playwright page, and takes a new learner through the shared steps
 * `logIn` and `goBack`.
 */
import { inject, it } from "vitest";
import { windowOfPage } from "./engines/engines.ts";
import { goBack, logIn } from "./engines/journey-steps.ts";
import { Hand } from "./engines/simulated-user.ts";
import { newDevice } from "./test-browser.ts";
import { newLearner } from "./test-learner.ts";

it("goes back with the browser's own key as with the arrow in the bar", async () => {
  const device = await newDevice();
  const hand = new Hand(windowOfPage(await device.newPage(), () => device.close()));
  const learner = { hand, address: inject("address"), email: await newLearner(inject("app").dataDir) };
  // Must come first, because `goBack` continues with the same learner in the same window.
  await logIn(learner);
  await goBack(learner);
});
