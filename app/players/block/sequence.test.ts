import { expect, test } from "vitest";
import type { BlockPresentation } from "../../../course/records.ts";
import { arrowsAt, stepAfter } from "../../lesson/steps.ts";
import { type BlockStep, sequenceOf } from "./sequence.ts";

const list = (count: number, text: string) =>
  Array.from({ length: count }, (_, index) => `${text}${index + 1}`);

const extras = (set: number, count: number) => ({
  [`forExtra${set}`]: list(count, "extra"),
  [`engExtra${set}`]: list(count, "extra"),
  [`imageExtra${set}`]: list(count, "../../verb/4/images/pic"),
  [`fastExtra${set}`]: list(count, "../../verb/4/sounds/sound"),
  [`slowExtra${set}`]: list(count, "../../verb/4/sounds/slow"),
});

function lesson(more: Partial<BlockPresentation> = {}): BlockPresentation {
  return {
    quizLessonBoth: "lesson",
    lessonNumber: 10,
    numOfAllQuiz: 13,
    lessonTitle: "Conectores (Connection words)",
    btnColor: [],
    quesToRemove: [],
    startNarration: [],
    narration: ["one", "", "", "four", "never read", ""],
    titleSkip: [false, true, false, false],
    forTitles: list(4, "title"),
    engTitles: list(4, "title"),
    forSideTitles: ["Él<br>Ella", "a<br>b<br>c<br>d", "c", "d"],
    engSideTitles: list(4, "side"),
    exampleNums: [4, 4, 4, 4],
    forExamples: list(16, "frase "),
    engExamples: list(16, "sentence "),
    ...more,
  };
}

const withExtras = lesson({ ...extras(1, 8), ...extras(2, 1), ...extras(3, 8), ...extras(4, 1) });
const name = (step: BlockStep) => (step.item === null ? step.kind : `${step.kind} ${step.item}`);

test("extras move all that follows them", () => {
  const { steps, sections } = sequenceOf(withExtras, () => true);
  expect(steps.filter(({ kind }) => kind === "title").map(({ item }) => item)).toEqual([0, 13, 19, 32]);
  expect(steps.at(-1)?.item).toBe(37);
  expect(sections.map(({ firstStep }) => name(steps[firstStep]!))).toEqual([
    "narration 0",
    "title 13",
    "title 19",
    "narration 32",
  ]);
  expect(steps.find(({ kind }) => kind === "extra")).toMatchObject({
    picture: "/verb/4/images/pic1",
    fast: "/verb/4/sounds/sound1.mp3",
  });
});

test("a title shows the picture of its first example, and speaks with recordings of its own", () => {
  const { steps } = sequenceOf(withExtras, () => true);
  expect(steps.find((step) => step.kind === "title" && step.section === 2)).toMatchObject({
    picture: "/block/10/images/pic9.jpg",
    fast: "/block/10/sounds/title6.mp3",
    slow: "/block/10/sounds/title7.mp3",
  });
});

function walk(content: BlockPresentation, direction: "forward" | "backward", showsExtras: boolean): string[] {
  const { steps } = sequenceOf(content, () => showsExtras);
  const seen: string[] = [];
  let at: number | null = direction === "forward" ? 0 : steps.length - 1;
  while (at !== null) {
    seen.push(name(steps[at]!));
    at = stepAfter(steps, { direction, by: "clock", from: at });
  }
  return seen;
}

test("forward: narration, title unless it is skipped, examples, closing narration; backward shows every title", () => {
  const short = lesson({
    narration: ["one", "two", "the end"],
    titleSkip: [false, true],
    forTitles: ["a", "b"],
    exampleNums: [1, 1],
    ...extras(1, 2),
  });
  expect(walk(short, "forward", true)).toEqual([
    "opening",
    "narration 0",
    "title 0",
    "example 1",
    "extra 2",
    "extra 3",
    "narration 4",
    "example 5",
    "closing",
  ]);
  expect(walk(short, "backward", false)).toEqual([
    "closing",
    "example 5",
    "title 4",
    "narration 4",
    "example 1",
    "title 0",
    "narration 0",
  ]);
});

test("the title leads on at once, unless there is an introduction to read", () => {
  const waits = [[], ["Every noun has a <em>gender</em>."]].map((startNarration) => {
    return sequenceOf(lesson({ startNarration }), () => true).steps[0]!.waitMs;
  });
  expect(waits).toEqual([0, 24 * 45]);
});

test("with extras off the last example is the end of the arrows", () => {
  const { steps } = sequenceOf(withExtras, () => false);
  const last = steps.findLastIndex(({ kind }) => kind === "example");
  expect(arrowsAt(steps, last)).toEqual({ previous: true, next: false });
});

test("a note stands apart from its sentence, and alternative forms side by side", () => {
  const { steps, sections } = sequenceOf(
    lesson({ forExamples: ["%De + El = Del%Voy <strong>del</strong> cine."] }),
    () => true,
  );
  expect(steps.find(({ kind }) => kind === "example")).toMatchObject({
    note: "De + El = Del",
    foreign: "Voy <strong>del</strong> cine.",
  });
  expect(sections.slice(0, 2).map(({ sideForeign }) => sideForeign)).toEqual(["Él / Ella", "a / b<br>c / d"]);
});
