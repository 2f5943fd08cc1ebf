import { expect, test } from "vitest";
import { blockExampleMedia, verbEntryMedia, vocabEntryMedia } from "./media-names.ts";

test("examples and verb entries are numbered through their lesson", () => {
  expect(blockExampleMedia(3)).toEqual({
    picture: "images/pic3.jpg",
    fast: "sounds/sound5",
    slow: "sounds/sound6",
  });
  expect([3, 4].map((position) => verbEntryMedia(position).picture)).toEqual([
    "images/pic2.jpg",
    "images/pic2.jpg",
  ]);
});

test("feminine words are recorded in a series of their own", () => {
  const forExamples = ["*Las comidas", "El desayuno", "El almuerzo", "*La cena"];
  const media = vocabEntryMedia({ forExamples, lessonNumber: 10, lessonType: "normal" });
  expect(media.map(({ fast, slow }) => `${fast} ${slow}`)).toEqual([
    "sounds/femsound1 sounds/femsound2",
    "sounds/sound1 sounds/sound2",
    "sounds/sound3 sounds/sound4",
    "sounds/femsound3 sounds/femsound4",
  ]);
});

test.each([
  ["normal", [1, 2, 3, 4, 5]],
  ["sentence", [1, 1, 2, 2, 3]],
  ["sentenceTitle", [1, 2, 2, 3, 3]],
] as const)("pictures of a %s lesson", (lessonType, pictures) => {
  const media = vocabEntryMedia({ forExamples: ["a", "b", "c", "d", "e"], lessonNumber: 7, lessonType });
  expect(media.map(({ picture }) => picture)).toEqual(pictures.map((number) => `images/pic${number}.jpg`));
});

test("the long number lesson has one recording per entry", () => {
  const media = vocabEntryMedia({ forExamples: ["Los", "/Veinte"], lessonNumber: 5, lessonType: "normal" });
  expect(media[1]).toMatchObject({ fast: "sounds/sound2", slow: "sounds/sound2" });
});
