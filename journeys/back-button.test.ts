/*
 * Runs the shared steps for the Back button in a Playwright page, with a new learner on the server
 * that the test run provides.
 */
import { inject, it } from "vitest";
import { playwrightWindow } from "./browser-engines/engines.ts";
import { logIn, testBackButton } from "./browser-engines/journey-steps.ts";
import { SimulatedUser } from "./browser-engines/simulated-user.ts";
import { newDevice } from "./test-browser.ts";
import { newLearner } from "./test-learner.ts";

it("does the same at the browser's Back as at the back arrow", async () => {
  const device = await newDevice();
  const user = new SimulatedUser(playwrightWindow(await device.newPage(), () => device.close()));
  const learner = { user, address: inject("address"), email: await newLearner(inject("app").dataDir) };
  // The routes begin on the home screen, which appears only after a login.
  await logIn(learner);
  await testBackButton(learner);
});
