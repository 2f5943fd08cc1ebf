import type { VNode } from "preact";
import { describe, expect, it, test } from "vitest";
import estar from "../../../course/verb/1.ts";
import estarPast from "../../../course/verb/2.ts";
import venir from "../../../course/verb/34.ts";
import deber from "../../../course/verb/57.ts";
import express from "../../../course/verb/141.ts";
import { moreExamplesLessons } from "../../../course/verb/more-examples-lessons.ts";
import { compileMoreVerbExamples } from "../../../tools/compile/more-verb-examples-lesson.ts";
import { compileVerbLesson } from "../../../tools/compile/verb-lesson.ts";
import type { MatchBoard } from "../../exercise/choices/match-board.ts";
import { removedCoveringTileCount } from "../../exercise/choices/matching-questions.tsx";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import { fakeLessonPage, startExercise } from "../../exercise/fake-lesson-page.ts";
import { enabledArrows, stepAfter } from "../../lesson/slides/step-navigation.ts";
import { tensePuzzles } from "./conjugation-puzzles.ts";
import { verbExercises } from "./exercises.tsx";
import { askedVerbForm } from "./gap-questions.ts";
import { lessonSteps } from "./lesson-steps.ts";

const venirLesson = compileVerbLesson(34, venir)!;
const lessons = {
  present: compileVerbLesson(1, estar)!.content,
  tenses: compileVerbLesson(2, estarPast)!.content,
  individual: venirLesson.content,
  express: compileVerbLesson(141, express)!.content,
  gathered: compileMoreVerbExamples(
    177,
    moreExamplesLessons[177]!,
    [95, 97, 48, 67, 55, 52, 114].map((lessonNumber) => ({
      ...venirLesson,
      content: { ...venirLesson.content, lessonNumber },
    })),
  ).content,
};
type Kind = keyof typeof lessons;

describe("a pair shows its table and its person", () => {
  it.each<[kind: Kind, pair: number, title: string, table: number, rows: number[], card: string]>([
    ["present", 0, "Infinitive", 0, [], "1|2"],
    ["present", 7, "ella", 0, [3], "1|16"],
    ["tenses", 4, "Imperfect", 2, [3], "2|10"],
    ["individual", 2, "Preterite", 1, [3], "34|6"],
    ["express", 2, "(él/ella/usted)", 2, [2, 3], "141|6"],
    ["gathered", 1, "Verb 2", 1, [3], "34|6"],
  ])("%s, pair %i", (kind, pair, title, table, rows, card) => {
    const { pairs, items } = lessons[kind];
    expect(pairs[pair]).toEqual({ title, table, rows });
    const { lesson, item } = items[2 * pair + 1]!.card!;
    expect(`${lesson}|${item}`).toBe(card);
  });
});

test("arrows go on to the sentence only where it does not show yet", () => {
  const from = (showsWholePair: boolean, from: number, by: "arrow" | "key" | "swipe" | "clock") =>
    stepAfter(
      lessonSteps(lessons.individual.items, () => showsWholePair),
      { direction: "next", by, from },
    );
  expect([from(false, 2, "arrow"), from(true, 2, "arrow"), from(true, 2, "key")]).toEqual([3, 4, 3]);
  expect([from(false, 2, "swipe"), from(false, 2, "clock"), from(true, 10, "arrow")]).toEqual([4, 3, null]);
  const upright = lessonSteps(lessons.individual.items, () => false);
  const swipes = (from: number) => enabledArrows(upright, from, "swipe").next;
  expect([swipes(8), swipes(10), enabledArrows(upright, 10).next]).toEqual([true, false, true]);
  const back = (from: number) =>
    stepAfter(
      lessonSteps(lessons.individual.items, () => false),
      { direction: "previous", by: "arrow", from },
    );
  expect([back(5), back(4), back(1)]).toEqual([2, 2, null]);
});

it.each([
  ["<strong>Ella aceptó</strong> el regalo.", "aceptó"],
  ["<strong>Me</strong> <strong>acuesto</strong> tarde.", "Me acuesto"],
  ["<strong>Él</strong> no <strong>se cae</strong>.", "cae"],
  ["<strong>Tengo que</strong> irme.", "Tengo que"],
  ["<strong>Yo estoy comiendo</strong>.", "comiendo"],
  ["<strong>¿Vienes</strong> mañana?", "Vienes"],
])("%s asks for %s", (sentence, answer) => {
  expect(askedVerbForm(sentence)).toBe(answer);
});

it.each([
  [6, 5, 30],
  [12, 8, 30],
  [30, 1, 30],
])("of %i answers the first takes away %i tiles and the last all", (questions, first, all) => {
  expect([
    removedCoveringTileCount(0, questions),
    removedCoveringTileCount(1, questions),
    removedCoveringTileCount(questions, questions),
  ]).toEqual([0, first, all]);
});

describe("exercises", () => {
  it.each<[kind: Kind, questions: number[]]>([
    ["present", [14, 6, 20]],
    ["tenses", [6, 12, 10]],
    ["individual", [6, 30, 30, 6]],
    ["express", [6, 36, 12]],
    ["gathered", [7, 36, 7]],
  ])("a lesson of the kind '%s' asks %j questions", (kind, questions) => {
    const { exercises } = verbExercises(fakeLessonPage().page, lessons[kind]).set;
    expect(exercises.map((exercise) => exercise.questions(null).length)).toEqual(questions);
  });

  it("the match exercise has the same six verbs in every run", () => {
    const tables = lessons.gathered.tables.map((table, index) => ({
      ...table,
      board: { ...table.board!, picture: `${index}` },
    }));
    const [, match] = verbExercises(fakeLessonPage().page, { ...lessons.gathered, tables }).set.exercises;
    const pictures = () => match!.questions(null).flatMap((question) => question.pictures);
    const first = pictures();
    expect(new Set(first).size).toBe(6);
    expect(pictures()).toEqual(first);
  });

  it("a sentence about a rare infinitive is heard but not written, and the others keep their order", () => {
    const content = compileVerbLesson(57, deber)!.content;
    const [listen, , , write] = verbExercises(fakeLessonPage().page, content).set.exercises;
    const asked = (exercise = listen!) => exercise.questions(null).map(({ number }) => number);
    expect(asked().toSorted((one, other) => one - other)).toEqual([2, 4, 6, 8, 10, 12]);
    expect(asked(write)).toEqual([4, 6, 8, 10, 12]);
  });

  it("the books of each round are forms of one person, and every person has its round", () => {
    const rounds = tensePuzzles(lessons.individual).map(({ targets }) =>
      [...new Set(targets.map(({ accepts }) => /\((.+?)\)/.exec(accepts)![1]))].join(),
    );
    expect(rounds).toEqual(["yo", "tú", "usted", "él/ella", "nosotros", "ustedes"]);
  });

  const boardOf = (run: ExerciseRun) =>
    (run.renderQuestion.value() as VNode<{ board: MatchBoard }>).props.board;

  it("pieces go anywhere they fit, a wrong place costs once, and the boards follow each other", () => {
    const on = fakeLessonPage();
    const state = verbExercises(on.page, lessons.tenses);
    state.open();
    const run = startExercise(state, on.clock, state.set.exercises[1]!.slot);
    const first = boardOf(run);
    const piece = (text: string) => first.pieces.indexOf(text);
    first.drop(run, piece("estuve"), 1);
    first.drop(run, piece("estuve"), 2);
    expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors, run.scoreSoFar.value.missed]).toEqual([
      -50,
      2,
      [],
    ]);
    first.drop(run, piece("estuvieron"), 5);
    first.drop(run, first.pieces.lastIndexOf("estuvieron"), 4);
    first.drop(run, piece("estuve"), 4);
    expect([run.questionNumber.value, run.scoreSoFar.value.errors]).toEqual([3, 2]);

    for (const board of [first, undefined]) {
      const now = board ?? boardOf(run);
      for (const [target, { accepts }] of now.targets.entries()) {
        const free = now.pieces.findIndex((text, index) => text === accepts && !now.isPlaced(index));
        if (free >= 0) now.drop(run, free, target);
      }
      on.clock.advance(2000);
    }
    expect(state.view.value).toMatchObject({ name: "results", result: { score: 12 * 65 - 50 } });
  });
});
