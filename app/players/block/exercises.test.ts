import { beforeEach, describe, expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import { judgeSpelling } from "../../exercise/answers/answer-spelling-check.ts";
import type { TypedQuestionState } from "../../exercise/answers/typed-question-state.ts";
import type { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import type { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import {
  currentQuestionState,
  currentRun,
  fakeLessonPage,
  startExercise,
} from "../../exercise/fake-lesson-page.ts";
import { gapSpellingRules } from "./exercise-sentences.ts";
import { blockExercises } from "./exercises.tsx";

const sentences = [
  itemForTests("Vuelvo <strong>después</strong>.", "I'll be back <em>later</em>."),
  itemForTests("Como <strong>fruta</strong>.", "I eat <em>fruit</em>."),
  itemForTests("Duermo <strong>poco</strong>.", "I sleep <em>little</em>."),
];
const words = ["después", "fruta", "poco"];

let on: ReturnType<typeof fakeLessonPage>;
let state: ExerciseAreaState;

beforeEach(() => {
  on = fakeLessonPage();
  state = blockExercises(on.page, {
    sentences: { main: sentences, extra: [] },
    extraExamples: () => false,
  });
  state.open();
});

const start = (currentQuiz: number) => startExercise(state, on.clock, currentQuiz);
const wordOf = (run: ExerciseRun) => words[run.question.number - 1]!;

function hearAnswer() {
  on.clock.advance(1000);
  on.speech.end();
  on.clock.advance(2000);
}

function type(run: ExerciseRun, text: string) {
  const answer = currentQuestionState<TypedQuestionState>(run);
  answer.field.value = text;
  on.clock.advance(200);
  answer.submit();
  return answer;
}

describe("points of one question", () => {
  const near = (word: string) => (word === "después" ? "despues" : `${word}s`);
  type Step =
    { type: string | ((word: string) => string) } | { do: "goOn" | "letter" | "shuffle" | "listen" | "wait" };
  const right = { type: (word: string) => word };
  const wrong = { type: "no" };

  it.each<[exercise: number, name: string, steps: Step[], points: number, errors: number]>([
    [2, "right at once", [right], 65, 0],
    [2, "nearly right, then anything", [{ type: near }, { type: "???" }], 60, 0],
    [2, "wrong, then right", [wrong, right], 65 - 50 - 5, 1],
    [2, "wrong three times, then continued", [wrong, wrong, wrong, { do: "goOn" }], 0, 3],
    [2, "wrong three times, then anything", [wrong, wrong, wrong, wrong], 0, 3],
    [
      2,
      "with every hint",
      [{ do: "letter" }, { do: "shuffle" }, { do: "shuffle" }, { do: "listen" }, right],
      30,
      0,
    ],
    [2, "nothing typed", [{ type: "" }, { type: " " }], 0, 0],
    [3, "right at once", [right], 65, 0],
    [3, "nearly right, then anything", [{ type: near }, { type: "???" }], 60, 0],
    [3, "wrong twice", [wrong, wrong], -65, 1],
    [3, "wrong, then right", [wrong, right], 0, 1],
    [3, "wrong, then nearly right, then anything", [wrong, { type: near }, wrong], 0, 1],
    [3, "too late, then continued", [{ do: "wait" }, { do: "goOn" }], 0, 1],
    [3, "nearly right, and then time passes", [{ type: near }, { do: "wait" }], -5, 0],
    [3, "no hints", [{ do: "letter" }, right], 65, 0],
  ])("exercise %i, %s", (exercise, _, steps, points, errors) => {
    const run = start(exercise);
    const word = wordOf(run);
    const answer = currentQuestionState<TypedQuestionState>(run);
    for (const step of steps) {
      if ("type" in step) type(run, typeof step.type === "string" ? step.type : step.type(word));
      else if (step.do === "wait") on.clock.advance(60_000);
      else if (step.do === "goOn") answer.continueAfterAnswer();
      else answer.showHint(step.do);
    }
    expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors]).toEqual([points, errors]);
    expect(run.scoreSoFar.value.missed).toEqual(errors ? [run.question.number] : []);
  });

  it("chosen: the first wrong word costs what the right one earns", () => {
    const run = start(1);
    const answer = currentQuestionState<ChoiceQuestionState<string>>(run);
    expect([...answer.choices].sort()).toEqual([...new Set([wordOf(run), "fruta", "poco"])].sort());
    const others = answer.choices.filter((choice) => choice !== wordOf(run));
    for (const choice of [...others, others[0]!]) {
      for (const _ of ["tap", "tap"]) answer.choose(choice);
      on.clock.advance(200);
    }
    expect(run.scoreSoFar.value.score).toBe(-55);
    for (const _ of ["right", "again"]) answer.choose(wordOf(run));
    expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors]).toEqual([0, others.length + 1]);
  });
});

it("takes other words that fit the gap, and never offers them as wrong", () => {
  const still = itemForTests("<strong>Aún</strong> duerme.", "He's <em>still</em> asleep.", {
    fits: ["todavía"],
  });
  const other = itemForTests("<strong>Todavía</strong> no.", "Not <em>yet</em>.", { asked: false });
  state = blockExercises(on.page, {
    sentences: { main: [still, other], extra: [] },
    extraExamples: () => false,
  });
  state.open();
  expect(currentQuestionState<ChoiceQuestionState<string>>(start(1)).choices).toEqual(["aún"]);
  const run = start(2);
  type(run, "todavía");
  expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors]).toEqual([65, 0]);
  const [inPeru, onTable] = [{ fits: [] }, {}].map((known) =>
    gapSpellingRules(itemForTests("<strong>en</strong>", "", known), []),
  );
  expect([judgeSpelling("en", "sobre", inPeru!).kind, judgeSpelling("en", "sobre", onTable!).kind]).toEqual([
    "wrong",
    "right",
  ]);
});

it.each([
  ["while the learner can answer", [], 0],
  ["but not once the answer shows, because the points are final then", ["no", "no", "no"], -65 - 20],
])("gives back the points for a recording that can't be played, %s", (_, tries, points) => {
  const run = start(2);
  currentQuestionState<TypedQuestionState>(run).showHint("listen");
  for (const text of tries) type(run, text);
  on.clock.advance(300);
  on.speech.end(false);
  expect(run.scoreSoFar.value.score).toBe(points);
});

it("gives a sprint question its time, counted from when it appears, without pauses", () => {
  const run = start(3);
  const letters = wordOf(run).length;
  const limit = 1000 + 200 + 0.99 * 1.3 * (8000 + 800 * letters + (wordOf(run) === "después" ? 3000 : 0));
  for (const ms of [500, 5000]) {
    on.clock.advance(ms);
    on.paused.value = true;
    on.clock.advance(60_000);
    on.paused.value = false;
  }
  on.clock.advance(limit - 5500 - 1);
  expect(run.scoreSoFar.value.errors).toBe(0);
  on.clock.advance(1);
  expect(run.scoreSoFar.value.errors).toBe(1);
});

it("plays every answer, asks each sentence once and hands over the result", () => {
  const run = start(2);
  const asked = words.map((_, index) => {
    const { number } = currentRun(state).question;
    if (index === 1) type(run, "no");
    type(run, wordOf(run));
    // Further answers are ignored until the next question.
    type(run, "no");
    currentQuestionState<TypedQuestionState>(run).showHint("listen");
    hearAnswer();
    return number;
  });
  expect([...asked].sort()).toEqual([1, 2, 3]);
  expect(on.speech.played).toEqual(asked.map((number) => sentences[number - 1]!.fast));
  expect(on.results).toEqual([
    {
      slot: 2,
      maxScore: 3 * 65,
      score: 3 * 65 - 55,
      errors: 1,
      missed: [asked[1]],
      lostPointsToTime: false,
      isRevision: false,
    },
  ]);
  expect(state.view.value.name).toBe("results");
});

it.each<[string, exercise: number, typed: (word: string) => string[]]>([
  ["nearly right", 2, (word) => [`${word}s`]],
  ["wrong three times", 2, () => ["no", "no", "no"]],
  ["lost in a sprint", 3, () => ["no"]],
])("keeps the result once the last answer is %s and only has to be closed", (_, exercise, typed) => {
  const run = start(exercise);
  for (const __ of words.slice(1)) {
    type(run, wordOf(run));
    hearAnswer();
  }
  for (const text of typed(wordOf(run))) {
    expect(on.results).toEqual([]);
    type(run, text);
  }
  expect(on.results).toHaveLength(1);
  type(run, wordOf(run));
  hearAnswer();
  expect([state.view.value.name, on.results.length]).toEqual(["results", 1]);
  expect(on.results[0]!.score).toBe(run.scoreSoFar.value.score);
});

it("asks just the missed questions again, in the order of their first miss", () => {
  const run = start(2);
  const missed: number[] = [];
  for (const _ of words) {
    missed.push(run.question.number);
    type(run, "no");
    type(run, wordOf(run));
    hearAnswer();
  }
  state.open(true);
  expect(state.view.value.name).toBe("menu");
  const again = start(1);
  const asked = missed.map(() => {
    const { number } = again.question;
    currentQuestionState<ChoiceQuestionState<string>>(again).choose(wordOf(again));
    hearAnswer();
    return number;
  });
  expect(asked).toEqual(missed);
  expect(on.results[1]).toMatchObject({ isRevision: true, missed, maxScore: 3 * 55 });
  state.open();
  expect(start(1).scoreSoFar.value.missed).toEqual([]);
});

it("holds the next step while the page is paused", () => {
  const run = start(2);
  type(run, wordOf(run));
  on.paused.value = true;
  on.clock.advance(60_000);
  expect(on.speech.playing).toBe(false);
  on.paused.value = false;
  expect(on.speech.playing).toBe(true);
  on.speech.end();
  on.paused.value = true;
  on.clock.advance(60_000);
  expect(run.questionNumber.value).toBe(1);
  on.paused.value = false;
  expect(run.questionNumber.value).toBe(2);
});

describe("left in the middle, nothing fires any more", () => {
  const stages: [name: string, reach: (exercise: number) => void][] = [
    [
      "getting ready",
      (exercise) => {
        state.choose(state.set.exercises[exercise - 1]!);
        state.start();
      },
    ],
    ["a question", (exercise) => void start(exercise)],
    ["a wrong answer", (exercise) => void start(exercise).countError()],
    ["a right answer", (exercise) => void start(exercise).handleRightAnswer()],
    [
      "the answer's recording",
      (exercise) => {
        start(exercise).handleRightAnswer();
        on.clock.advance(1000);
      },
    ],
    [
      "the wait for the next question",
      (exercise) => {
        start(exercise).handleRightAnswer();
        on.clock.advance(1000);
        on.speech.end();
      },
    ],
  ];
  it.each(stages.flatMap(([name, reach]) => [1, 2, 3].map((exercise) => ({ name, reach, exercise }))))(
    "exercise $exercise: $name",
    ({ reach, exercise }) => {
      reach(exercise);
      const run = currentRun(state);
      const before = [run.scoreSoFar.value.score, run.questionNumber.value, run.scoreSoFar.value.errors];
      state.open();
      const { length } = on.effects;
      const played = on.speech.played.length;
      on.speech.end();
      on.clock.advance(120_000);
      expect([run.scoreSoFar.value.score, run.questionNumber.value, run.scoreSoFar.value.errors]).toEqual(
        before,
      );
      expect([on.effects.length, on.speech.played.length, on.results]).toEqual([length, played, []]);
      expect(on.speech.playing).toBe(false);
      expect(state.view.value.name).toBe("menu");
      expect(start(exercise).questionNumber.value).toBe(1);
    },
  );
});
