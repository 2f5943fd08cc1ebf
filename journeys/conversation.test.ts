/*
 * Drives one conversation lesson in a browser page, from its first line to its exercises and its
 * practice, and checks how it copes with double taps, a reload and slow recordings. Except in the
 * test of the Back button, the page comes from `openLessonWithFakeClock`, and its time is moved by
 * `page.clock.runFor` or `advanceClockUntil`; a step that waits for something timed needs one of
 * them first. The tests share nothing but the lesson's path, and each opens a page of its own.
 */
import { expect, test } from "vitest";
import type { ConvoLessonContent } from "../course/lesson-content.ts";
import {
  advanceClockUntil,
  fetchLessonContent,
  openLessonWithFakeClock,
  startLesson,
} from "./lesson-page.ts";
import { computerViewport, logInAsNewLearner, newPage } from "./test-browser.ts";

const lesson = "convo/1";

test("a conversation plays to its end, and leads to its exercise and its practice", async () => {
  const page = await openLessonWithFakeClock(lesson);
  const { items } = await fetchLessonContent<ConvoLessonContent>(page, lesson);

  await startLesson(page);
  const shownLines: string[] = [];
  await advanceClockUntil(page, "#endWrap", 2500, async () => {
    const [line] = await page.locator(".forSentence").allInnerTexts();
    // The callback can meet the same line several times while the clock advances, so a line counts
    // once, when it differs from the one before. Two equal neighbours in the content would count
    // as one and fail the comparison below.
    if (!line || line === shownLines.at(-1)) return;
    // Comes before the check, which counts the line just added: with the first line the length is
    // 1, so `person2` is in the background, and with the second it is 2, so `person1` is.
    shownLines.push(line);
    // The person in the background is the one who isn't speaking.
    expect(await page.getAttribute(".personOff", "id")).toBe(shownLines.length % 2 ? "person2" : "person1");
  });
  expect(shownLines).toEqual(items.map(({ foreign }) => foreign));

  // A reply is the line after one that wants it. If items 0 and 2 want replies, these are items 1
  // and 3. The first item has no predecessor, and `?.` leaves it out.
  const replies = items.filter((_, index) => items[index - 1]?.wantsReply);
  await page.click("#menuQuiz2");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, "#quizDone", 600, async () => {
    // Until a word can be chosen, there is nothing to tap, and the clock just moves on.
    if (!(await page.locator('.possWord[aria-disabled="false"]').first().isVisible())) return;
    // Counts from 1, so question 1 is answered with `replies[0]`. The exact match keeps a longer
    // choice that contains the reply from being tapped.
    const number = Number(await page.innerText("#questionNum"));
    await page
      .locator(".possWord")
      .getByText(replies[number - 1]!.foreign, { exact: true })
      .tap();
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");

  await page.goto(`${lesson}/index?refer=quiz`);
  await page.click("#quizBtn1");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, "#hint3");
  // `getByRole` skips elements that are hidden from the accessibility tree. Choices that merely
  // looked empty would still be counted below.
  await page.click("#hint3");
  // Screen readers don't mention the two choices whose text the hint has hidden.
  expect(await page.locator("#possibleDiv").getByRole("button").count()).toBe(2);

  await page.goto(`${lesson}/index?refer=quiz`);
  await page.clock.runFor(1000);
  await page.locator("#bonusBtn").tap();
  await page.clock.runFor(200);
  // "commit" ends the wait as soon as the address has changed, since nothing on the practice page
  // is needed.
  await page.waitForURL("**/extra/index?convo=1", { waitUntil: "commit" });
});

test("a double click on the start button begins the lesson at its first line", async () => {
  const page = await openLessonWithFakeClock(lesson, computerViewport);
  // A first lesson begins with tips. Starting it once and opening it again lets the double click
  // lead straight to the conversation.
  await startLesson(page);
  await page.goto(`${lesson}/index`);
  // Double-clicks, because lines of the conversation appear in place of the button. The second click must not hit
  // them.
  await page.dblclick("text=START LESSON");
  await page.clock.runFor(500);
  expect(await page.getAttribute(".buttonContainer .tavloButton", "aria-current")).toBe("true");
});

test("a double tap starts a lesson without pausing it, even if both taps are reported as single clicks", async () => {
  const page = await openLessonWithFakeClock(lesson);
  // An init script runs before the page's own scripts, but not in a page that is already open,
  // hence the reload. `detail` normally holds the click count, so a second click now looks like a
  // first one.
  await page.addInitScript(() => Object.defineProperty(UIEvent.prototype, "detail", { get: () => 1 }));
  await page.reload();
  const tapTwice = async (name: string) => {
    // The place is measured once, so that the second tap hits the same spot even when the named
    // element has gone from it.
    const { x, y, width, height } = (await page.locator(name).boundingBox())!;
    for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.runFor(500);
  };
  await page.waitForSelector("text=START LESSON");
  await tapTwice("text=START LESSON");
  await tapTwice("text=Don't show me tips");
  // The button is named after what it would do next: "Pause" means that the lesson is playing.
  expect(await page.getAttribute("#pauseBtn", "aria-label")).toBe("Pause");
});

test("a second tap on Back doesn't reach the Back of the menu that the first one has opened", async () => {
  const page = await newPage();
  await logInAsNewLearner(page);
  await page.click("#convoSectionB");
  // Makes all taps quick, even on a busy machine.
  await page.addInitScript(() => Object.defineProperty(Event.prototype, "timeStamp", { get: () => 0 }));
  await page.goto(`${lesson}/index`);
  await page.locator("#backBtn").tap();
  await page.waitForURL("**/home");
  await page.locator("#backBtn").tap();
  // `isVisible` answers at once, without waiting. Had the second tap counted, the menu and its
  // Back button would be closed.
  expect(await page.isVisible("#backBtn")).toBe(true);
});

test("a double click switches something on, off or open only once", async () => {
  const page = await openLessonWithFakeClock(lesson, computerViewport);
  await startLesson(page);
  // If both clicks counted, the lesson would pause and resume, and the label would be "Pause"
  // again.
  await page.dblclick("#pauseBtn");
  await page.clock.runFor(500);
  expect(await page.getAttribute("#pauseBtn", "aria-label")).toBe("Play");
  await page.dblclick("#pauseWrap");
  await page.clock.runFor(500);
  expect(await page.getAttribute("#pauseBtn", "aria-label")).toBe("Pause");
  await page.dblclick("#flashCard");
  expect(await page.getAttribute(".card-button", "aria-pressed")).toBe("true");
  // A panel that the first click has opened stays open.
  await page.dblclick("#optionBtn", { delay: 100 });
  await page.waitForSelector("#optionWrap");
});

test("a lesson that its practice has started goes on where the learner was, after a reload", async () => {
  const page = await openLessonWithFakeClock(lesson);
  // A locator looks its element up anew at each use, so this one also works after the reload.
  const currentLine = page.locator('.tavloButton[aria-current="true"]');
  await page.goto(`${lesson}/index?refer=lesson`);
  await page.clock.runFor(1000);
  await page.click("text=Don't show me tips");
  await page.click("#button5");
  await page.reload();
  await page.clock.runFor(1000);
  expect(await currentLine.getAttribute("id")).toBe("button5");
});

test("the answers stay readable while the question's recording loads", async () => {
  const page = await openLessonWithFakeClock(lesson);
  // A handler that neither answers nor aborts leaves the request open, which keeps the recording
  // loading instead of failing.
  await page.route("**/*.mp3*", () => {});
  await page.goto(`${lesson}/index?refer=quiz`);
  await page.clock.runFor(1000);
  await page.click("#quizBtn1");
  await page.click("#quizPreloadStart");
  await advanceClockUntil(page, ".recording-loads", 500);
  const notice = (await page.locator(".recording-loads").boundingBox())!;
  const answers = (await page.locator("#quizConvoItems").boundingBox())!;
  // The notice must end above the answers: one at 100 with a height of 40 needs them to begin
  // below 140.
  expect(notice.y + notice.height).toBeLessThan(answers.y);
});
