import { expect, test } from "vitest";
import type { VocabLessonContent } from "../course/records.ts";
import { logIn, newDevice, phone, until } from "./browser.ts";

const lesson = "vocab/7";

const plain = (text: string) => text.replace(/<[^>]*>/g, "");

test("a vocabulary lesson goes through all its words, and its exercise is won by finding them", async () => {
  const page = await (await newDevice(phone)).newPage();
  await logIn(page);
  await page.clock.install();
  // Sounds that can't play end after a moment of the test's time.
  const recordings = new Set<string>();
  await page.route("**/*.mp3", (route) => {
    recordings.add(/\w+\.mp3$/.exec(route.request().url())![0]);
    return route.abort();
  });
  await page.goto(`${lesson}/index`);
  const content: VocabLessonContent = await (await page.request.get(`${lesson}/content.json`)).json();

  await page.click("text=START LESSON");
  await page.click("text=Don't show me tips");
  await page.locator(".card-button").tap();
  const seen = new Set<string>();
  await until(page, "#endWrap", 2500, async () => {
    for (const text of await page.locator(".forSentence").allInnerTexts()) seen.add(text);
  });
  expect([...seen]).toEqual(content.items.map(({ foreign }) => plain(foreign).replace(" / ", " - ")));
  expect(recordings).toContain("sound57.mp3");

  await page.locator("#menuQuiz2").tap();
  await page.locator("#quizBtn1").tap();
  await page.locator("#quizPreloadStart").tap();
  const english = new Map(
    content.items.map(({ foreign, exercise, english }) => [exercise?.foreign ?? foreign, english]),
  );
  const answers = content.fillIns.map(({ answer }) => plain(content.items[answer - 1]!.foreign));
  await until(page, "#quizDone", 600, async () => {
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
  expect(recordings).toContain("soundB3.mp3");
  expect(recordings).toContain("quiz28.mp3");
});
