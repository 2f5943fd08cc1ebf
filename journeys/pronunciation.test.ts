/*
 * Takes a learner with some stored progress through one sound: it is opened from the home screen,
 * recorded by keyboard, and switched to completed. The test then checks that the server accepts
 * the change and that the sound list shows it.
 */
import { expect, inject, it } from "vitest";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { newPage } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

const { dataDir } = inject("app");

it("opens a sound from the home screen, records it, and marks it as completed", async () => {
  const page = await newPage();
  await logInToHome(page, await newLearner(dataDir, { [findSyncedField("pronun")!.position]: "1:0:1" }));
  await page.click("#pronunSectionB");
  await page.waitForSelector("#so2 input:checked");
  await page.click("#so29 .soText");
  await page.waitForSelector("#recordBtn[aria-disabled=false]");
  expect(await page.textContent("#recordText")).toBe("Press to Record... perro");

  await page.keyboard.press("Tab");
  await page.press("#recordBtn", "Enter");
  // The waits run one after another: the first light must be seen red before it is seen green, and
  // then the second light must turn green.
  for (const light of ["#gLight1.red", "#gLight1.green", "#gLight2.green"]) await page.waitForSelector(light);
  // The next Enter must record again.
  expect(await page.locator(":focus").getAttribute("id")).toBe("recordBtn");
  await page.click("#nextBtn");
  await page.waitForSelector("#word2.wordSelect");

  // Must be set up before the switch is clicked, or the reply could arrive unnoticed.
  const sent = page.waitForResponse((reply) => /=pronun&/.test(reply.request().postData() ?? ""));
  await page.click(".switch");
  expect((await sent).status()).toBe(200);
  await page.click("#loadBtn");
  expect(await page.locator("#selectDiv input:checked").count()).toBe(2);
});
