import { expect, test } from "vitest";
import { parseLessonKeys } from "../../course/map/lesson-keys-and-rows.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";
import {
  downloadsOfTile,
  exercisePagesToDownload,
  lessonsByExercisePage,
  lessonsNeededForPage,
} from "./lessons-needed-offline.ts";

test("the lessons of a grammar category belong to its exercise page", () => {
  const runs = [...lessonsByExercisePage].map(([page, lessons]) => [...lessons, page].join(" "));
  expect(runs).toEqual(
    expect.arrayContaining(["block4 block5 block6 block7 block8", "block57 block58 block59"]),
  );
});

test.each<[string, Place, PageParameters, string]>([
  ["a lesson", { module: "block", lesson: 7 }, {}, "block7"],
  ["an exercise page", { module: "block", lesson: 8 }, {}, "block4-8"],
  [
    "the practice of a category",
    { module: "vocab", lesson: 0 },
    { lessons: "2-37" },
    "vocab2 vocab37 vocab0",
  ],
  [
    "the practice of a module",
    { module: "vocab", lesson: 0 },
    {},
    `vocab1-${lastLessonNumberByModule.vocab} vocab0`,
  ],
])("%s needs %s", (_, place, parameters, lessons) => {
  expect([...lessonsNeededForPage(place, parameters)].sort()).toEqual(parseLessonKeys(lessons).sort());
});

test("exercise pages are downloaded once all their lessons are, practices with the first", () => {
  const with4to = (last: number) => [
    ...exercisePagesToDownload(new Set(parseLessonKeys(`convo1 block4-${last}`))),
  ];
  expect(with4to(6)).toEqual(["block0"]);
  expect(with4to(7)).toEqual(["block8", "block0"]);
});

test.each([
  ["blockSectionB", "block1-7 block9-12", "block8"],
  ["verbSectionB", "verb1-204", "block26"],
  ["verbSection2B", "verb1-22 verb167-169", "verb23"],
  ["verbSection5B", "block26-29 verb10 verb204", "block30"],
])("the tile %s downloads its lessons, and no others", (tile, some, other) => {
  const downloads = downloadsOfTile(tile);
  expect(downloads).toEqual(expect.arrayContaining(parseLessonKeys(some)));
  expect(downloads).not.toContain(other);
  expect(new Set(downloads).size).toBe(downloads.length);
});

test("the pronunciation can be downloaded, and the progress screen needs no download", () => {
  expect([downloadsOfTile("pronunSectionB"), downloadsOfTile("userSectionB")]).toEqual([["pronun"], []]);
});
