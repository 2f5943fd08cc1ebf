import { expect, it, vi } from "vitest";
import { editDistance } from "../course/edit-distance.ts";
import { searchFor } from "./sample-searches.ts";

vi.mock("../course/edit-distance.ts", { spy: true });

/** Returns the shortest of several times, because other work on the machine only makes a search slower. */
function timeOf(typed: string): number {
  const times = Array.from({ length: 9 }, () => {
    const start = performance.now();
    searchFor(typed);
    return performance.now() - start;
  });
  return Math.min(...times);
}

it.each([
  "resturant kitchin wendsday beautifull tommorow elefant gramar pronuncation vocabulery",
  "i want to know how to say that the ".repeat(14),
  "a/".repeat(250),
  "a-b,c.".repeat(83),
  "abcdefghij".repeat(50),
])("a search for %.60j costs little more than others", (typed) => {
  const compared = vi.mocked(editDistance).mockClear();
  searchFor(typed);
  expect(compared.mock.calls.length).toBeLessThan(300);
  expect(timeOf(typed) / timeOf("dog")).toBeLessThan(40);
});
