import { expect, test } from "vitest";
import { speakerFault } from "./speaker-of-figure.ts";

test.each(["cat", "clock:8", "| park", ""])("refuses %j as a speaker and says why", (figure) => {
  expect(speakerFault(figure)).toMatch(/nobody who could speak|the line is empty/);
});
