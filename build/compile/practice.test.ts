import { expect, it } from "vitest";
import { judge } from "../../app/exercise/spelling.ts";
import { verbRules } from "../../app/players/verb/exercise-sentences.ts";
import type { Asked, BlockExercisePage, VerbLessonContent } from "../../course/records.ts";
import { sampleItem } from "../../course/sample-item.ts";
import { compilePractice } from "./practice.ts";

it("gathers what is drawn, in the words of the exercises", () => {
  const items = [
    sampleItem("shown", "", { exercise: { foreign: "asked" }, note: "left behind", section: 0 }),
    sampleItem("never", "", { asked: false, section: 0 } as const),
  ];
  const page = (lessonNumber: number): BlockExercisePage => ({
    lessonNumber,
    lessonTitle: "",
    cover: "",
    items,
    borrowed: [],
  });
  const { lessons } = compilePractice("block", [page(1), page(8)]).content;
  const asked = (item: Asked) => item.exercise?.foreign ?? item.foreign;
  expect(Object.entries(lessons).map(([lesson, items]) => [lesson, items.map(asked)])).toEqual([
    // Its own exercises ask something else of the same sentences.
    ["1", ["shown", "never"]],
    ["8", ["asked", "never"]],
  ]);
  expect(lessons[8]!.map(({ asked }) => asked)).toEqual([undefined, false]);
  expect(lessons[8]![0]).not.toHaveProperty("note");
});

it.each([
  { lesson: 34, hint: "Preterite", told: "preterite" },
  { lesson: 34, hint: undefined, told: undefined },
  { lesson: 147, hint: undefined, told: "imperfect" },
  { lesson: 171, hint: undefined, told: undefined },
  { lesson: 180, hint: undefined, told: "preterite" },
])("asks verbs in sentences alone, and tells the tense: $lesson, $told", ({ lesson, hint, told }) => {
  const items = [sampleItem("aceptar", "", { kind: "word" } as const), sampleItem("Acepté.", "", { hint })];
  const content = { lessonNumber: lesson, items } as unknown as VerbLessonContent;
  const [asked, ...others] = compilePractice("verb", [content]).content.lessons[lesson]!;
  expect([asked!.foreign, asked!.hint, others]).toEqual(["Acepté.", told, []]);
});

it.each([
  { lesson: 106, item: 4, answer: "comprende", typed: "entiende", verdict: "right" },
  { lesson: 106, item: 4, answer: "comprende", typed: "entienden", verdict: "wrong" },
  { lesson: 144, item: 10, answer: "incrementando", typed: "aumentando", verdict: "right" },
  { lesson: 46, item: 6, answer: "terminó", typed: "acabó", verdict: "wrong" },
])("takes another verb of the same meaning: $typed, $verdict", ({ lesson, item, answer, typed, verdict }) => {
  const sentence = sampleItem("", "", { card: { lesson, item, category: "b" } } as const);
  const content = { lessonNumber: lesson, items: [sentence] } as unknown as VerbLessonContent;
  const [asked] = compilePractice("verb", [content]).content.lessons[lesson]!;
  expect(judge(answer, typed, verbRules("gathered", asked)).kind).toBe(verdict);
});
