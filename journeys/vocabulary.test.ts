import { expect, test } from "vitest";
import type { VocabLessonContent } from "../course/lesson-content.ts";
import {
  advanceClockUntil,
  fetchLessonContent,
  openLessonWithFakeClock,
  startLesson,
} from "./lesson-page.ts";

const lesson = "vocab/7";

const plain = (text: string) => text.replace(/<[^>]*>/g, "");

test("a vocabulary lesson shows all its words, and its exercise asks for them", async () => {
  const page = await openLessonWithFakeClock(lesson);
  const asked = new Set<string>();
  page.on("request", (request) => asked.add(new URL(request.url()).pathname.split("/").at(-1)!));
  const content = await fetchLessonContent<VocabLessonContent>(page, lesson);

  await startLesson(page);
  await page.locator(".card-button").tap();
  const seen = new Set<string>();
  const said = new Set<string>();
  await advanceClockUntil(page, "#endWrap", 2500, async () => {
    for (const text of await page.locator(".forSentence").allInnerTexts()) seen.add(text);
    for (const text of await page.locator(".unseen[role=status] p").allTextContents()) said.add(text);
  });
  expect([...seen]).toEqual(content.items.map(({ foreign }) => plain(foreign).replace(" / ", " - ")));
  expect([...said]).toEqual(expect.arrayContaining(content.items.map(({ english }) => plain(english))));
  expect(asked).toContain("sound57.mp3");

  await page.click("#menuQuiz2.way-on");
  await page.click("#quizBtn1.up-next");
  await page.click("#quizPreloadStart");
  const english = new Map(
    content.items.map(({ foreign, exercise, english }) => [exercise?.foreign ?? foreign, english]),
  );
  const answers = content.fillIns.map(({ answer }) => plain(content.items[answer - 1]!.foreign));
  await advanceClockUntil(page, "#quizDone", 600, async () => {
    const picture = page.locator(".quizPic > .face");
    if (await picture.first().isVisible()) {
      const word = await page.innerText("#quizSentenceFor");
      await picture.getByText(english.get(word)!, { exact: true }).tap();
    } else if (await page.locator('.possWord[aria-disabled="false"]').first().isVisible()) {
      const number =
        Number(await page.innerText("#questionNum")) -
        content.items.filter(({ asked }) => asked !== false).length;
      await page
        .locator(".possWord")
        .getByText(answers[number - 1]!, { exact: true })
        .tap();
    }
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");
  await page.locator("#menuBtn").tap();
  await page.waitForSelector("#menuQuiz.way-on");
  expect(asked).toContain("soundB3.mp3");
  expect(asked).toContain("quiz28.mp3");
});

test("Next, pressed right after the picture, shows the next sentence without a pause", async () => {
  const page = await openLessonWithFakeClock(lesson);
  await startLesson(page);
  // Stops the clock, so that the second click is quick enough even on a busy machine.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await page.click(".picture-frame");
  await page.click(".rightArrow");
  await page.clock.runFor(500);
  expect(await page.getAttribute("#pauseBtn", "aria-label")).toBe("Pause");
  expect(await page.getAttribute("#button1", "aria-current")).toBe("true");
});
