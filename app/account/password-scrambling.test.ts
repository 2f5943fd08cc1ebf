import { expect, test } from "vitest";
import { passwordForRequest, scramblePassword } from "./password-scrambling.ts";

test("scrambling replaces every letter and the first of each digit, and keeps passwords distinct", () => {
  const letters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
  const scrambled = [...letters].map(scramblePassword);
  expect(new Set(scrambled).size).toBe(letters.length);
  expect(scrambled.filter((letter, place) => letter === letters[place])).toEqual([]);

  const digits = scramblePassword("0123456789");
  expect(digits).toMatch(/^[a-zA-Z]{10}$/);
  expect(new Set(digits).size).toBe(10);
  expect(scramblePassword("77é-7")).toBe(`${digits[7]}7é-7`);
});

test.each([
  ["ana@example.org", "na"],
  ["ab", "b"],
  ["a", ""],
])("the password sent for %s ends in %j", (email, suffix) => {
  expect(passwordForRequest("xyz", email)).toBe(`xyz${suffix}`);
});
