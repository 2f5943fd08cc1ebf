// Measures speed, size and layout of the app against their limits.
//
// npm run measure                   measures everything
// npm run measure -- home           measures only the limits with "home" in their name
// npm run measure -- layout --all   checks the layout of every lesson, which takes hours
// npm run measure -- layout --all --windows "360x640,390x844 200%" --lessons verb/1,convo
//                                   checks only these lessons, in windows of these sizes (200% is the text size)

import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { startApp, stopProcess } from "../../journeys/test-server.ts";
import { type Budget, printResult } from "./budget.ts";
import { codeSizeBudgets } from "./code-size.ts";
import { homeBudgets } from "./home-speed.ts";
import { layoutBudget } from "./layout-check.ts";
import { lessonBudgets } from "./lesson-speed.ts";
import { searchBudgets } from "./search-speed.ts";
import { TestBrowser } from "./test-browser.ts";

const { values: choice, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    all: { type: "boolean", default: false },
    windows: { type: "string" },
    lessons: { type: "string" },
  },
});
const [word = ""] = positionals;

const budgets: Budget[] = [
  ...codeSizeBudgets,
  ...homeBudgets,
  ...lessonBudgets,
  ...searchBudgets,
  layoutBudget(choice),
];

const folder = mkdtempSync(join(tmpdir(), "measure-"));
const { server, app } = await startApp(folder);
try {
  for (const budget of budgets.filter(({ name }) => name.includes(word))) {
    const browser = await TestBrowser.open(app);
    const value = await budget.measure(browser).finally(() => browser.close());
    printResult(budget.name, value, budget.limit, budget.unit);
  }
} finally {
  await stopProcess(server, "SIGTERM");
  rmSync(folder, { recursive: true, force: true });
}
