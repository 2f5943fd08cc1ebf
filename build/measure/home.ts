import { type Bench, bestOf } from "./bench.ts";
import type { Budget } from "./budget.ts";

/** Opens every lesson menu once and waits until its last row is there. */
async function openAllMenus({ page }: Bench): Promise<void> {
  const openers: [way: string[], menu: string][] = [
    [["#blockSectionB"], "#lessonMenu1"],
    [["#vocabSectionB"], "#lessonMenu2"],
    [["#convoSectionB"], "#lessonMenu3"],
    [["#guidedSectionB"], "#lessonMenu9"],
    [["#verbSectionB", "#verbSection1B"], "#lessonMenu5"],
    [["#verbSectionB", "#verbSection3B"], "#lessonMenu10"],
    [["#verbSectionB", "#verbSection5B"], "#lessonMenu11"],
  ];
  for (const [way, menu] of openers) {
    for (const button of way) await page.click(button);
    await page.waitForSelector(`${menu}[aria-busy=false]`);
    await page.click("#menuMain2");
  }
}

function menuBudget(slowedBy: number, limit: number): Budget {
  return {
    name: `home: longest wait while menus open${slowedBy > 1 ? `, processor slowed ${slowedBy} times` : ""}`,
    limit,
    unit: "ms",
    measure: (bench) =>
      bestOf(3, async () => {
        await bench.page.goto("home");
        // The first click of the test tool costs the page a task of its own.
        await bench.page.click("#menuMain2");
        return bench.slowed(slowedBy, () => bench.longestTask(() => openAllMenus(bench)));
      }),
  };
}

export const homeBudgets: Budget[] = [menuBudget(1, 50), menuBudget(6, 200)];
