import { type Budget, openingBudget } from "./budget.ts";
import type { Bench } from "./test-browser.ts";

const address = "block/10/index";

/** The script draws the cover, so what is first seen of the page answers taps. */
async function coverShown({ page }: Bench): Promise<number> {
  await page.goto(address);
  await page.waitForSelector("#lessonStartBtn");
  const paint = await page.waitForFunction(
    () => performance.getEntriesByName("first-contentful-paint")[0]?.startTime,
  );
  return (await paint.jsonValue()) as number;
}

const opening = "lesson: from opening to its start cover";

export const lessonBudgets: Budget[] = [
  openingBudget(opening, 1, 250, coverShown),
  openingBudget(opening, 6, 1000, coverShown),
];
