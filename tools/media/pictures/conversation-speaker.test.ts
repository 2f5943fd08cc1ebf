/*
 * Checks that lines without a figure who can talk are refused with a reason.
 */
import { expect, test } from "vitest";
import { checkSpeaker } from "./conversation-speaker.ts";

test.each(["cat", "clock:8", "| park", ""])("refuses %j as a speaker and says why", (figure) => {
  expect(checkSpeaker(figure)).toMatch(/nobody who could speak|the line is empty/);
});
