import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { logIn, newPage, until } from "./browser.ts";

it("plays a conversation to a phone that lies aside, and leads to the lesson of the next one", async () => {
  const page = await newPage();
  await logIn(page);
  await page.clock.install();
  // Sounds that can't play end after a moment of the test's time.
  await page.route("**/*.mp3", (route) => route.abort());
  await page.goto("convo/1/index");
  await page.locator("#audioStartBtn").tap();
  await page.clock.runFor(200);
  await page.waitForURL("**/audio/index?convo=1", { waitUntil: "commit" });

  await page.locator("#interval .lArrow").tap();
  await page.locator("#whenDone .playValue").tap();
  await page.locator("#beginBtn").tap();
  const heard = () => page.locator("#progressBar").evaluate((bar) => bar.style.getPropertyValue("--heard"));
  for (let round = 0; round < 100 && (await heard()) === "0%"; round++) await page.clock.runFor(500);
  expect(await heard()).toBe(`${100 / 26}%`);

  await swipeUp(page, 390);
  await page.locator("#swipeTip").tap();
  expect(await page.locator("#beginBtn").count()).toBe(0);
  await swipeUp(page, 420);
  await page.reload();
  expect(await page.locator(".playChoice").allInnerTexts()).toEqual([
    "3 seconds",
    "Fast first",
    "Play before",
    "Play next",
  ]);

  await page.locator("#beginBtn").tap();
  const end = (await page.locator("#pbWrap").boundingBox())!;
  const tapEnd = () => page.touchscreen.tap(end.x + end.width - 2, end.y + end.height / 2);
  await tapEnd();
  await tapEnd();
  await until(page, ".lessonTitle:text('Meeting a friend')", 500, async () => {});
  await swipeUp(page, 420);
  await page.locator("#backBtn").tap();
  await page.clock.runFor(200);
  await page.waitForURL("**/convo/2/index", { waitUntil: "commit" });
});

async function swipeUp(page: Page, length: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: { x: number; y: number }[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", { x: 200, y: 600 });
  await touch("touchMove", { x: 200, y: 600 - length / 2 });
  await touch("touchMove", { x: 200, y: 600 - length });
  await touch("touchEnd");
  await session.detach();
  // The browser takes a tap that follows at once for a part of the swipe.
  await new Promise((over) => setTimeout(over, 300));
}
