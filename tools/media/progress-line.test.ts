/*
 * Checks the progress lines of a log file with a clock that the test moves itself.
 */
import { expect, test } from "vitest";
import { ProgressLine } from "./progress-line.ts";

test("estimates the time left from the files that followed the first one", () => {
  let now = 60_000;
  const lines: string[] = [];
  const output = { isTTY: false, write: (line: string) => lines.push(line.trim()) };
  const progress = new ProgressLine(101, output, () => now);
  progress.step();
  for (let file = 1; file < 101; file++) {
    now += 4000;
    progress.step();
  }
  // A log waits 10 s, so the next line follows after three files: 12 s / 3 * 97 = 388 s, or 6 min.
  expect(lines.slice(0, 2)).toEqual(["1 of 101 files", "4 of 101 files, 6 min left"]);
  expect(lines.slice(-2)).toEqual(["100 of 101 files, 4 s left", "101 of 101 files"]);
});
