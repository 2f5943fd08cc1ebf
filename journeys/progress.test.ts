/*
 * Follows one ticked activity from the calendar to the facts on the home screen and to the
 * server's reply, then compares the stars on the progress screen with the course's list of
 * lessons.
 */
import { expect, inject, it } from "vitest";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { lessons } from "../course/lessons.ts";
import { newPage } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

const { dataDir } = inject("app");

it("opens the calendar from a fact, and counts a ticked activity at once", async () => {
  const page = await newPage();
  // The learner begins with one recorded day, and today's use makes the total of 2 that #fact2
  // must show.
  await logInToHome(
    page,
    await newLearner(dataDir, { [findSyncedField("goals")!.position]: "5May2026:0:0:0:0:0:1" }),
  );
  await page.click("#userSectionB");
  await page.click("#act1");
  expect(await page.textContent("#fact2")).toBe("You have used TAVLO for a total of 2 days.");
  await page.click("#fact11");
  await page.click(".calendar-day.today");
  // Waits from before the click, as a quick reply could otherwise be missed. The colons are
  // encoded in the request's body, so the pattern finds 0:1:0 as 0%3A1%3A0.
  const sent = page.waitForResponse((reply) =>
    /=goals&.*%3A0%3A1%3A0/.test(reply.request().postData() ?? ""),
  );
  await page.click("#goal2");
  await page.click(".closeWin");
  expect(await page.textContent("#calProg li:nth-child(2)")).toBe("Reading:\u00a01");
  await page.click("#backBtn");
  expect(await page.textContent("#fact11")).toBe("You've tagged external sources for a total of 1 day.");
  expect((await sent).status()).toBe(200);

  await page.click("#prog1");
  const rated = lessons.filter(({ group, parts }) => group === "Block" && parts !== "quizOnly");
  expect(await page.textContent("#pMeter1 .starTotal")).toBe(String(4 * rated.length));
  await page.keyboard.press("Backspace");
  await page.click("#act3");
  await page.waitForSelector(".today");
  expect(await page.locator(".today .fullOpacity").count()).toBe(2);
});
