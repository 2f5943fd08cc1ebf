/*
 * Measures lessons and other screens in a real browser at sizes where the layout is tight: turned
 * phones, zoomed pages, small phones and doubled text. The tests open a lesson on a fresh device,
 * bring it to the wanted view by taps or keys, and compare positions, font sizes or visible
 * controls. Layout settles some time after a change, so most measurements are functions that
 * expect.poll calls until the value fits.
 */
import type { Locator } from "playwright-core";
import { expect, test } from "vitest";
import { advanceClockUntil, openLessonWithFakeClock, startLesson } from "./lesson-page.ts";
import { computerViewport, logInAsNewLearner, newDevice, phoneViewport } from "./test-browser.ts";

/**
 * Each call makes a new device with a new learner, so a test can open several lessons without one
 * affecting another. The pause button tells that the lesson itself is on the screen.
 */
async function openLesson(viewport: typeof phoneViewport, lesson = "block/10") {
  const page = await (await newDevice(viewport)).newPage();
  await logInAsNewLearner(page);
  await page.goto(`${lesson}/index`);
  await startLesson(page);
  await page.waitForSelector("#pauseBtn");
  return page;
}

/**
 * The label names what a press would do next: "Pause" means that the lesson is playing, and "Play"
 * that it is paused.
 */
const playing = "#pauseBtn[aria-label=Pause]";
const paused = "#pauseBtn[aria-label=Play]";

test("a lesson pauses while a phone is in landscape mode, and then resumes by itself", async () => {
  const page = await openLesson(phoneViewport);
  await page.waitForSelector(playing);
  // Swapping the two sides is what turning the phone does to the page.
  await page.setViewportSize({ width: phoneViewport.height, height: phoneViewport.width });
  await page.waitForSelector("#orientationMessage");
  await page.waitForSelector(paused);
  await page.setViewportSize(phoneViewport);
  await page.waitForSelector("#orientationMessage", { state: "detached" });
  await page.waitForSelector(playing);
});

test("in landscape mode, only the progress screen asks to turn the phone", async () => {
  const page = await (await newDevice(phoneViewport)).newPage();
  await logInAsNewLearner(page);
  await page.setViewportSize({ width: 667, height: 375 });
  // A locator searches anew at each use, so this one stays valid when the page goes to other
  // addresses.
  const isCovered = page.locator("#orientationMessage");
  await page.goto("goals/index");
  await isCovered.waitFor();
  const shown = {
    "flash/index": "#cateMode",
    "pronun/index": ".soItems",
    "audio/index?convo=1": "#navig3",
  };
  for (const [screen, control] of Object.entries(shown)) {
    await page.goto(screen);
    // The screen's own control must be there first. Otherwise a count of 0 could come from a page
    // that hasn't been built yet.
    await page.waitForSelector(control);
    expect(await isCovered.count()).toBe(0);
  }
});

test("a laptop with a zoomed page isn't treated as a phone, and Space pauses after a click", async () => {
  const page = await openLesson(computerViewport);
  // Zooming in leaves fewer CSS pixels for the page. The result is as small as a phone in
  // landscape mode and also wider than high.
  await page.setViewportSize({ width: 640, height: 400 });
  await page.click(".rightArrow");
  await page.waitForSelector(playing);
  // The click on the arrow came just before. Space must pause the lesson and not press the arrow
  // again.
  await page.keyboard.press("Space");
  await page.waitForSelector("#pauseWrap");
  expect(await page.locator("#orientationMessage").count()).toBe(0);
  await page.keyboard.press("Escape");
  await page.waitForSelector(playing);
});

test("keys scroll an introduction that is too long for a zoomed page", async () => {
  const page = await openLesson({ width: 640, height: 400 }, "block/1");
  // Pressing a key on a locator focuses it first, so PageDown must scroll the text although a
  // button has the focus.
  await page.getByRole("button", { name: "Go on" }).press("PageDown");
  await expect
    .poll(() => page.locator(".sentence-text").evaluate((text) => text.scrollTop))
    .toBeGreaterThan(0);
});

test("on a low phone, a long word is centered in its card, and texts stay large enough to read", async () => {
  const lowPhone = { width: 390, height: 664 };
  const words = await openLesson(lowPhone, "vocab/96");
  const offCenter = () =>
    words.locator(".forSentence").evaluate((line) => {
      // The range measures the letters themselves. The element around them can be wider than its
      // text and would then look centered in any case.
      const word = document.createRange();
      word.selectNodeContents(line);
      const [text, card] = [word, line.closest(".sentence-card")!].map((one) => one.getBoundingClientRect());
      // Left plus right is twice the center, so a result below 2 means that the centers are less
      // than 1 pixel apart. A text from 101 to 291 in a card from 20 to 370 gives 392 - 390 = 2,
      // which is just too much.
      return Math.abs(text!.left + text!.right - card!.left - card!.right);
    });
  await expect.poll(offCenter).toBeLessThan(2);

  // Returns a function because expect.poll has to measure again at each try.
  const lettersOf = (line: Locator) => () =>
    line.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize));
  const grammar = await openLesson(lowPhone, "block/27");
  await expect.poll(lettersOf(grammar.locator(".forSentenceB"))).toBeGreaterThan(16.5);

  const forms = await openLesson(lowPhone, "verb/16");
  await forms.click("#verbBtn3");
  // Sends the event straight to the element, without the checks of a normal click, such as whether
  // something covers it.
  await forms.locator(".wordSentence .sentence-text").dispatchEvent("click");
  const sentence = forms.locator(".current .forSentence", { hasText: "a la escuela" });
  await expect.poll(lettersOf(sentence)).toBeGreaterThan(16.5);
});

test("on a small phone, a title of two lines doesn't touch its gender", async () => {
  const page = await openLesson({ width: 360, height: 640 }, "vocab/6");
  const gap = () =>
    page.evaluate(() => {
      const [title, gender] = [".text-lines", ".gender"].map((one) =>
        document.querySelector(one)!.getBoundingClientRect(),
      );
      // The room between the bottom of the gender and the top of the title. It is negative when
      // they overlap.
      return title!.top - gender!.bottom;
    });
  await expect.poll(gap).toBeGreaterThanOrEqual(0);
});

test("a long sentence fits into its card, even with the phone's largest text size", async () => {
  const page = await openLesson({ width: 360, height: 640 }, "convo/70");
  await page.click(".rightArrow");
  const sentence = page.locator(".sentence-text", { hasText: "Pregúntame" });
  // The height of the text that doesn't fit and would need scrolling. The limit of 2 allows for
  // rounding: 121 - 120 = 1 still passes.
  const hidden = () => sentence.evaluate((text) => text.scrollHeight - text.clientHeight);
  await expect.poll(hidden).toBeLessThan(2);

  const letters = () => page.evaluate(() => getComputedStyle(document.documentElement).fontSize);
  expect(await letters()).toBe("16px");
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setEmulatedOSTextScale", { scale: 2 });
  // Without this wait, the next poll could pass at once with the old layout, before the larger
  // text has had any effect.
  await page.waitForFunction(() => getComputedStyle(document.documentElement).fontSize === "32px");
  await expect.poll(hidden).toBeLessThan(2);
});

test("the mark of an answer moves no text", async () => {
  const page = await openLessonWithFakeClock("convo/1", { width: 390, height: 664 });
  for (const tap of ["#quizStartBtn", "#quizBtn1", "#quizPreloadStart"]) await page.click(tap);
  await advanceClockUntil(page, "#quizChoice1");
  // Records where each text begins and how high it is. A mark that takes room from a text would
  // shift it sideways or wrap it into more lines.
  const places = () =>
    page
      .locator(".possWord > span:first-child")
      .evaluateAll((texts: HTMLElement[]) => texts.map((text) => [text.offsetLeft, text.offsetHeight]));
  const before = await places();
  await page.click("#quizChoice1");
  await page.waitForSelector("#quizChoice1 > .icon");
  expect(await places()).toEqual(before);
});

const start = ["#lessonStartBtn", "text=Don't show me tips"];
const pause = "#pauseBtn";
const question = ["#quizStartBtn", "#quizBtn4", "#quizPreloadStart"];

// Each row has a name, a lesson, the taps that lead to the view to measure, and the texts to
// measure there. The lesson rows end with a tap on the pause button, so that the lesson doesn't
// move on between the two measurements.
test.each([
  ["a verb lesson", "verb/1", [...start, pause], [".current .forSentence", ".current .engSentence"]],
  [
    "a table of endings",
    "verb/117",
    ["#lessonStartBtn", "#sideLabel2", pause],
    [".forSentence", ".engSentence", ".conjForeign"],
  ],
  ["a conversation", "convo/1", [...start, ".rightArrow", pause], [".forSentence", ".engSentence"]],
  ["an exercise", "verb/1", question, ["#quizSentenceFor", "#quizSentenceEng", "#hintTable > button"]],
])(
  "with the phone's text size doubled, the texts of %s grow by at least half",
  async (_, lesson, taps, texts) => {
    const page = await (await newDevice({ width: 390, height: 664 })).newPage();
    await logInAsNewLearner(page);
    await page.goto(`${lesson}/index`);
    for (const tap of taps) await page.click(tap);
    const sizes = () =>
      Promise.all(
        texts.map((text) =>
          page
            .locator(text)
            .first()
            .evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize)),
        ),
      );
    const usual = await sizes();
    const devtools = await page.context().newCDPSession(page);
    await devtools.send("Emulation.setEmulatedOSTextScale", { scale: 2 });
    // Compares each text with its own usual size and keeps the smallest ratio, so one text that
    // hardly grows fails the row. Sizes of 20 and 16 that become 40 and 24 give 2 and 1.5, and the
    // result 1.5 just passes.
    const leastGrowth = async () => Math.min(...(await sizes()).map((size, index) => size / usual[index]!));
    await expect.poll(leastGrowth).toBeGreaterThanOrEqual(1.5);
  },
);

test("a conjugation table shows only while it fits below the text, with and without the English", async () => {
  const page = await openLessonWithFakeClock("verb/154", { width: 390, height: 664 });
  await startLesson(page);
  const opener = page.locator("#conjOpen");
  const table = page.locator("#conjItem1");
  await opener.waitFor();
  // Switching the English changes the room below the text: the table must replace its opener now,
  // and give way to it again after the second click.
  await page.click(".engToggle");
  await table.waitFor();
  await page.click(".engToggle");
  await opener.waitFor();
  expect(await table.isVisible()).toBe(false);
});
