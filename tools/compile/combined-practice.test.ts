import { expect, it } from "vitest";
import { itemForTests } from "../../course/item-for-tests.ts";
import type {
  ExerciseItem,
  VerbLessonContent,
  VocabItem,
  VocabLessonContent,
} from "../../course/lesson-content.ts";
import { compileCombinedPractice } from "./combined-practice.ts";

it("gathers what is drawn, in the words of the exercises", () => {
  const items = [
    itemForTests("shown", "", { exercise: { foreign: "asked" }, note: "left behind", section: 0 }),
    itemForTests("never", "", { asked: false, section: 0 } as const),
  ];
  const page = (lessonNumber: number, showsEndings?: true) => ({
    lessonNumber,
    lessonTitle: "",
    cover: "",
    items,
    borrowed: [],
    showsEndings,
  });
  const { lessons } = compileCombinedPractice("block", [page(1, true), page(8)]).content;
  const asked = (item: ExerciseItem) => item.exercise?.foreign ?? item.foreign;
  expect(Object.entries(lessons).map(([lesson, items]) => [lesson, items.map(asked)])).toEqual([
    // Lesson 1 has `showsEndings`, so its example is asked as the lesson shows it. Lesson 8 asks it in its wording for
    // exercises.
    ["1", ["shown", "never"]],
    ["8", ["asked", "never"]],
  ]);
  expect(lessons[8]!.map(({ asked }) => asked)).toEqual([undefined, false]);
  expect(lessons[8]![0]).not.toHaveProperty("note");
});

it("asks all words that exercises offer, except titles and those in bold", () => {
  const word = (foreign: string, options: Partial<VocabItem>) =>
    itemForTests(foreign, "", { kind: "word", ...options } as const);
  const items = [
    word("Las estaciones", { asked: false, card: { lesson: 7, item: 1, category: "c" } }),
    word("El dedo", { offered: false }),
    word("Los hijos", { asked: false }),
    word("<strong>Señora</strong>", {}),
    word("Rojo<em> / </em><strong>Roja</strong>", { exercise: { foreign: "Rojo" } }),
  ];
  const content = { lessonNumber: 7, items } as unknown as VocabLessonContent;
  const { lessons } = compileCombinedPractice("vocab", [content]).content;
  expect(lessons[7]!.map(({ foreign, asked }) => [foreign, asked])).toEqual([
    ["Los hijos", undefined],
    ["Rojo<em> / </em><strong>Roja</strong>", undefined],
  ]);
});

it.each([
  { lesson: 34, item: 6, hint: "Preterite", told: "preterite" },
  { lesson: 34, item: 4, hint: "Present", told: "present" },
  { lesson: 34, item: 10, hint: undefined, told: undefined },
  { lesson: 18, item: 8, hint: undefined, told: "cond." },
  { lesson: 147, item: 2, hint: undefined, told: "imperfect" },
  { lesson: 161, item: 2, hint: undefined, told: "simple future" },
])("asks verbs in sentences alone, and tells the tense: $lesson, $told", ({ lesson, item, hint, told }) => {
  const card = { lesson, item, category: "b" } as const;
  const items = [
    itemForTests("aceptar", "", { kind: "word", card } as const),
    itemForTests("Acepté.", "", { hint, card }),
  ];
  const content = { lessonNumber: lesson, items } as unknown as VerbLessonContent;
  const [asked, ...others] = compileCombinedPractice("verb", [content]).content.lessons[lesson]!;
  expect([asked!.foreign, asked!.hint, others]).toEqual(["Acepté.", told, []]);
});
