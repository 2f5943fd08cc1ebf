/*
 * Drives the two conversation exercises, 1 for translations and 2 for replies, on a fake page
 * whose clock and speech the tests move by hand. Twelve made-up lines, speaker 1 on the odd ones
 * and speaker 2 on the even ones, give the numbers expected below. The exercise state has to be
 * opened before an exercise can be started from it. In both exercises the right choice has the
 * number of the question, so a test answers correctly by choosing that number.
 */
import { beforeEach, expect, it, test } from "vitest";
import { wrongReplyLineNumbers } from "../../../course/convo/wrong-reply-line-numbers.ts";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { ConvoItem, ConvoLessonContent } from "../../../course/lesson-content.ts";
import type { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import type { ExerciseAreaState } from "../../exercise/exercise-area-state.tsx";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import {
  currentQuestionState,
  currentRun,
  fakeLessonPage,
  startExercise,
} from "../../exercise/fake-lesson-page.ts";
import type { ConversationLineQuestion } from "./conversation-line-question.ts";
import { convoExercises, wrongTranslationNumbers } from "./exercises.tsx";

const face = { picture: "face.png", talking: "talking.png" };
const items = Array.from({ length: 12 }, (_, index): ConvoItem => {
  const line = index + 1;
  return itemForTests(`Line ${line}`, `Line ${line}`, {
    speaker: line % 2 ? 1 : 2,
    faces: [face, face],
    inEnglish: "",
    card: { lesson: 7, item: line, category: "d" },
    ...([1, 11, 12].includes(line) && { asked: false, offered: false }),
    ...([3, 6].includes(line) && { wantsReply: true }),
    ...(line > 1 && line < 12 && { offeredAsReply: true }),
  } as const);
});
const content: ConvoLessonContent = {
  lessonNumber: 7,
  lessonTitle: "",
  cover: "",
  titleRecording: "",
  items,
};

/**
 * Replaced before a test runs, so that clock time, scores and the order of questions do not carry
 * over.
 */
let on: ReturnType<typeof fakeLessonPage>;
let state: ExerciseAreaState;

beforeEach(() => {
  on = fakeLessonPage();
  state = convoExercises(on.page, content);
  state.open();
});

const choose = (run: ExerciseRun, choice: number) =>
  currentQuestionState<ChoiceQuestionState<number>>(run).choose(choice);
/**
 * Reaches the question through the props of the rendered element, so the view has to stay the
 * outermost element and keep its `question` prop.
 */
const lineQuestionOf = (run: ExerciseRun) =>
  (run.renderQuestion.value() as unknown as { props: { question: ConversationLineQuestion } }).props.question;

/**
 * Brings the line to its end: two seconds pass, then the recording finishes. The countdown of
 * points is measured from here.
 */
function hear() {
  on.clock.advance(1000);
  on.clock.advance(1000);
  on.speech.end();
}

/**
 * Answers correctly until the results show and returns the question numbers in the order asked.
 * The check of `answered` keeps a question from being noted twice while the clock still runs
 * towards the next.
 */
function answerAll(currentQuiz: number): number[] {
  const run = startExercise(state, on.clock, currentQuiz);
  const asked: number[] = [];
  while (state.view.value.name === "run") {
    if (!run.answered.value) {
      asked.push(run.question.number);
      choose(run, run.question.number);
    }
    on.clock.advance(1000);
  }
  return asked;
}

test("wrong choices are lines that are asked, and replies of the person who is asked", () => {
  expect(wrongTranslationNumbers(items, 4)).toEqual([2, 3, 5, 6, 7, 8, 9, 10]);
  expect(wrongReplyLineNumbers(items, 3)).toEqual([2, 6, 8, 10]);
  expect(wrongReplyLineNumbers(items, 6)).toEqual([3, 5, 9, 11]);
  const fitting = items.with(5, { ...items[5]!, alsoAnsweredBy: [3, 9] });
  expect(wrongReplyLineNumbers(fitting, 6)).toEqual([5, 11]);
});

it("translates the lines in an order that stays, and asks for replies in that of the conversation", () => {
  const first = answerAll(1);
  expect([...first].sort((one, other) => one - other)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10]);
  // The same state is run again: its order was drawn when the state was made, not when the
  // exercise starts.
  expect(answerAll(1)).toEqual(first);
  expect(answerAll(2)).toEqual([3, 6]);
});

it.each([
  [1, 2298],
  [2, 3297],
])("in exercise %i the first points are lost %i ms after the line was heard", (currentQuiz, ms) => {
  const run = startExercise(state, on.clock, currentQuiz);
  hear();
  on.clock.advance(ms - 1);
  expect(run.pointsOnOffer.value).toBe(65);
  on.clock.advance(1);
  expect(run.pointsOnOffer.value).toBe(60);
});

it("sells three hints, each once, and the recording only when it has been heard", () => {
  const run = startExercise(state, on.clock, 2);
  const heard = lineQuestionOf(run);
  heard.showHint("repeat");
  // The line has not been heard yet, so asking for a repeat neither costs points nor uses up the
  // hint.
  expect(run.scoreSoFar.value.score).toBe(0);
  hear();
  for (const hint of ["repeat", "read", "half", "half"] as const) heard.showHint(hint);
  // The second "half" changes nothing: the three hints together cost 35, and two of the four
  // choices are hidden.
  expect(run.scoreSoFar.value.score).toBe(-35);
  expect(heard.hiddenChoices).toHaveLength(2);
  expect(heard.hiddenChoices).not.toContain(3);
  on.clock.advance(1000);
  expect(on.speech.played).toEqual(["Line 3.mp3", "Line 3.mp3"]);
  choose(run, 3);
  // One second after the line the full 65 points are still on offer, so -35 becomes 30.
  expect(run.scoreSoFar.value.score).toBe(30);
});

it("asks nothing for another try at a line that could not be had", () => {
  const run = startExercise(state, on.clock, 2);
  on.clock.advance(2000);
  // The recording ends without success, so the repeat that follows is free and the hint is still
  // offered afterwards.
  on.speech.end(false);
  lineQuestionOf(run).showHint("repeat");
  hear();
  expect([run.scoreSoFar.value.score, lineQuestionOf(run).stateOf("repeat")]).toEqual([0, "offered"]);
});

it("takes a missed question back in the same exercise, and as a card of its line", () => {
  const run = startExercise(state, on.clock, 2);
  for (const choice of [5, 7, 3]) {
    choose(run, choice);
    on.clock.advance(200);
  }
  expect([run.scoreSoFar.value.score, run.scoreSoFar.value.errors, run.scoreSoFar.value.missed]).toEqual([
    15,
    2,
    [3],
  ]);
  on.clock.advance(1000);
  choose(run, 6);
  on.clock.advance(600);
  expect(state.set.cardsOf(run.scoreSoFar.value.missed)).toEqual([{ lesson: 7, item: 3, category: "d" }]);
  state.open(true);
  expect(state.view.value).toMatchObject({
    name: "intro",
    run: { exercise: { title: "QUICK RESPONSE" } },
  });
  startExercise(state, on.clock, 2);
  expect(currentRun(state).questionCount).toBe(1);
});
