import { type Budget, openingBudget } from "./budget.ts";
import type { TestBrowser } from "./test-browser.ts";

const address = "block/10/index";

/**
 * Time until the cover is visible. The script that draws it also handles its taps, so it responds from then
 * on.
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
  openingBudget(budgetName, 1, 250, coverTime),
  openingBudget(budgetName, 6, 1000, coverTime),
];
