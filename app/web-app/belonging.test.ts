import { expect, test } from "vitest";
import { lessonKeysOf } from "../../course/map/rows.ts";
import type { Parameters, Place } from "../addresses.ts";
import { companionsOf, groups, neededFor } from "./belonging.ts";

test("the lessons of a grammar category belong to its exercise page", () => {
  const runs = [...groups].map(([page, lessons]) => [...lessons, page].join(" ").replaceAll("block", ""));
  expect(runs).toEqual([
    "4 5 6 7 8",
    "9 10 11 12 13",
    "14 15 16 17",
    "18 19 20 21",
    "22 23 24 25",
    "26 27 28 29 30",
    "31 32 33 34",
    "35 36 37 38",
    "40 41 42",
    "43 44 45",
    "46 47 48",
    "49 50 51",
    "52 53 54 55",
    "57 58 59",
    "60 61 62 63",
    "66 67 68 69",
    "82 83 84 85",
    "86 87 88",
  ]);
});

test.each<[string, Place, Parameters, string]>([
  ["a lesson", { module: "block", lesson: 7 }, {}, "block7"],
  ["an exercise page", { module: "block", lesson: 8 }, {}, "block4-8"],
  [
    "the practice of a category",
    { module: "vocab", lesson: 0 },
    { lessons: "2-37" },
    "vocab2 vocab37 vocab0",
  ],
  ["the practice of a module", { module: "vocab", lesson: 0 }, {}, "vocab1-109 vocab0"],
])("%s needs %s", (_, place, parameters, lessons) => {
  expect(neededFor(place, parameters)).toEqual(lessonKeysOf(lessons));
});

test("pages that ask about several lessons come along once those are there", () => {
  const with4to = (last: number) => [...companionsOf(new Set(lessonKeysOf(`convo1 block4-${last}`)))];
  expect(with4to(6)).toEqual(["block0"]);
  expect(with4to(7)).toEqual(["block8", "block0"]);
});
