/*
 * Checks that figures without a speaking person get one of two refusal messages.
 */
import { expect, test } from "vitest";
import { speakerFigureFault } from "./speaker-of-figure.ts";

test.each(["cat", "clock:8", "| park", ""])("refuses %j as a speaker and says why", (figure) => {
  expect(speakerFigureFault(figure)).toMatch(/nobody who could speak|the line is empty/);
});
