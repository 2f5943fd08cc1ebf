/*
 * Checks that recording numbers run on between conversations and restart at 62: conversation 2 has
 * 25 lines, 13 of them for engA, so it runs from engA14 to engA26.
 */
import { expect, test } from "vitest";
import { englishPrompts } from "./prompts.ts";

test.each([
  [1, 26, "engA1", "engB1", "engB13"],
  [2, 25, "engA14", "engB14", "engA26"],
  [3, 23, "engA27", "engB26", "engA38"],
  [61, 24, "engA679", "engB646", "engB657"],
  [62, 36, "engAA1", "engBB1", "engBB18"],
  [78, 33, "engAA238", "engBB232", "engAA254"],
])("the %i. conversation has %i English recordings, from %s to the last", (number, count, first, second, last) => {
  const names = englishPrompts[number]!;
  expect([names.length, names[0], names[1], names.at(-1)]).toEqual([count, first, second, last]);
});
