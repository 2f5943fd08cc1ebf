/*
 * Compares the names of sounds that the screens use with the shared recipes, and checks the line
 * of each shared picture without making any file.
 */
import { expect, test } from "vitest";
import { lessonIntroTips } from "../../course/tips.ts";
import { commonMedia } from "./common-media.ts";
import { pictureLineFault } from "./pictures/image-file.ts";

test("every sound that the screens play has a recipe, and all their pictures can be drawn", () => {
  const lessonMusic = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 14, 17, 18, 19, 21, 22, 23, 24];
  const sounds = [
    ..."blank empty endSound transition shimmer quizGood quizBad pause swoosh endPass endGood endFail".split(
      " ",
    ),
    ...lessonMusic.map((number) => `musicLesson${number}`),
    ...[1, 2, 3, 4].map((number) => `musicQuiz${number}`),
    "programMusic",
    ...Object.keys(lessonIntroTips).map((number) => `tips${number}`),
  ];
  // Comparing a list instead of a count makes a failure show the missing names.
  expect(sounds.filter((name) => !commonMedia.has(`common/${name}.mp3`))).toEqual([]);

  // Recipes of other kinds give `false`, which the filter below drops together with the results of
  // pictures without a fault.
  const faults = [...commonMedia.values()].map(
    (recipe) => recipe.kind === "picture" && pictureLineFault(recipe.line),
  );
  expect(faults.filter(Boolean)).toEqual([]);
});
