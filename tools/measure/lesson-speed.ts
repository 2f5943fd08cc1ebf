import { type Budget, openingTimeBudget } from "./budget.ts";
import type { TestBrowser } from "./test-browser.ts";

const address = "block/10/index";

/**
 * Returns the time until the cover is visible. It can be tapped from then on, because the script that draws it also
 * handles taps.
 */
async function coverTime({ page }: TestBrowser): Promise<number> {
  await page.goto(address);
  await page.waitForSelector("#lessonStartBtn");
  const paint = await page.waitForFunction(
    () => performance.getEntriesByName("first-contentful-paint")[0]?.startTime,
  );
  return (await paint.jsonValue()) as number;
}

const budgetName = "lesson: from opening to its start cover";

export const lessonBudgets: Budget[] = [
  openingTimeBudget(budgetName, 1, 250, coverTime),
  openingTimeBudget(budgetName, 6, 1000, coverTime),
];
