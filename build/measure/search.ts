import { type Bench, bestOf } from "./bench.ts";
import type { Budget } from "./budget.ts";

/** From opening the search to what it finds, for somebody who types at once. */
async function firstAnswer({ page }: Bench): Promise<number> {
  await page.goto("search/index", { waitUntil: "commit" });
  const found = await page.waitForFunction(() => {
    const field = document.querySelector<HTMLInputElement>("form input[type=search]");
    if (!field) return null;
    if (!field.value) {
      field.value = "gatos";
      field.form!.requestSubmit();
    }
    return document.querySelector(".uLesson") && performance.now();
  });
  return (await found.jsonValue()) as number;
}

function answerBudget(slowedBy: number, limit: number): Budget {
  return {
    name: `search: from opening to its first answer${slowedBy > 1 ? `, processor slowed ${slowedBy} times` : ""}`,
    limit,
    unit: "ms",
    measure: (bench) => bestOf(5, () => bench.slowed(slowedBy, () => firstAnswer(bench))),
  };
}

export const searchBudgets: Budget[] = [answerBudget(1, 250), answerBudget(6, 1000)];
