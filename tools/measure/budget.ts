import { lowestOf, type TestBrowser } from "./test-browser.ts";

/** A limit that the app must keep. To add one, write it into a file here and list it in main.ts. */
export interface Budget {
  name: string;
  limit: number;
  unit: "kB" | "ms" | "faults";
  measure(browser: TestBrowser): Promise<number>;
}

/** A limit for the time that a screen takes to open. `slowedBy` imitates the processor of a cheap phone. */
export function openingBudget(
  name: string,
  slowedBy: number,
  limit: number,
  open: (browser: TestBrowser) => Promise<number>,
): Budget {
  return {
    name: slowedBy > 1 ? `${name}, processor slowed ${slowedBy} times` : name,
    limit,
    unit: "ms",
    measure: (browser) => lowestOf(5, () => browser.withSlowProcessor(slowedBy, () => open(browser))),
  };
}

/** Prints a result. If it is over its limit, the command fails. */
export function print(name: string, value: number, limit: number, unit: string): void {
  const isWithinLimit = value <= limit;
  if (!isWithinLimit) process.exitCode = 1;
  const found = `${Math.round(value)} ${unit}`.padStart(8);
  console.log(`${isWithinLimit ? "ok  " : "OVER"}${found} of ${limit} ${unit}  ${name}`);
}
