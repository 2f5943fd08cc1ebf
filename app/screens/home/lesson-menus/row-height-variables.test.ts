/*
 * Checks the estimated caption heights for both card widths, in multiples of the font size.
 */
import { expect, test } from "vitest";
import type { LessonCaption } from "../../../../course/lessons.ts";
import { rowHeightVariables } from "./row-height-variables.ts";

// In the third case, "Meeting an Old Friend" takes two title lines and its subtitle one: 2 × 1.2 +
// 1.1 = 3.5, which beats the 1.2 of "Greetings".
test.each<[row: string, captions: LessonCaption[], phone: number, wide: number]>([
  ["short captions", [["Greetings", "Los saludos"]], 2.3, 2.3],
  ["a title alone", [["To drink"]], 1.2, 1.2],
  ["the longest of a row", [["Greetings"], ["Meeting an Old Friend", "Work & studies"]], 3.5, 3.5],
  ["what a wide card holds in one line", [["El, la, los, las", "Masculine & feminine"]], 4.6, 2.3],
  ["a line that ends after a slash", [["Future/Conditional"]], 2.4, 2.4],
  ["no lessons", [], 0, 0],
])("a row is as high as its captions need: %s", (_row, captions, phone, wide) => {
  const size = rowHeightVariables(captions.map((caption) => ({ caption })));
  // Sums of decimal fractions may be off by a tiny rounding error, so exact equality would be too
  // strict.
  expect(size["--phone-caption"]).toBeCloseTo(phone);
  expect(size["--wide-caption"]).toBeCloseTo(wide);
});
