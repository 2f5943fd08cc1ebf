import { type Bench, bestOf } from "./test-browser.ts";

/** A promise of the design that can be measured. To add one, write it into a file here and name it in main.ts. */
export interface Budget {
  name: string;
  limit: number;
  unit: "kB" | "ms" | "faults";
  measure(bench: Bench): Promise<number>;
}

/** How long a screen takes from being opened, on this processor or on one as slow as a cheap phone's. */
export function openingBudget(
  name: string,
  slowedBy: number,
  limit: number,
  open: (bench: Bench) => Promise<number>,
): Budget {
  return {
    name: slowedBy > 1 ? `${name}, processor slowed ${slowedBy} times` : name,
    limit,
    unit: "ms",
    measure: (bench) => bestOf(5, () => bench.slowed(slowedBy, () => open(bench))),
  };
}

/** A line for people; the command fails where a promise is broken. */
export function print(name: string, value: number, limit: number, unit: string): void {
  const isKept = value <= limit;
  if (!isKept) process.exitCode = 1;
  const found = `${Math.round(value)} ${unit}`.padStart(8);
  console.log(`${isKept ? "ok  " : "OVER"}${found} of ${limit} ${unit}  ${name}`);
}
