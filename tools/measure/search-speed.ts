import { type Budget, openingBudget } from "./budget.ts";
import type { Bench } from "./test-browser.ts";

/** From opening the search to what it finds, for somebody who types at once. */
async function firstAnswer({ page }: Bench): Promise<number> {
  await page.goto("search/index", { waitUntil: "commit" });
  // The page itself types and looks at the clock: a busy machine leaves whoever asks from outside waiting.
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

const answering = "search: from opening to its first answer";

export const searchBudgets: Budget[] = [
  openingBudget(answering, 1, 250, firstAnswer),
  openingBudget(answering, 6, 1000, firstAnswer),
];
