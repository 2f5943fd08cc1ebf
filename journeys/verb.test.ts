import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { VerbLessonContent } from "../course/records.ts";
import { desktop, logIn, newDevice, phone, until } from "./browser.ts";

const lesson = "verb/2";

async function openLesson(viewport: typeof phone): Promise<{ page: Page; content: VerbLessonContent }> {
  const page = await (await newDevice(viewport)).newPage();
  await logIn(page);
  await page.clock.install();
  // Sounds that can't play end after a moment of the test's time.
  await page.route("**/*.mp3", (route) => route.abort());
  await page.goto(`${lesson}/index`);
  return { page, content: await (await page.request.get(`${lesson}/content.json`)).json() };
}

/** In the order in which the match exercise asks them. */
const formsOf = ({ tables }: VerbLessonContent) =>
  tables.flatMap(({ board }) => board?.targets.map(({ accepts }) => accepts) ?? []);

/** Whoever has skipped the tips once is not shown them again, on no device. */
async function start(page: Page): Promise<void> {
  await page.click("text=START LESSON");
  const skip = page.getByText("Don't show me tips");
  if (await skip.isVisible()) await skip.click();
}

test("a verb lesson shows each form in its table, and its pieces find their persons by dragging", async () => {
  const { page, content } = await openLesson(phone);
  await start(page);
  const seen = new Set<string>();
  const lit = new Set<string>();
  await until(page, "#endWrap", 2500, async () => {
    for (const text of await page.locator(".current .forSentence").allInnerTexts()) seen.add(text);
    for (const text of await page.locator(".hilite .conjForeign").allInnerTexts()) lit.add(text.trim());
  });
  expect([...seen]).toEqual(content.items.map(({ foreign }) => foreign.replace(/<[^>]*>/g, "")));
  expect([...lit]).toContain("(ustedes) estuvieron");

  await page.click("#menuQuiz2");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  const forms = formsOf(content);
  await until(page, "#quizDone", 1400, async () => {
    const number = Number((await page.locator("#questionNum").allInnerTexts())[0] ?? 0);
    const target = page.locator(`[data-target="${(number - 1) % 6}"]:enabled`);
    const piece = page.locator(".puzzAnswer:visible").getByText(forms[number - 1] ?? "-", { exact: true });
    if (!(await target.isVisible()) || !(await piece.first().isVisible())) return;
    const [from, to] = [(await piece.first().boundingBox())!, (await target.boundingBox())!];
    await page.mouse.move(from.x + 5, from.y + 5);
    await page.mouse.down();
    await page.mouse.move(to.x + 40, to.y + 20, { steps: 3 });
    await page.mouse.up();
  });
  expect(await page.innerText("#quizPercentFinal")).toBe("100");
});

test("keys place a piece too, and explanations hold the lesson", async () => {
  const { page, content } = await openLesson(desktop);
  await start(page);
  await page.click("#verbQuestion");
  await page.clock.runFor(20_000);
  expect(await page.innerText("#menuVerb h2")).toBe("What is the preterite tense?");
  await page.keyboard.press("Escape");
  expect(await page.getAttribute("#verbBtn1", "aria-current")).toBe("true");

  await page.goto(`${lesson}/index`);
  await page.click("text=TAKE EXERCISES");
  await page.click("#quizBtn2");
  await page.click("#quizPreloadStart");
  await page.clock.runFor(1500);
  await page.locator(".puzzAnswer", { hasText: formsOf(content)[0]! }).press("Enter");
  await page.locator('[data-target="0"]').press("Enter");
  expect(await page.innerText('[data-target="0"]')).toMatch(/\(yo\)\s+estuve/);
});
