import { describe, expect, it } from "vitest";
import type { VocabLessonContent } from "../../../course/records.ts";
import { titleOf } from "./player.tsx";
import { sequenceOf } from "./sequence.ts";

function lesson(lessonNumber: number, forExamples: string[], more: Partial<VocabLessonContent> = {}) {
  const english = forExamples.map((_, index) => `English ${index}`);
  return {
    lessonNumber,
    lessonTitle: "Vocabulary: Los colores",
    lessonType: "normal",
    forExamples,
    engExamples: english,
    engButtons: english,
    ...more,
  } as VocabLessonContent;
}

const fileOf = (path = "") => path.replace(/^\/vocab\/\d+\/(?:images|sounds)\//, "").replace(/\.\w+$/, "");

describe("what an entry shows and plays", () => {
  const words = ["*Las comidas", "El desayuno", "/Hola", "*La cena"];
  const pairs = ["A<em> / </em><strong>B</strong>", "Es <strong>a</strong>.", "C", "Es <strong>c</strong>."];
  it.each<[string, VocabLessonContent, string[]]>([
    [
      "feminine words have recordings of their own",
      lesson(10, words),
      ["pic1 femsound1 femsound2", "pic2 sound1 sound2", "pic3 sound3 sound4", "pic4 femsound3 femsound4"],
    ],
    [
      "the long number lesson has one recording for both speeds",
      lesson(5, ["/Veinte", "/Veintiuno"]),
      ["pic1 sound1 sound1", "pic2 sound2 sound2"],
    ],
    [
      "a word and its example share a picture",
      lesson(35, pairs, { lessonType: "sentence" }),
      ["pic1 sound1 sound2", "pic1 sound3 sound4", "pic2 sound5 sound6", "pic2 sound7 sound8"],
    ],
    [
      "after a title the pairs begin with the second entry",
      lesson(7, ["Los colores", ...pairs], { lessonType: "sentenceTitle" }),
      [
        "pic1 sound1 sound2",
        "pic2 sound3 sound4",
        "pic2 sound5 sound6",
        "pic3 sound7 sound8",
        "pic3 sound9 sound10",
      ],
    ],
  ])("%s", (_, content, expected) => {
    const steps = sequenceOf(content);
    expect(steps.map(({ picture, fast, slow }) => [picture, fast, slow].map(fileOf).join(" "))).toEqual(
      expected,
    );
  });

  it.each([
    ["*La cena", { gender: "feminine", foreign: "La cena", note: "" }],
    ["/Hola", { gender: null, foreign: "Hola", note: "" }],
    ["*%Mind the article.%El agua", { gender: "feminine", foreign: "El agua", note: "Mind the article." }],
    [
      "Rojo<em> / </em><strong>Roja</strong>",
      { gender: "masculine", foreign: "Rojo<em> - </em><strong>Roja</strong>", note: "" },
    ],
  ])("reads %s", (text, expected) => {
    expect(sequenceOf(lesson(10, [text]))[0]).toMatchObject(expected);
  });
});

it("plays the explanations of lesson 23 once, and makes no cards of them", () => {
  const steps = sequenceOf(lesson(23, ["a", "b", "c", "d", "e", "f"]));
  expect(steps.map((step) => step.fastOverwrite ?? false)).toEqual([false, true, true, true, true, false]);
  expect(steps.map((step) => step.card)).toEqual([1, null, null, null, null, 6]);
});

it("translates titles up to lesson 81", () => {
  expect(titleOf(lesson(81, ["a"]))).toBe("Los colores (English 0)");
  expect(titleOf(lesson(82, ["a"], { lessonTitle: "La escritura (Writing)" }))).toBe(
    "La escritura (Writing)",
  );
});
