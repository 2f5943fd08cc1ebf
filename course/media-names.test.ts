/*
 * Pins down the file names built for pictures and recordings: how positions become numbers, which
 * series a recording belongs to, and where the picture of a speaker changes.
 */
import { expect, test } from "vitest";
import {
  blockExampleMedia,
  convoLineMedia,
  speakerPicture,
  verbEntryMedia,
  vocabEntryMedia,
} from "./media-names.ts";

test("examples and verb entries are numbered through their lesson", () => {
  // Two sounds per example: 2 * 3 - 1 = 5 is the fast one, 6 the slow one.
  expect(blockExampleMedia(3)).toEqual({
    picture: "images/pic3.jpg",
    fast: "sounds/sound5",
    slow: "sounds/sound6",
  });
  // Entries 3 and 4 are a form and its sentence: halved, both round up to picture 2.
  expect([3, 4].map((position) => verbEntryMedia(position).picture)).toEqual([
    "images/pic2.jpg",
    "images/pic2.jpg",
  ]);
});

test("feminine words are recorded in a series of their own", () => {
  // The star marks the feminine entries. "La cena" is fourth in the list but second in its series,
  // hence 3 and 4.
  const forExamples = ["*Las comidas", "El desayuno", "El almuerzo", "*La cena"];
  const media = vocabEntryMedia({ forExamples, lessonNumber: 10, lessonType: "normal" });
  expect(media.map(({ fast, slow }) => `${fast} ${slow}`)).toEqual([
    "sounds/femsound1 sounds/femsound2",
    "sounds/sound1 sounds/sound2",
    "sounds/sound3 sounds/sound4",
    "sounds/femsound3 sounds/femsound4",
  ]);
});

// In "sentenceTitle" the first entry stands alone, and pairs begin with the second.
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
  // With two recordings per entry it would be sound3 and sound4.
  expect(media[1]).toMatchObject({ fast: "sounds/sound2", slow: "sounds/sound2" });
});

test("each speaker's lines are recorded in a series of their own", () => {
  expect([1, 2, 3, 26].map((line) => convoLineMedia(line))).toEqual([
    { fast: "sounds/1fast1", slow: "sounds/1slow1" },
    { fast: "sounds/2fast1", slow: "sounds/2slow1" },
    { fast: "sounds/1fast2", slow: "sounds/1slow2" },
    { fast: "sounds/2fast13", slow: "sounds/2slow13" },
  ]);
});

test.each([
  [12, 2, { 1: "", 20: "" }],
  [64, 1, { 3: "", 4: "b", 9: "b", 10: "" }],
  [64, 2, { 6: "", 7: "b" }],
  [65, 2, { 6: "", 7: "b", 10: "b", 11: "c", 28: "c" }],
  [68, 2, { 4: "", 5: "b" }],
  [69, 2, { 10: "", 11: "b" }],
  [69, 1, { 11: "" }],
] as const)("conversation %i shows speaker %i by one picture after another", (lesson, speaker, letters) => {
  for (const [line, letter] of Object.entries(letters)) {
    expect(speakerPicture(lesson, speaker, Number(line))).toBe(`images/person${speaker}${letter}.png`);
  }
});
