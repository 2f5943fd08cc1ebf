import { expect, test } from "vitest";
import type { ConvoLessonContent } from "../course/records.ts";
import { logIn, newDevice, phone, until } from "./browser.ts";

const lesson = "convo/1";

test("a conversation is heard to its end, its replies are found, and practice leads back to it", async () => {
  const page = await (await newDevice(phone)).newPage();
  await logIn(page);
  await page.clock.install();
  // Sounds that can't play end after a moment of the test's time.
  await page.route("**/*.mp3", (route) => route.abort());
  await page.goto(`${lesson}/index`);
  const content: ConvoLessonContent = await (await page.request.get(`${lesson}/content.json`)).json();

  await page.click("text=START LESSON");
  await page.click("text=Don't show me tips");
  const seen: string[] = [];
  await until(page, "#endWrap", 2500, async () => {
    const [line] = await page.locator(".forSentence").allInnerTexts();
    if (!line || line === seen.at(-1)) return;
    seen.push(line);
    // Whoever doesn't speak steps back.
    expect(await page.getAttribute(".personOff", "id")).toBe(seen.length % 2 ? "person2" : "person1");
  });
  expect(seen).toEqual(content.items.map(({ foreign }) => foreign));

  const replies = content.items.filter((_, index) => content.items[index - 1]?.wantsReply);
  await page.locator("#menuQuiz2").tap();
  await page.locator("#quizBtn2").tap();
  await page.locator("#quizPreloadStart").tap();
  await until(page, "#quizDone", 600, async () => {
    if (!(await page.locator('.possWord[aria-disabled="false"]').first().isVisible())) return;
    const number = Number(await page.innerText("#questionNum"));
    await page
      .locator(".possWord")
      .getByText(replies[number - 1]!.foreign, { exact: true })
      .tap();
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");

  await page.goto(`${lesson}/index?refer=quiz`);
  await page.clock.runFor(1000);
  await page.locator("#bonusBtn").tap();
  await page.clock.runFor(200);
  await page.waitForURL("**/extra/index?convo=1", { waitUntil: "commit" });
});
