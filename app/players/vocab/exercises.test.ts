import { beforeEach, describe, expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import { blanksForScreenReader } from "../../exercise/answers/answer-blanks.ts";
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
import { type ExerciseWords, pictureWithEnglish, taughtForms } from "./exercise-words.ts";
import { vocabExercises } from "./exercises.tsx";

const texts = ["Los animales", "El perro", "El gato", "La vaca", "El pez", "El pájaro", "El caballo"];
const words = texts.map((text, index) =>
  itemForTests(text, text, {
    card: { lesson: 12, item: index + 1, category: "c" as const },
    fits: ["mascota", "un peludo"],
  }),
);
const exerciseWords: ExerciseWords = {
  words,
  pictures: words.map(pictureWithEnglish),
  asked: [2, 3],
  offered: [2, 3, 4, 5, 6, 7],
  labels: ["animales", "perro", "gato", "vaca", "pez", "pájaro", "caballo"],
  fillIns: [
    {
      answer: 4,
      withGap: "La ____ da leche.",
      complete: "La vaca da leche.",
      english: "The cow gives milk.",
      picture: "quiz1.jpg",
      questionRecording: "quiz1.mp3",
      answerRecording: "quiz2.mp3",
    },
  ],
  taught: taughtForms(words),
};

let on: ReturnType<typeof fakeLessonPage>;
let state: ExerciseAreaState;

beforeEach(() => {
  on = fakeLessonPage();
  state = vocabExercises(on.page, { exerciseWords });
  state.open();
});

const start = (currentQuiz: number) => startExercise(state, on.clock, currentQuiz);
const choose = (run: ExerciseRun, choice: number | string) =>
  currentQuestionState<ChoiceQuestionState<number | string>>(run).choose(choice);

function hear() {
  on.clock.advance(1000);
  on.clock.advance(400);
  on.speech.end();
}

describe("pictures", () => {
  it("offers six, and the one found stands half a second with its word before both change", () => {
    const run = start(2);
    expect(currentQuestionState<ChoiceQuestionState<number>>(run).choices).toHaveLength(6);
    choose(run, run.question.number);
    on.clock.advance(499);
    expect(run.questionNumber.value).toBe(1);
    on.clock.advance(1);
    expect(run.questionNumber.value).toBe(2);
    on.clock.advance(400);
    choose(run, run.question.number);
    on.clock.advance(500);
    expect(state.view.value).toMatchObject({ name: "results", result: { score: 130 } });
  });

  it("earns less by the third of the time in which the picture is found", () => {
    const run = start(1);
    hear();
    on.clock.advance(100 + 200 + 1998);
    choose(run, run.question.number);
    expect(run.scoreSoFar.value.score).toBe(60);
  });

  it("charges the first wrong one and counts them all", () => {
    const run = start(1);
    const missed = run.question.number;
    for (const wrong of [5, 6, 7]) {
      choose(run, wrong);
      on.clock.advance(200);
    }
    expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors, run.scoreSoFar.value.missed]).toEqual([
      -50,
      3,
      [missed],
    ]);
  });

  it("says the word again after a wrong one, where it is only heard; then points no longer fall", () => {
    const run = start(2);
    on.clock.advance(500);
    choose(run, 7);
    on.clock.advance(900);
    choose(run, 7);
    on.clock.advance(900);
    expect(on.speech.address).toBe("");
    on.clock.advance(100);
    expect(on.speech.address).toBe(run.question.recording);
    on.clock.advance(400);
    on.speech.end();
    on.clock.advance(10_000);
    expect(run.pointsOnOffer.value).toBe(65);
  });
});

it("asks for words in sentences after the pictures, and speaks question and answer", () => {
  const run = start(1);
  expect(run.questionCount).toBe(3);
  for (const _ of exerciseWords.asked) {
    choose(run, run.question.number);
    on.clock.advance(900);
  }
  expect(currentQuestionState<ChoiceQuestionState<string>>(run).choices).toHaveLength(4);
  on.clock.advance(300);
  expect(on.speech.address).toBe("quiz1.mp3");
  choose(run, "gato");
  on.clock.advance(200);
  choose(run, "vaca");
  on.clock.advance(0);
  expect(on.speech.address).toBe("quiz2.mp3");
  on.clock.advance(300);
  on.speech.end();
  on.clock.advance(1999);
  expect(currentRun(state).scoreSoFar.value.missed).toEqual([4]);
  on.clock.advance(1);
  expect(state.view.value.name).toBe("results");

  const isRevision = true;
  state.open(isRevision);
  expect(start(1).questionCount).toBe(1);
  expect(currentQuestionState<ChoiceQuestionState<number>>(currentRun(state)).choices).toHaveLength(6);
});

it("offers only words in a sentence, although the lesson has a picture more", () => {
  const numberOfExtraPicture = words.length + 1;
  const offered = [4, 5, numberOfExtraPicture];
  state = vocabExercises(on.page, { exerciseWords: { ...exerciseWords, asked: [], offered } });
  state.open();
  expect(currentQuestionState<ChoiceQuestionState<string>>(start(1)).choices.toSorted()).toEqual([
    "pez",
    "vaca",
  ]);
});

describe("typed words", () => {
  const right = (run: ExerciseRun) => texts[run.question.number - 1]!.replace(/^El /, "");
  it.each<[exercise: number, name: string, typed: ((word: string) => string)[], points: number]>([
    [3, "with its article", [(word) => `el ${word}`], 65],
    [3, "with other spaces", [(word) => ` El\u00a0${word} `], 65],
    [3, "as another word for the same thing", [() => "El mascota"], 65],
    [3, "as another phrase that begins with an article", [() => "un peludo"], 65],
    [3, "as another word of the lesson", [() => "El pez", (word) => word], 65 - 50 - 5],
    [3, "with a letter too many", [(word) => `${word}s`, () => "?"], 60],
    [3, "wrong, then right", [() => "xx", (word) => word], 65 - 50 - 5],
    [3, "wrong three times, then anything", [() => "xx", () => "xx", () => "xx", () => "xx"], 0],
    [4, "wrong, then anything", [() => "xx", () => "xx"], 0],
  ])("exercise %i, %s", (exercise, _, typed, points) => {
    const run = start(exercise);
    const answer = currentQuestionState<TypedQuestionState>(run);
    for (const type of typed) {
      answer.field.value = type(right(run));
      on.clock.advance(200);
      answer.submit();
    }
    expect([run.answered.value, run.scoreSoFar.value.score]).toEqual([true, points]);
  });

  it("a second quick press of Enter costs no further try", () => {
    const answer = currentQuestionState<TypedQuestionState>(start(3));
    answer.field.value = "xx";
    answer.submit();
    answer.submit();
    expect(answer.wrongTries.value).toBe(1);
  });

  it("shows another right word as it is written, with its own article", () => {
    const word = itemForTests("El refrigerador", "Refrigerator", { fits: ["frigorífico", "la heladera"] });
    const shown = ["frigorifico", "la heladera", "refrigerador"].map((typed) => {
      state = vocabExercises(on.page, { exerciseWords: { ...exerciseWords, words: [word], asked: [1] } });
      state.open();
      const answer = currentQuestionState<TypedQuestionState>(start(3));
      answer.field.value = typed;
      answer.submit();
      return [
        answer.message.value,
        answer.article.value,
        blanksForScreenReader(answer.cells.value).replaceAll(", ", "").replace("space", " "),
      ];
    });
    expect(shown).toEqual([
      ["accents", "El ", "frigorífico"],
      [null, undefined, "La heladera"],
      [null, "El ", "refrigerador"],
    ]);
  });

  it("says which words of a wrong answer are right, for the same points", () => {
    const phrase = itemForTests("Buenas noches", "Good night");
    state = vocabExercises(on.page, { exerciseWords: { ...exerciseWords, words: [phrase], asked: [1] } });
    state.open();
    const run = start(3);
    const answer = currentQuestionState<TypedQuestionState>(run);
    const boards = ["buenas tardes", "buenas tardes"].map((typed) => {
      answer.field.value = typed;
      on.clock.advance(200);
      answer.submit();
      const letters = answer.cells.value.filter((cell) => cell.kind === "letter" && cell.text);
      return [run.mark.value, run.scoreSoFar.value.score, letters.length];
    });
    expect(boards).toEqual([
      ["half", -55, 6],
      ["wrong", -60, 7],
    ]);
  });

  it("gives a sprint question its time", () => {
    const run = start(4);
    const letters = right(run).length;
    const allowed = 1500 + 200 + 1.287 * (8000 + 800 * letters);
    on.clock.advance(allowed - 1);
    expect(run.scoreSoFar.value.errors).toBe(0);
    on.clock.advance(2);
    expect([run.scoreSoFar.value.errors, run.scoreSoFar.value.score]).toEqual([1, -65]);
  });
});

it("keeps missed words as flash cards of their lesson", () => {
  expect(state.set.cardsOf([4, 2])).toEqual([
    { lesson: 12, item: 4, category: "c" },
    { lesson: 12, item: 2, category: "c" },
  ]);
});
