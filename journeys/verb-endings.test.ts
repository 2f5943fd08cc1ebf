/*
 * Plays lessons on verb endings with a fake clock and compares the texts, tables and exercise with
 * fixed Spanish forms. The first test collects what a lesson shows until its end, then answers the
 * written exercise from a small table of endings. The others click on titles and rows and check
 * which form and ending are shown, one of them with lesson content supplied by the test.
 */
import { expect, test } from "vitest";
import { lessonOnAllVerbClasses } from "../app/players/verb-endings/lesson-for-tests.ts";
import { advanceClockUntil, openLessonWithFakeClock } from "./lesson-page.ts";
import { computerViewport } from "./test-browser.ts";

test("a lesson on verb endings shows them alone and with two verbs, and its exercise asks for them", async () => {
  const page = await openLessonWithFakeClock("verb/117");
  await page.click("text=START LESSON");
  const seen = new Set<string>();
  await advanceClockUntil(page, "#endWrap", 2500, async () => {
    for (const text of await page.locator(".forSentence").allInnerTexts()) seen.add(text);
  });
  // Seven endings, then two verbs with an infinitive and seven forms each. The set drops texts
  // that were seen in more than one round.
  expect(seen.size).toBe(7 + 8 + 8);
  expect([...seen].slice(6, 9)).toEqual(["(ellos/ellas) an", "Hablar", "(yo) hablo"]);

  await page.click("#menuQuiz2");
  await page.click("#quizBtn3");
  await page.click("#quizPreloadStart");
  // Persons that aren't listed here get "an" below.
  const endings = { yo: "o", tú: "as", usted: "a", "él/ella": "a", nosotros: "amos" };
  await advanceClockUntil(page, "#quizDone", 1400, async () => {
    const field = page.locator("#writeAnswerField");
    if (!(await page.locator(".typed.open").isVisible())) return;
    // Takes the person from the brackets: "(yo)" gives "yo", whose ending is "o".
    const person = /\((.*)\)/.exec(await page.innerText("#quizSentenceFor"))![1]!;
    await field.fill(endings[person as keyof typeof endings] ?? "an");
    await field.press("Enter");
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");
});

test("a click on a table row shows its verb form, and the progressive tense has no exercises", async () => {
  const page = await openLessonWithFakeClock("verb/133", computerViewport);
  expect(await page.getByText("TAKE EXERCISES").count()).toBe(0);
  await page.click("text=START LESSON");
  await page.click("#sideLabel3");
  // Screen readers pronounce the verbs in Spanish, and the other titles in English.
  expect(await page.locator("#btnWrap :lang(es)").allInnerTexts()).toEqual(["Comer", "Beber"]);
  await page.click("text=(nosotros) estamos comiendo");
  expect(await page.innerText(".forSentence")).toBe("(nosotros) estamos comiendo");
  expect(await page.innerText("#sideConj .hilite strong")).toBe("iendo");
});

test("a lesson on all verb classes shows the endings of the current class", async () => {
  const page = await openLessonWithFakeClock("verb/117", computerViewport);
  // The lesson has already loaded its usual content, so the replacement takes effect only with the
  // reload.
  await page.route("**/verb/117/content.json", (route) => route.fulfill({ json: lessonOnAllVerbClasses() }));
  await page.reload();
  expect(await page.getByText("TAKE EXERCISES").count()).toBe(0);
  await page.click("text=START LESSON");
  await page.click("#sideLabel4");
  expect(await page.innerText(".forSentence")).toBe("Vivir");
  await page.click("text=(nosotros) vivimos");
  expect(await page.innerText("#sideTitle")).toBe("IR Endings (Present)");
  expect(await page.innerText("#sideConj .hilite strong")).toBe("imos");
});
