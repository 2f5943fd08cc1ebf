/*
 * Times the search page from its opening to the first answer, for both budgets below. The page's
 * own observer sends the query as soon as the form is there, and ends the measurement when a
 * result is drawn.
 */
import { type Budget, openingTimeBudget } from "./budget.ts";
import type { TestBrowser } from "./test-browser.ts";

async function firstResultTime({ page }: TestBrowser): Promise<number> {
  await page.goto("search/index", { waitUntil: "commit" });
  // Types and measures inside the page. On a busy machine, the test tool would add delays.
  return page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () => {
          const field = document.querySelector<HTMLInputElement>("form input[type=search]");
          // Runs at every change of the page; a filled field means that the query is already sent.
          if (field && !field.value) {
            field.value = "gatos";
            field.form!.requestSubmit();
          }
          if (document.querySelector(".uLesson")) resolve(performance.now());
        };
        new MutationObserver(look).observe(document, { childList: true, subtree: true });
        // The form may be there before the observer starts.
        look();
      }),
  );
}

const budgetName = "search: from opening to its first answer";

export const searchBudgets: Budget[] = [
  openingTimeBudget(budgetName, 1, 250, firstResultTime),
  openingTimeBudget(budgetName, 6, 1000, firstResultTime),
];
