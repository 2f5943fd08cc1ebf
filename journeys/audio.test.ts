import type { Page } from "playwright-core";
import { expect, it } from "vitest";
import { logInAsNewLearner, newPage } from "./test-browser.ts";

/** A script in this test stores the page's media element in this global variable. */
declare const player: HTMLMediaElement;

it("plays a conversation with the phone's buttons, and opens the lesson of the next one", async () => {
  const page = await newPage();
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      Object.assign(window, { player: this });
      return play.call(this);
    };
    const playInBackground = (on: boolean) => sessionStorage.setItem("playsInBackground", String(on));
    Object.assign(window, { tavloPhone: { playInBackground } });
  });
  await logInAsNewLearner(page);
  await page.goto("convo/1/index");
  await page.locator("#audioStartBtn").tap();
  await page.waitForURL("**/audio/index?convo=1", { waitUntil: "commit" });

  await page.locator("#interval .lArrow").tap();
  await page.locator("#whenDone .playValue").tap();
  await page.locator("#beginBtn").tap();
  const title = () => page.evaluate(() => navigator.mediaSession.metadata?.title);
  await expect.poll(title).toBe("Meeting a stranger");
  // Waits for the first real recording. Until it has loaded, the player plays a minute of silence.
  await page.waitForFunction(() => player.duration > 3 && Math.abs(player.duration - 60) > 0.1);
  await page.evaluate(() => {
    player.currentTime = 10;
  });
  await page.waitForFunction(
    () => document.querySelector<HTMLElement>("#progressBar")!.style.getPropertyValue("--heard") !== "0%",
  );

  // Simulates an incoming call.
  await page.evaluate(() => player.pause());
  await page.locator("#goOnBtn").tap();
  await page.waitForFunction(() => !player.paused && player.currentTime > 10);

  await swipeUp(page, 390);
  await page.locator("#swipeTip").tap();
  expect(await page.locator("#beginBtn").count()).toBe(0);
  await swipeUp(page, 420);
  // The element must be empty. Otherwise a button on the headphones could resume the sound.
  expect(await page.evaluate(() => player.readyState)).toBe(0);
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
  // The player now has one file: half a second of silence, and then the final sound. The duration of that sound
  // follows from its size, because 144 bytes last 24 ms.
  const bytes = await page.evaluate(async () => (await (await fetch("/common/endSound.mp3")).blob()).size);
  const seconds = (bytes / 144 - 1) * 0.024 + 0.504;
  await page.waitForFunction((seconds) => Math.abs(player.duration - seconds) < 0.001, seconds);
  await page.waitForSelector(".lessonTitle:has-text('Meeting a friend')");
  await swipeUp(page, 420, end.y + end.height - 4);
  await page.waitForSelector("#beginBtn");
  // Leaves with the phone's Back button while the conversation plays. Clicks, because the browser may ignore a tap
  // right after a swipe.
  await page.locator("#beginBtn").click();
  await page.waitForSelector("#swipeTip");
  const playsInBackground = () => page.evaluate(() => sessionStorage.getItem("playsInBackground"));
  expect(await playsInBackground()).toBe("true");
  await page.evaluate(() => document.dispatchEvent(new Event("backbutton")));
  await page.waitForURL("**/convo/2/index", { waitUntil: "commit" });
  expect(await playsInBackground()).toBe("false");
});

async function swipeUp(page: Page, length: number, from = 600): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: { x: number; y: number }[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", { x: 200, y: from });
  await touch("touchMove", { x: 200, y: from - length / 2 });
  await touch("touchMove", { x: 200, y: from - length });
  await touch("touchEnd");
  await session.detach();
  // Waits, or the browser would treat the next tap as part of the swipe.
  await new Promise((over) => setTimeout(over, 300));
}
