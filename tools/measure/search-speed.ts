import { type Budget, openingBudget } from "./budget.ts";
import type { TestBrowser } from "./test-browser.ts";

/** Time from opening the search to its first result, for a learner who types at once. */
async function firstResultTime({ page }: TestBrowser): Promise<number> {
  await page.goto("search/index", { waitUntil: "commit" });
  // The page itself types and measures. On a busy machine, doing this from outside would add delays.
  return page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () => {
          const field = document.querySelector<HTMLInputElement>("form input[type=search]");
          if (field && !field.value) {
            field.value = "gatos";
            field.form!.requestSubmit();
          }
          if (document.querySelector(".uLesson")) resolve(performance.now());
        };
        new MutationObserver(look).observe(document, { childList: true, subtree: true });
        look();
      }),
  );
}

const budgetName = "search: from opening to its first answer";

export const searchBudgets: Budget[] = [
  openingBudget(budgetName, 1, 250, firstResultTime),
  openingBudget(budgetName, 6, 1000, firstResultTime),
];
