import { expect, test } from "vitest";
import { desktop, logIn, newDevice, phone } from "./browser.ts";

/** Opens a lesson and leads it past its tips. */
async function openLesson(viewport: typeof phone) {
  const page = await (await newDevice(viewport)).newPage();
  await logIn(page);
  await page.goto("block/10/index");
  await page.click("#lessonStartBtn");
  await page.click(".slideBtn2");
  await page.waitForSelector("#pauseBtn");
  return page;
}

const playing = "#pauseBtn[aria-label=Pause]";
const paused = "#pauseBtn[aria-label=Play]";

test("a lesson waits while its phone lies on its side, and goes on by itself", async () => {
  const page = await openLesson(phone);
  await page.waitForSelector(playing);
  await page.setViewportSize({ width: phone.height, height: phone.width });
  await page.waitForSelector("#orientationMessage");
  await page.waitForSelector(paused);
  await page.setViewportSize(phone);
  await page.waitForSelector("#orientationMessage", { state: "detached" });
  await page.waitForSelector(playing);
});

test("a laptop whose page is zoomed is no phone; after a click, Space pauses", async () => {
  const page = await openLesson(desktop);
  await page.setViewportSize({ width: 640, height: 400 });
  await page.click(".rightArrow");
  await page.waitForSelector(playing);
  await page.keyboard.press("Space");
  await page.waitForSelector("#pauseWrap");
  expect(await page.locator("#orientationMessage").count()).toBe(0);
  await page.keyboard.press("Escape");
  await page.waitForSelector(playing);
});
