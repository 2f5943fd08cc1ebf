import { type Bench, bestOf } from "./bench.ts";
import type { Budget } from "./budget.ts";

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

function coverBudget(slowedBy: number, limit: number): Budget {
  return {
    name: `lesson: from opening to its start cover${slowedBy > 1 ? `, processor slowed ${slowedBy} times` : ""}`,
    limit,
    unit: "ms",
    measure: (bench) => bestOf(5, () => bench.slowed(slowedBy, () => coverShown(bench))),
  };
}

export const lessonBudgets: Budget[] = [
  {
    name: "lesson: script and style, compressed",
    limit: 60,
    unit: "kB",
    measure: (bench) => bench.codeSize(address),
  },
  coverBudget(1, 250),
  coverBudget(6, 1000),
];
