/*
 * Plays verb lessons with a fake clock and takes the expected forms from the lesson's own content,
 * not from a copy in the test. The puzzle is solved twice in different ways: completely with the
 * mouse, and for one piece with the keyboard. The other checks cover the large copy of a table and
 * whether explanations keep the lesson paused.
 */
import { expect, test } from "vitest";
import type { VerbLessonContent } from "../course/lesson-content.ts";
import {
  advanceClockUntil,
  fetchLessonContent,
  openLessonWithFakeClock,
  startLesson,
} from "./lesson-page.ts";
import { computerViewport } from "./test-browser.ts";

const lesson = "verb/2";

/**
 * Joins the accepted forms of all tables into one list, in table order. Tables without a board add
 * nothing.
 */
const formsOf = ({ tables }: VerbLessonContent) =>
  tables.flatMap(({ board }) => board?.targets.map(({ accepts }) => accepts) ?? []);

test("a verb lesson shows each form in its table, and its puzzle is solved by dragging", async () => {
  const page = await openLessonWithFakeClock(lesson);
  const content = await fetchLessonContent<VerbLessonContent>(page, lesson);
  await startLesson(page);
  const seen = new Set<string>();
  const lit = new Set<string>();
  await advanceClockUntil(page, "#endWrap", 2500, async () => {
    for (const text of await page.locator(".current .forSentence").allInnerTexts()) seen.add(text);
    for (const text of await page.locator(".hilite .conjForeign").allInnerTexts()) lit.add(text.trim());
  });
  // A set keeps the order of first appearance, so this also checks the order of the items. The
  // tags are removed because the text read from the page has none.
  expect([...seen]).toEqual(content.items.map(({ foreign }) => foreign.replace(/<[^>]*>/g, "")));
  expect([...lit]).toContain("(ustedes) estuvieron");

  await page.click("#menuQuiz2");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  const forms = formsOf(content);
  await advanceClockUntil(page, "#quizDone", 1400, async () => {
    const number = Number((await page.locator("#questionNum").allInnerTexts())[0] ?? 0);
    // Targets count from 0 to 5 and start again with each board, while the list of forms runs on.
    // Question 8 uses target 1, but form 7.
    const target = page.locator(`[data-target="${(number - 1) % 6}"]:enabled`);
    const piece = page.locator(".puzzAnswer:visible").getByText(forms[number - 1] ?? "-", { exact: true });
    // Does nothing in rounds without a question or while the pieces aren't ready. Without a
    // question, the number is 0 and "-" stands in for the form.
    if (!(await target.isVisible()) || !(await piece.first().isVisible())) return;
    const [from, to] = [(await piece.first().boundingBox())!, (await target.boundingBox())!];
    await page.mouse.move(from.x + 5, from.y + 5);
    await page.mouse.down();
    // Moves in three steps, so the page gets moves between the press and the release, as in a real
    // drag.
    await page.mouse.move(to.x + 40, to.y + 20, { steps: 3 });
    await page.mouse.up();
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");
});

test("a tap on a phone's small table opens a large copy, also beside the infinitive", async () => {
  const page = await openLessonWithFakeClock("verb/23");
  await startLesson(page);
  await page.locator(".table-opener").tap();
  expect(await page.innerText("#menuConj h2")).toBe("Infinitive");
});

test("keys place a piece of the puzzle, and explanations pause the lesson", async () => {
  const page = await openLessonWithFakeClock(lesson, computerViewport);
  await startLesson(page);
  await page.click("#verbQuestion");
  // Much more time than an item needs, so the first button is still current afterwards only if the
  // open explanation has stopped the lesson.
  await page.clock.runFor(20_000);
  expect(await page.innerText("#menuVerb h2")).toContain("What is the preterite tense?");
  await page.keyboard.press("Escape");
  expect(await page.getAttribute("#verbBtn1", "aria-current")).toBe("true");
  // On a screen this wide, the bar has a button for the explanation (#verbBanner1).
  await page.setViewportSize({ width: 1900, height: 1000 });
  // Pauses the lesson. It must still be paused when the explanation closes.
  await page.keyboard.press("Space");
  await page.click("#verbBanner1");
  await page.waitForSelector("#menuVerb");
  await page.keyboard.press("Escape");
  await page.waitForSelector("#menuVerb", { state: "detached" });
  expect(await page.isVisible("#pauseWrap")).toBe(true);

  await page.goto(`${lesson}/index`);
  await page.click("text=TAKE EXERCISES");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  await page.clock.runFor(2000);
  // Screen readers announce which verb and tense to match.
  expect(await page.innerText("[role=status]")).toContain("Estar (to be): Preterite");
  await page
    .locator(".puzzAnswer", { hasText: formsOf(await fetchLessonContent(page, lesson))[0]! })
    .press("Enter");
  // Enter on the piece must move the focus to the first target. A second Enter then places the
  // piece there.
  const target = page.locator('[data-target="0"]:focus');
  // A mask would hide the outline of the focused target.
  expect(await target.evaluate((button) => getComputedStyle(button).maskImage)).toBe("none");
  await target.press("Enter");
  expect(await page.innerText('[data-target="0"]')).toMatch(/\(yo\)\s+estuve/);
});
