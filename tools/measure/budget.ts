import { lowestMeasurement, type TestBrowser } from "./test-browser.ts";

export interface Budget {
  name: string;
  limit: number;
  unit: "kB" | "ms" | "faults";
  measure(browser: TestBrowser): Promise<number>;
}

/**
 * Returns a measurement of the time in which a page opens, with its limit. `slowedBy` says how many times slower the
 * processor runs, to imitate a cheap phone.
 */
export function openingTimeBudget(
  name: string,
  slowedBy: number,
  limit: number,
  open: (browser: TestBrowser) => Promise<number>,
): Budget {
  return {
    name: slowedBy > 1 ? `${name}, processor slowed ${slowedBy} times` : name,
    limit,
    unit: "ms",
    measure: (browser) =>
      lowestMeasurement(5, () => browser.withSlowProcessor(slowedBy, () => open(browser))),
  };
}

/** Prints a measured value beside its limit. A value over the limit makes the command fail. */
export function printResult(name: string, value: number, limit: number, unit: string): void {
  const isWithinLimit = value <= limit;
  if (!isWithinLimit) process.exitCode = 1;
  const found = `${Math.round(value)} ${unit}`.padStart(10);
  const allowed = limit > 0 ? ` of ${limit} ${unit}` : "";
  console.log(`${isWithinLimit ? "ok  " : "OVER"}${found}${allowed}  ${name}`);
}
