import { beforeEach, describe, expect, it } from "vitest";
import type { FlashCardReference } from "../../course/lesson-content.ts";
import type { ExerciseResult } from "../lesson/lesson-definition.ts";
import { ChoiceQuestionState } from "./choices/choice-question-state.ts";
import { ExerciseAreaState } from "./exercise-area-state.tsx";
import type { Exercise, ExerciseSet, Question } from "./exercise-definition.ts";
import { ExerciseRun } from "./exercise-run.ts";
import { fakeLessonPage } from "./fake-lesson-page.ts";
import { QuestionPlayback } from "./question-playback.ts";
import { scoringRules } from "./results/scoring-rules.ts";

const times = {
  firstQuestionDelayMs: 1000,
  laterQuestionDelayMs: 700,
  delayAfterLoadingMs: 400,
  pointsDelayMs: 100,
  pointsCountdownMs: 6000,
};
const exercise = {
  slot: 1,
  scoring: scoringRules.chosen,
  hasPointsCountdown: true,
  afterAnswer: { recording: false, nextMs: 0, resultsMs: 600 },
} as Exercise;

let on: ReturnType<typeof fakeLessonPage>;
let run: ExerciseRun;
let spoken: QuestionPlayback;
let answer: ChoiceQuestionState<string>;
let shown: number;

beforeEach(() => {
  on = fakeLessonPage();
  start([1, 2, 3].map(spokenQuestion));
});

const spokenQuestion = (number: number): Question => ({
  number,
  recording: `word${number}`,
  pictures: [],
  start(run) {
    spoken = new QuestionPlayback(run, `word${number}`, times);
    const again = () => spoken.repeat(1000);
    answer = new ChoiceQuestionState(run, ["right", "wrong"], (choice) => choice === "right", again);
    return () => null;
  },
});

function start(questions: Question[]) {
  shown = 0;
  const storeResult = (result: ExerciseResult) => {
    on.page.endExercise(result);
    return () => void shown++;
  };
  run = new ExerciseRun(on.page, { exercise, questions, questionsToRevise: null, storeResult });
  run.begin();
  on.clock.advance(1300);
}

function hear() {
  on.clock.advance(1400);
  on.speech.end();
}

it("marks the right choice even if all others were tried before", () => {
  for (let miss = 0; miss < 3; miss++) {
    answer.choose("wrong");
    on.clock.advance(2000);
  }
  answer.choose("right");
  expect(run.mark.value).toBe("right");
  on.clock.advance(2000);
  answer.choose("right");
  expect(run.mark.value).toBe("right");
});

describe("a question whose recording can't be loaded", () => {
  beforeEach(() => {
    on.clock.advance(1400);
    on.speech.end(false);
  });

  it("costs no points, however long the answer takes", () => {
    on.clock.advance(60_000);
    answer.choose("right");
    expect(run.scoreSoFar.value.score).toBe(65);
  });

  it("plays the recording as soon as it can be loaded, and then counts down the points", async () => {
    await Promise.resolve();
    expect([spoken.failed.value, spoken.heard.value]).toEqual([true, false]);
    hear();
    on.clock.advance(2298);
    expect([spoken.failed.value, spoken.heard.value, run.pointsOnOffer.value]).toEqual([false, true, 60]);
  });
});

it("tries to load a missing recording again until its question ends", async () => {
  let tries = 0;
  on.platform.sound.prepare = async () => ++tries === 3;
  on.clock.advance(1400);
  on.speech.end(false);
  for (let wait = 0; wait < 4; wait++) {
    await Promise.resolve();
    on.clock.advance(3000);
  }
  expect([tries, on.speech.played]).toEqual([3, ["word1", "word1"]]);
});

it("doesn't play a late recording during the next question", async () => {
  let come = (_isThere: boolean) => {};
  on.platform.sound.prepare = () =>
    new Promise((done) => {
      come = done;
    });
  on.clock.advance(1400);
  on.speech.end(false);
  answer.choose("right");
  on.clock.advance(800);
  come(true);
  await Promise.resolve();
  on.clock.advance(5000);
  expect(on.speech.played).toEqual(["word1", "word2"]);
});

describe("the points on offer", () => {
  it.each([
    { ms: 0, points: 65 },
    { ms: 2297, points: 65 },
    { ms: 2298, points: 60 },
    { ms: 4296, points: 55 },
    { ms: 6294, points: 50 },
    { ms: 60_000, points: 50 },
  ])("are $points $ms ms after the question was heard", ({ ms, points }) => {
    hear();
    on.clock.advance(ms);
    answer.choose("right");
    expect(run.scoreSoFar.value.score).toBe(points);
  });

  it("don't fall during a pause, and go on falling after it", () => {
    hear();
    on.clock.advance(3000);
    on.paused.value = true;
    on.clock.advance(60_000);
    on.paused.value = false;
    on.clock.advance(1295);
    expect(run.pointsOnOffer.value).toBe(60);
    on.clock.advance(1);
    expect(run.pointsOnOffer.value).toBe(55);
  });

  it("don't fall while the computer sleeps, also if a pause follows", () => {
    hear();
    on.clock.advance(3000);
    on.clock.sleep(60 * 60 * 1000);
    on.paused.value = true;
    on.paused.value = false;
    on.clock.advance(1295);
    expect(run.pointsOnOffer.value).toBe(60);
  });

  it("stop falling when the learner switches the countdown off, and are full again for the next question", () => {
    hear();
    on.clock.advance(2298);
    run.togglePointsCountdown();
    on.clock.advance(60_000);
    expect(run.pointsOnOffer.value).toBe(60);
    answer.choose("right");
    on.clock.advance(500);
    hear();
    on.clock.advance(60_000);
    expect(run.pointsOnOffer.value).toBe(65);
    run.togglePointsCountdown();
    answer.choose("right");
    on.clock.advance(500);
    hear();
    on.clock.advance(60_000);
    expect(run.pointsOnOffer.value).toBe(50);
  });

  it("are full again with the next question", () => {
    hear();
    on.clock.advance(5000);
    answer.choose("right");
    on.clock.advance(900);
    answer.choose("right");
    expect(run.scoreSoFar.value.score).toBe(55 + 65);
    on.clock.advance(900);
    answer.choose("right");
    on.clock.advance(600);
    expect(on.results).toMatchObject([{ lostPointsToTime: true }]);
  });

  it("don't fall after a wrong choice that interrupted the recording, which is repeated", () => {
    on.clock.advance(1400);
    answer.choose("wrong");
    hear();
    on.clock.advance(60_000);
    expect(on.speech.played).toEqual(["word1", "word1"]);
    expect([run.pointsOnOffer.value, run.scoreSoFar.value.score]).toEqual([65, -50]);
  });
});

it("shows the next question at once, but ignores the second tap of a double tap", () => {
  for (const number of [1, 2, 3]) {
    expect(run.questionNumber.value).toBe(number);
    answer.choose("right");
    answer.choose("wrong");
    if (number === 3) break;
    on.clock.advance(899);
    answer.choose("wrong");
    on.clock.advance(1);
  }
  // The result is stored with the last answer, because the learner may leave before it shows.
  expect(on.results).toMatchObject([{ score: 195, errors: 0, lostPointsToTime: false }]);
  expect(shown).toBe(0);
  on.clock.advance(600);
  expect([shown, on.results.length]).toEqual([1, 1]);
});

it("stores the result with the last answer if the remaining questions answer themselves", () => {
  start([spokenQuestion(1), { ...spokenQuestion(2), answersItself: true, start: () => () => null }]);
  answer.choose("right");
  expect(on.results).toMatchObject([{ score: 130, maxScore: 130 }]);
  on.clock.advance(1100);
  expect([run.scoreSoFar.value.score, shown, on.results.length]).toEqual([130, 1, 1]);
});

it("pauses when headphones are unplugged, and then says the rest of the question", () => {
  on.clock.advance(1400);
  on.speech.interrupt();
  on.clock.advance(60_000);
  expect([on.paused.value, spoken.heard.value, run.pointsOnOffer.value]).toEqual([true, false, 65]);
  on.paused.value = false;
  expect(on.speech.playing).toBe(true);
});

it("waits with the first question while a menu is open", () => {
  on.paused.value = true;
  start([spokenQuestion(1)]);
  on.clock.advance(60_000);
  expect(run.questionNumber.value).toBe(0);
  on.paused.value = false;
  expect(run.questionNumber.value).toBe(1);
});

it("offers flash cards only if a missed question has one", () => {
  const offers = (...cards: FlashCardReference[]) => {
    const set: ExerciseSet = { exercises: [], revisesIn: "any exercise", cardsOf: () => cards };
    return new ExerciseAreaState(on.page, set).canAddCards({ missed: [1] } as unknown as ExerciseResult);
  };
  expect([offers({ lesson: 1, item: 1, category: "a" }), offers()]).toEqual([true, false]);
});

describe("a device whose storage is full", () => {
  beforeEach(() => {
    on.platform.store.set = () => false;
  });

  it("lets a learner switch the countdown off", () => {
    run.togglePointsCountdown();
    expect(run.isPointsCountdownOn.value).toBe(false);
  });

  it("doesn't claim to have added flash cards", () => {
    const cardsOf = () => [{ lesson: 1, item: 1, category: "a" } as const];
    const state = new ExerciseAreaState(on.page, { exercises: [], revisesIn: "any exercise", cardsOf });
    state.addMissedToCards({ missed: [1] } as unknown as ExerciseResult);
    expect(state.cardsAdded.value).toBe(false);
  });
});
