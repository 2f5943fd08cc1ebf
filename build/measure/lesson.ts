import { taught } from "../../course/map/taught.ts";
import { perModule } from "../../course/modules.ts";
import type { Bench } from "./bench.ts";
import { type Budget, openingBudget } from "./budget.ts";

const address = "block/10/index";

/** Every kind of lesson has a document and a player of its own. */
const lessonOfKind = {
  ...perModule((module) => `${module}/1/index`),
  ending: `verb/${taught.endings[0]!.from}/index`,
};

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
  ...Object.entries(lessonOfKind).map(
    ([kind, address]): Budget => ({
      name: `lesson (${kind}): script and style, compressed`,
      limit: 60,
      unit: "kB",
      measure: (bench) => bench.codeSize(address),
    }),
  ),
  openingBudget(opening, 1, 250, coverShown),
  openingBudget(opening, 6, 1000, coverShown),
];
