import type { Bench } from "./bench.ts";

/** A promise of the design that can be measured. To add one, write it into a file here and name it in main.ts. */
export interface Budget {
  name: string;
  limit: number;
  unit: "kB" | "ms";
  measure(bench: Bench): Promise<number>;
}
