/*
 * Checks on which line a speaker becomes another figure, mostly by lines just before and on a
 * change, and that speakers without listed changes stay figure 0.
 */
import { expect, test } from "vitest";
import { figureAt } from "./speakers.ts";

test.each([
  [12, 2, { 1: 0, 20: 0 }],
  [64, 1, { 3: 0, 4: 1, 9: 1, 10: 0 }],
  [64, 2, { 6: 0, 7: 1 }],
  [65, 2, { 6: 0, 7: 1, 10: 1, 11: 2, 28: 2 }],
  [69, 1, { 11: 0 }],
] as const)("conversation %i shows speaker %i as one figure after another", (conversation, speaker, figures) => {
  for (const [line, figure] of Object.entries(figures)) {
    expect(figureAt(conversation, speaker, Number(line))).toBe(figure);
  }
});
