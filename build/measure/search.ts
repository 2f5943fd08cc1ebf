/*
 * Measures how soon the search page shows a first result, by filling in and sending its form as
 * early as the page allows.
 */
import type { Bench } from "./bench.ts";
import { type Budget, openingBudget } from "./budget.ts";

/** From opening the search to what it finds, for somebody who types at once. */
async function firstAnswer({ page }: Bench): Promise<number> {
  // Waiting only for the commit lets the polling below start while the page still loads.
  await page.goto("search/index", { waitUntil: "commit" });
  const found = await page.waitForFunction(() => {
    const field = document.querySelector<HTMLInputElement>("form input[type=search]");
    if (!field) return null;
    // This function runs again and again, and the filled field keeps it from submitting twice.
    if (!field.value) {
      field.value = "gatos";
      field.form!.requestSubmit();
    }
    // performance.now() counts from the start of the navigation, so it is the measured time
    // itself.
    return document.querySelector(".uLesson") && performance.now();
  });
  return (await found.jsonValue()) as number;
}

const answering = "search: from opening to its first answer";

export const searchBudgets: Budget[] = [
  openingBudget(answering, 1, 250, firstAnswer),
  openingBudget(answering, 6, 1000, firstAnswer),
];
