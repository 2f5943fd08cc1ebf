/*
 * Guards the search against input that would make it slow, such as many typos, long sentences or
 * endless words. Each sample is searched once to count the calls of editDistance, and is then
 * timed against forty searches for "dog".
 */
import { expect, it, vi } from "vitest";
import { editDistance } from "../course/edit-distance.ts";
import { searchFor } from "./sample-searches.ts";

// The spy keeps the real function and only records its calls.
vi.mock("../course/edit-distance.ts", { spy: true });

/** Returns the shortest of several times. Counts only the time in which the processor works on the searches. */
function timeOf(typed: string, searches: number): number {
  const times = Array.from({ length: 9 }, () => {
    const start = process.cpuUsage();
    for (let done = 0; done < searches; done++) searchFor(typed);
    return process.cpuUsage(start).user;
  });
  // The shortest time is the one least disturbed by other work.
  return Math.min(...times);
}

it.each([
  ["typos", "resturant kitchin wendsday beautifull tommorow elefant gramar pronuncation vocabulery"],
  ["a long sentence", "i want to know how to say that the ".repeat(14)],
  ["slashes", "a/".repeat(250)],
  ["punctuation", "a-b,c.".repeat(83)],
  ["one long word", "abcdefghij".repeat(50)],
])("a search for %s costs little more than others", (_, typed) => {
  const compared = vi.mocked(editDistance).mockClear();
  searchFor(typed);
  expect(compared.mock.calls.length).toBeLessThan(300);
  expect(timeOf(typed, 1)).toBeLessThan(timeOf("dog", 40));
});
