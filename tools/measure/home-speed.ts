import { type Budget, openingTimeBudget } from "./budget.ts";
import { lowestMeasurement, type TestBrowser } from "./test-browser.ts";

async function openAllMenus({ page }: TestBrowser): Promise<void> {
  const openers: [taps: string[], menu: string][] = [
    [["#blockSectionB"], "#lessonMenu1"],
    [["#vocabSectionB"], "#lessonMenu2"],
    [["#convoSectionB"], "#lessonMenu3"],
    [["#guidedSectionB"], "#lessonMenu9"],
    [["#verbSectionB", "#verbSection1B"], "#lessonMenu5"],
    [["#verbSectionB", "#verbSection3B"], "#lessonMenu10"],
    [["#verbSectionB", "#verbSection5B"], "#lessonMenu11"],
  ];
  for (const [taps, menu] of openers) {
    for (const button of taps) await page.click(button);
    await page.waitForSelector(`${menu}[aria-busy=false]`);
    await page.click("#menuMain2");
  }
}

function menuBudget(slowedBy: number, limit: number): Budget {
  return {
    name: `home: longest wait while menus open${slowedBy > 1 ? `, processor slowed ${slowedBy} times` : ""}`,
    limit,
    unit: "ms",
    measure: (browser) =>
      lowestMeasurement(3, async () => {
        await browser.page.goto("home");
        // Clicks once before measuring, because the first click of the test tool blocks the page for a
        // moment.
        await browser.page.click("#menuMain2");
        return browser.withSlowProcessor(slowedBy, () => browser.longestTask(() => openAllMenus(browser)));
      }),
  };
}

/**
 * Measures from a tap on CONTINUE until the next lesson is visible, for a learner who has taken 120 lessons.
 */
async function nextLessonTime({ page }: TestBrowser): Promise<number> {
  await page.goto("home");
  await page.evaluate(() => {
    const pathKey = Object.keys(localStorage).find((key) => key.endsWith("recommendPath2020"))!;
    const taken = localStorage.getItem(pathKey)!.split("|").slice(0, 120);
    for (const module of ["block", "vocab", "convo", "verb"]) {
      const scores = Array.from({ length: 220 }, (_, index) =>
        taken.includes(`${module}${index + 1}`) ? "90|90|90|90" : "0",
      );
      localStorage.setItem(pathKey.replace("recommendPath2020", `scoreSTORE${module}`), scores.join(":"));
    }
    sessionStorage.setItem("menuType", "home");
  });
  await page.reload();
  await page.waitForSelector("#guidedSectionB.goes-on");
  return page.evaluate(async () => {
    const isVisible = () => {
      const next = document.querySelector(".lesson-strip .up-next")?.getBoundingClientRect();
      return next !== undefined && next.top >= 0 && next.bottom <= innerHeight;
    };
    const began = performance.now();
    let visibleAt: number | null = null;
    document.querySelector<HTMLElement>("#guidedSectionB")!.click();
    // Watches until the menu is complete, because added rows may push the lesson out of the window again. The result is
    // the time from which it stays visible.
    while (!document.querySelector(".lessonMenus[aria-busy=false]")) {
      await new Promise(requestAnimationFrame);
      if (isVisible()) visibleAt ??= performance.now();
      else visibleAt = null;
    }
    return (visibleAt ?? Number.POSITIVE_INFINITY) - began;
  });
}

const continueBudgetName = "home: from CONTINUE to the lesson that it names";

export const homeBudgets: Budget[] = [
  menuBudget(1, 50),
  menuBudget(6, 200),
  openingTimeBudget(continueBudgetName, 1, 150, nextLessonTime),
  openingTimeBudget(continueBudgetName, 6, 600, nextLessonTime),
];
