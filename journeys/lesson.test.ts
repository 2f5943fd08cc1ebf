import { setTimeout } from "node:timers/promises";
import type { Page, Request } from "playwright-core";
import { expect, inject, test } from "vitest";
import type { BlockLessonContent, MediaHashes } from "../course/lesson-content.ts";
import { startLesson } from "./lesson-page.ts";
import { newDevice, phoneViewport } from "./test-browser.ts";
import { newLearner, submitLogin, submitLoginAndWaitForHome } from "./test-learner.ts";

const lesson = "block/10";

/** Plays recordings eight times as fast, and notes those that were played to their end, and all sentences shown. */
function speedUpRecordings(): void {
  const shown: string[] = [];
  const noteSentence = () => {
    const sentence = document.querySelector(".forSentence")?.textContent;
    if (sentence && sentence !== shown.at(-1)) shown.push(sentence);
  };
  new MutationObserver(noteSentence).observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
  });
  const heard = new Set<string>();
  const players = new Set<HTMLMediaElement>();
  const isBusy = ({ paused, networkState, readyState }: HTMLMediaElement) =>
    !paused || (networkState === HTMLMediaElement.NETWORK_LOADING && readyState < 3);
  let openRequests = 0;
  const originalFetch = fetch;
  const fetchCounted = async (...options: Parameters<typeof fetch>) => {
    openRequests += 1;
    try {
      const answer = await originalFetch(...options);
      await answer.clone().blob();
      return answer;
    } finally {
      openRequests -= 1;
    }
  };
  const isSpeaking = () => openRequests > 0 || [...players].some(isBusy);
  Object.assign(globalThis, { shown, heard, isSpeaking, fetch: fetchCounted });
  const { play, load } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.load = function (this: HTMLMediaElement) {
    players.add(this);
    load.call(this);
  };
  HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
    this.playbackRate = 8;
    this.onended = () => this.duration > 0.2 && heard.add(this.currentSrc);
    return play.call(this);
  };
}

async function newPhone(): Promise<Page> {
  const page = await (await newDevice(phoneViewport)).newPage();
  await page.addInitScript(speedUpRecordings);
  await page.goto("init");
  return page;
}

/** Returns all sentences that the page has shown since it opened. */
async function playUntil(page: Page, selector: string, text: string): Promise<string[]> {
  const shown = () => page.evaluate(() => (globalThis as unknown as { shown: string[] }).shown);
  for (let round = 0; round < 1500; round++) {
    if (await page.locator(selector, { hasText: text }).isVisible()) return shown();
    // Waits until the recording has ended, because this test moves the page's clock faster than recordings play.
    while (await page.evaluate(() => (globalThis as unknown as { isSpeaking(): boolean }).isSpeaking()))
      await setTimeout(20);
    await page.clock.fastForward(250);
  }
  throw new Error(`"${text}" never came; the lesson showed: ${(await shown()).join(" | ")}`);
}

test("a lesson can be paused, resumed, left and continued, and plays to its end", async () => {
  const email = await newLearner(inject("app").dataDir);
  const page = await newPhone();
  await submitLoginAndWaitForHome(page, email);
  // Turns off example sentences from other lessons. Otherwise this test would fail whenever the course gets more of
  // them.
  await page.evaluate((learner) => localStorage.setItem(`${learner}extraExamples`, "OFF"), email);
  await page.clock.install();
  await page.goto(`${lesson}/index`);
  const content: BlockLessonContent = await (await page.request.get(`${lesson}/content.json`)).json();
  // Requests all recordings in advance, so that the server has generated them before the page needs them. The page's
  // clock runs too fast to wait.
  const media: MediaHashes = await (await page.request.get(`${lesson}/media.json`)).json();
  const recordings = Object.keys(media).filter((path) => path.startsWith(`/${lesson}/sounds/`));
  for (const path of recordings) while ((await page.request.get(path)).status() === 202);
  const sentences = content.items.map(({ foreign }) => foreign.replace(/<[^>]*>/g, ""));

  // The latest request that stores the resume position, and the latest one to which the server has replied.
  let positionSent: Request | undefined;
  let positionConfirmed: Request | undefined;
  page.on("request", (request) => {
    if (/=leftoff&/.test(request.postData() ?? "")) positionSent = request;
  });
  page.on("response", (response) => {
    if (response.request() === positionSent) positionConfirmed = positionSent;
  });

  await startLesson(page);
  await page.click("#optionBtn");
  await page.locator("#optionWrap select").nth(1).selectOption("fastOnly");
  await page.click("#optionWrap [aria-label=Close]");
  await playUntil(page, ".forSentence", sentences[1]!);

  await page.click(".picture-frame");
  // In these 4 seconds the page sends the learner's position. If the test advanced the page's clock further, the
  // request would time out before the server replies.
  await page.clock.runFor(4000);
  await expect.poll(() => positionSent !== undefined && positionConfirmed === positionSent).toBe(true);
  await page.clock.runFor(60_000);
  expect(await page.innerText(".forSentence")).toBe(sentences[1]);
  const otherDevice = await newPhone();
  await submitLogin(otherDevice, email);
  // Closes the tip that appears at the second login. Then the app asks whether to return to the last page.
  await otherDevice.click("text=to go on");
  await otherDevice.click("text=YES");
  await otherDevice.click("text=CONTINUE LESSON");
  expect(await otherDevice.innerText(".forSentence")).toBe(sentences[1]);
  await otherDevice.close();

  await page.click("#pauseWrap");
  await playUntil(page, ".forSentence", sentences[2]!);
  const left = sentences[2];

  await page.evaluate(() => {
    const pauseButton = document.querySelector("#pauseBtn")!;
    addEventListener("pagehide", () => sessionStorage.setItem("lastPauseButton", pauseButton.ariaLabel!));
  });
  await page.click("#backBtn");
  await page.clock.runFor(100);
  await page.click("text=CONTINUE LESSON");
  // The lesson was paused while this page loaded.
  expect(await page.evaluate(() => sessionStorage.getItem("lastPauseButton"))).toBe("Play");
  const seen = await playUntil(page, "#endWrap", "LESSON COMPLETED");
  expect(seen[0]).toBe(left);
  const ofSections = content.sections.flatMap(({ heading }, section) => [
    heading.foreign,
    ...sentences.filter((_, index) => content.items[index]!.section === section),
  ]);
  expect(seen).toEqual(ofSections.slice(ofSections.indexOf(seen[0]!)));
  const heard = await page.evaluate(() => (globalThis as unknown as { heard: Set<string> }).heard.size);
  expect(heard).toBeGreaterThanOrEqual(seen.length);

  await page.click("#backBtn");
  await page.clock.runFor(100);
  await page.waitForSelector("text=START LESSON");
  expect(await page.locator("text=CONTINUE LESSON").count()).toBe(0);
});
