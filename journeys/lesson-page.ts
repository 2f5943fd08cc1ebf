import type { Page } from "playwright-core";
import { logInAsNewLearner, newPage, phoneViewport } from "./test-browser.ts";

/**
 * Opens a lesson for a new learner. The test can advance the page's clock (`advanceClockUntil`). Recordings are
 * blocked, and each counts as ended after a moment. Prefer `click` to `tap` where one button appears in the place of
 * another: two quick taps count as a double tap.
 */
export async function openLessonWithFakeClock(lesson: string, viewport = phoneViewport): Promise<Page> {
  const page = await newPage(viewport);
  await logInAsNewLearner(page);
  await page.clock.install();
  await page.route("**/*.mp3*", (route) => route.abort());
  await page.goto(`${lesson}/index`);
  return page;
}

export async function fetchLessonContent<Content>(page: Page, lesson: string): Promise<Content> {
  return (await page.request.get(`${lesson}/content.json`)).json();
}

export async function startLesson(page: Page): Promise<void> {
  await page.click("text=START LESSON");
  await page.click("text=Don't show me tips");
}

export async function advanceClockUntil(
  page: Page,
  selector: string,
  ms = 1000,
  step: () => Promise<void> = async () => {},
): Promise<void> {
  for (let round = 0; round < 1000; round++) {
    if (await page.locator(selector).isVisible()) return;
    await step();
    await page.clock.runFor(ms);
  }
  throw new Error(`${selector} never came`);
}
