/*
 * Takes the written exercises of a lesson in a browser page with a fake clock, using a keyboard on
 * a computer and taps on a phone. The right answers come from the lesson's own content: `answers`
 * lists them in the order of the items, and `rightAnswer` picks one by the picture on show, so the
 * order of the questions doesn't matter. Focus, announcements to screen readers and time limits
 * are checked along the way.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { BlockLessonContent } from "../course/lesson-content.ts";
import { advanceClockUntil, fetchLessonContent, openLessonWithFakeClock } from "./lesson-page.ts";
import { computerViewport, phoneViewport } from "./test-browser.ts";

const lesson = "block/1";

async function answers(page: Page): Promise<string[]> {
  const { items } = await fetchLessonContent<BlockLessonContent>(page, lesson);
  // An item's exercise may have a sentence of its own, which then goes before the lesson's. The
  // first `.*` is greedy, so the last marked word is taken: `<strong>a</strong> b
  // <strong>c</strong>` gives "c". A sentence without a marked word makes the test fail here.
  return items.map(({ foreign, exercise }) => {
    const question = exercise?.foreign ?? foreign;
    return /.*<strong>(.*)<\/strong>/.exec(question)![1]!;
  });
}

/** Returns the word that belongs to the picture. The number in the picture's file name tells which one it is. */
async function rightAnswer(page: Page, words: string[]): Promise<string> {
  // File names count from 1 and the array from 0: `pic3` stands for `words[2]`.
  const picture = await page.locator("#quizWriteImg img").getAttribute("src");
  return words[Number(/pic(\d+)/.exec(picture!)![1]) - 1]!;
}

test("an exercise can be taken with the keyboard alone, and without recordings", async () => {
  const page = await openLessonWithFakeClock(lesson, computerViewport);
  const words = await answers(page);
  // An observer reports only what changes after it starts, so it has to be in place before the
  // exercise. It collects nodes added directly to an element with the role "status".
  await page.evaluate(() => {
    const heard: string[] = [];
    Object.assign(window, { heard });
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        if ((target as Element).role === "status")
          heard.push(...[...addedNodes].map((line) => line.textContent!));
      }
    }).observe(document.body, { childList: true, subtree: true });
  });
  const press = async (name: string) => {
    await page.getByText(name).first().waitFor();
    const focused = () => page.evaluate(() => document.activeElement?.textContent ?? "");
    // Moves on with Tab until the focused element's text starts with the name. The limit ends the
    // search if the keyboard can't reach it.
    for (let tabs = 0; tabs < 20 && !(await focused()).startsWith(name); tabs++)
      await page.keyboard.press("Tab");
    await page.keyboard.press("Enter");
  };
  await press("TAKE EXERCISES");
  await press("WRITE-A-WORD");
  await press("START NOW");
  for (const [index] of words.entries()) {
    // `:text-is` compares the whole text, so "1" doesn't match question 10.
    await advanceClockUntil(page, `#questionNum:text-is("${index + 1}")`);
    // The keys below go to whatever has the focus, not to a named field. A click on the sentence
    // must not keep the typed word from arriving.
    if (index === 0) await page.click("#quizSentenceEng");
    await page.keyboard.type(await rightAnswer(page, words));
    await page.keyboard.press("Enter");
  }
  await advanceClockUntil(page, '#quizDone:has-text("Fluency")');
  expect(await page.innerText("#quizPercentFinal")).toBe("100");
  // Leaves time for the last announcement to screen readers.
  await page.clock.runFor(1000);
  // Has to be read before the page is left, because `window.heard` goes with it.
  const heard = await page.evaluate(() => (window as unknown as { heard: string[] }).heard);
  expect(heard.filter((line) => line === "Right")).toHaveLength(words.length);
  expect(heard.filter((line) => line.includes("100%"))).toHaveLength(1);

  await press("CONTINUE");
  // Loads the page anew, so the medal below must come from a stored result.
  await page.goto(`${lesson}/index`);
  await press("TAKE EXERCISES");
  expect(await page.locator("#quizBtn2 .smallMedal").innerText()).toContain("100%");
});

test("the bar of a sprint is full again at the next question", async () => {
  const page = await openLessonWithFakeClock(lesson, computerViewport);
  const words = await answers(page);
  await page.getByText("TAKE EXERCISES").click();
  await page.click("#quizBtn3");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, '#questionNum:text-is("1")');
  // Moves the bar's animation forward and returns its time: at 300, skipping 1,000,000 gives
  // 1,000,300. Skipping 0 just reads it.
  const elapsedMs = (skippedMs: number) =>
    page.locator("#quizTimer2 .left").evaluate((bar, ms) => {
      const [animation] = bar.getAnimations();
      animation!.currentTime = Number(animation!.currentTime) + ms;
      return Number(animation!.currentTime);
    }, skippedMs);
  const elapsedBefore = await elapsedMs(1_000_000);
  await page.fill("#writeAnswerField", await rightAnswer(page, words));
  await page.keyboard.press("Enter");
  await advanceClockUntil(page, '#questionNum:text-is("2")');
  // An animation carried over from the first question would still stand at a million or more. A
  // lower time means that it began again.
  expect(await elapsedMs(0)).toBeLessThan(elapsedBefore);
});

test("on a phone, the open keyboard covers nothing that typing needs, and an explanation costs no time", async () => {
  const page = await openLessonWithFakeClock(lesson);
  await page.click("text=TAKE EXERCISES");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, '#questionNum:text-is("1")');
  const field = page.locator("#writeAnswerField");
  const hasFocus = () => field.evaluate((element) => element === document.activeElement);
  // Focus would open the phone's keyboard before the learner asks for it.
  expect(await hasFocus()).toBe(false);
  expect(await field.getAttribute("autocorrect")).toBe("off");

  await field.tap();
  // The lower height stands for what an open keyboard leaves of the screen.
  await page.setViewportSize({ ...phoneViewport, height: 430 });
  await page.locator(".boardChar", { hasText: "ñ" }).tap();
  await page.locator("#hint1").tap();
  // Tapping a button normally takes the focus from a field. Here it must stay, and the hint must
  // add nothing to the typed text.
  expect([await field.inputValue(), await hasFocus()]).toEqual(["ñ", true]);
  for (const part of [
    "#quizSentenceFor",
    "#quizSentenceEng",
    "#writeAnswerField",
    "#specialChars",
    "#writtenAnswer",
  ]) {
    const box = (await page.locator(part).boundingBox())!;
    // The name is part of the comparison so that a failure tells which part it was. One at 400
    // with a height of 40 ends at 440 and fails.
    expect([part, box.y >= 52, box.y + box.height <= 430]).toEqual([part, true, true]);
  }
  // Repeated `down` without `up` is what a held key sends. It must count as one wrong answer.
  for (let repeats = 0; repeats < 3; repeats++) await page.keyboard.down("Enter");
  await page.keyboard.up("Enter");
  await advanceClockUntil(page, '#currentErrors:text-is("1")');
  expect(await hasFocus()).toBe(true);

  await page.click("#backBtn");
  await page.click("#quizBtn3");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, "#quizTimer2");
  // The time limit of a sprint stands still while the learner reads an explanation.
  await page.locator("#keyboardBtn").tap();
  await page.getByText("Okay").waitFor();
  await page.clock.runFor(60_000);
  await page.getByText("Okay").tap();
  // A limit that had run out would count as an error, as it does below once the explanation is
  // closed.
  expect(await page.innerText("#currentErrors")).toBe("0");
  await advanceClockUntil(page, '#currentErrors:text-is("1")');
});

test("screen readers hear the article of a word, before and after the answer", async () => {
  const page = await openLessonWithFakeClock("vocab/10", computerViewport);
  await page.click("text=TAKE EXERCISES");
  await page.click("#quizBtn3");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, "#writeAnswerField");
  const article = await page.innerText("#writtenAnswer .lead");
  // The label has to begin with the article and the number of blanks, as in "la 4 blanks".
  expect(await page.getAttribute("#writtenAnswer", "aria-label")).toMatch(
    new RegExp(`^${article} \\d+ blank`),
  );
  // After the third wrong answer the solution is announced, again with its article.
  for (let tries = 0; tries < 3; tries++) {
    await page.fill("#writeAnswerField", "x");
    await page.keyboard.press("Enter");
    await page.clock.runFor(1000);
  }
  expect(await page.innerText("[role=status]")).toContain(`answer... ${article}`);
});
