/*
 * Tests verb ending lessons from their compiled course content to the results of the written
 * exercise. The first tests check the steps, the jumps between table rows and the time until a
 * recording is heard. Later ones check titles, endings and match targets, and then play the
 * written exercise on a fake page. There, `writeItOut` moves the fake clock and hands each new
 * question to a callback, which answers it with `type`.
 */
import { expect, it, test } from "vitest";
import { lessonGroups } from "../../../course/modules.ts";
import { compileVerbEndingLesson } from "../../../tools/compile/verb-ending-lesson.ts";
import { judgeTypedAnswer, type TypedQuestionState } from "../../exercise/answers/typed-question-state.ts";
import {
  currentQuestionState,
  currentRun,
  fakeLessonPage,
  startExercise,
} from "../../exercise/fake-lesson-page.ts";
import { LessonPageState } from "../../lesson/lesson-page-state.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { verbEndingSpellingRules } from "./ending-question.ts";
import { verbEndingExercises } from "./exercises.tsx";
import { defineVerbEndingLesson } from "./lesson-definition.tsx";
import { lessonOnAllVerbClasses } from "./lesson-for-tests.ts";
import { jumpToTableRow, lessonSteps, stepOfTableRow } from "./lesson-steps.ts";
import { endingOf } from "./verb-ending.ts";

const contentOf = (lesson: number) => compileVerbEndingLesson(lesson).content;

test("a lesson goes from its introduction through the bare endings to two verbs", () => {
  const steps = lessonSteps(contentOf(117));
  // Looks a step up by its item, not its index, because the two drift apart after the
  // introduction: the empty infinitive of the first table is left out but keeps its number.
  const shown = (item: number) => {
    const step = steps.find((one) => one.item === item);
    return step && [step.foreign, step.english, step.fast.split("/").at(-1), step.picture?.split("/").at(-1)];
  };
  // Three steps of introduction, seven bare endings, and twice an infinitive with seven persons: 3
  // + 7 + 8 + 8.
  expect(steps).toHaveLength(26);
  expect(steps.every(({ playsOnce }) => playsOnce)).toBe(true);
  expect(shown(2)?.slice(2)).toEqual(["narra3.mp3", "verbType1.png"]);
  expect(shown(3)).toBeUndefined();
  expect(shown(4)).toEqual(["(yo) <strong>o</strong>", "1st Person Singular", "sound1.mp3", "puzzGreen.jpg"]);
  expect(shown(11)).toEqual(["Habl<strong>ar</strong>", "To speak", "sound8.mp3", "pic1.jpg"]);
  expect(shown(15)).toEqual(["(él/ella) habl<strong>a</strong>", "he/she speaks", "sound12.mp3", "pic1.jpg"]);
  expect(shown(26)).toEqual([
    "(ellos/ellas) trabaj<strong>an</strong>",
    "they work",
    "sound23.mp3",
    "pic2.jpg",
  ]);
});

test("a tap on a row goes there; the bare endings have no infinitive to go to", () => {
  const steps = lessonSteps(contentOf(119));
  const itemAt = (table: number, row: number) => steps[stepOfTableRow(steps, table, row)]!.item;
  // This lesson has one step of introduction, item 0. Item 1 is the missing infinitive, so row 0
  // of the first table leads to item 2, its first person. The next infinitive is item 9, the one
  // after it 17, and row 3 of that table is therefore 20.
  expect([itemAt(0, 0), itemAt(0, 7), itemAt(1, 0), itemAt(2, 3)]).toEqual([2, 8, 9, 20]);
});

test("a row speaks after its ending has flown into the sentence, and at the next tap at once", () => {
  const platform = fakePlatform({ module: "verb", lesson: 117 });
  const learner = fakeLearner(platform.store);
  const definition = defineVerbEndingLesson({ platform, learner, content: contentOf(117) });
  const page = new LessonPageState(platform, learner, definition);
  page.startLesson();
  const { clock, sound } = platform;
  // Jumps to a row and returns the fake time until its recording plays, in steps of 100 ms. The
  // loop has no other end, so a recording that never starts would hang the test.
  const msUntilHeard = () => {
    jumpToTableRow(page, lessonSteps(contentOf(117)), 1, 3);
    for (let ms = 0; ; ms += 100, clock.advance(100)) if (sound.speech.playing) return ms;
  };
  // The first tap waits 1500 ms for the flying ending and then the recording delay of 500 ms. The
  // second hits the current row, so it only repeats the recording, after the delay alone.
  expect([msUntilHeard(), msUntilHeard()]).toEqual([2000, 500]);
});

test("a lesson on all classes has a verb of each, with its infinitive and its endings", () => {
  const lesson = lessonOnAllVerbClasses();
  const steps = lessonSteps(lesson);
  const from = lesson.introduction.length;
  // Each class has an infinitive and seven persons, eight steps in all. The tables therefore start
  // at 0, 8 and 16 after the introduction.
  expect(steps).toHaveLength(from + 3 * 8);
  expect([0, 3, 8, 16, 23].map((step) => steps[from + step]!.foreign)).toEqual([
    "Habl<strong>ar</strong>",
    "(usted) habl<strong>a</strong>",
    "Com<strong>er</strong>",
    "Viv<strong>ir</strong>",
    "(ellos/ellas) viv<strong>en</strong>",
  ]);
  expect([0, 1, 2].map((table) => stepOfTableRow(steps, table, 0) - from)).toEqual([0, 8, 16]);
});

it.each([
  [117, "Present: Regular AR Verb Endings", "o as a a amos an an"],
  [133, "Present\u00a0Progressive: Regular ER Verb Endings", Array(7).fill("iendo").join(" ")],
  [140, "Imperative: Regular IR Verb Endings", "- e as a amos an -"],
])("lesson %i is titled and lists its endings", (lesson, title, endings) => {
  const { lessonTitle, taught } = contentOf(lesson);
  expect(lessonTitle).toBe(title);
  // The first table has the bare endings. In the imperative, its first and last rows have "-"
  // instead of an ending.
  expect(taught[0]!.persons.map(({ foreign }) => endingOf(foreign)).join(" ")).toBe(endings);
});

// A board has six targets, although a table lists seven persons: "él/ella" and "usted" share one
// in these tenses. In the imperative, "yo" stays on the board without a stem and accepts "-".
it.each([
  [
    117,
    "Am<strong>ar</strong> (to love): Present",
    "(yo) am+o, (tú) am+as, (él/ella/usted) am+a, (nosotros) am+amos, (ustedes) am+an, (ellos/ellas) am+an",
  ],
  [
    136,
    "Le<strong>er</strong> (to read): Subjunctive",
    "que (yo) le+a, que (tú) le+as, que (él/ella/usted) le+a, que (nosotros) le+amos, que (ustedes) le+an, que (ellos/ellas) le+an",
  ],
  [
    138,
    "Limpi<strong>ar</strong> (to clean): Imperative",
    "(yo) +-, (tú) limpi+a, (tú) no limpi+es, (usted) limpi+e, (nosotros) limpi+emos, (ustedes) limpi+en",
  ],
])("the match of lesson %i has an ending for every person", (lesson, title, targets) => {
  const { board } = contentOf(lesson).asked[0]!;
  expect(board.title).toBe(title);
  expect(board.targets.map(({ label, stem = "", accepts }) => `${label} ${stem}+${accepts}`).join(", ")).toBe(
    targets,
  );
});

/**
 * Plays the written exercise of a lesson and returns the questions it asked and the final result.
 * If the exercise doesn't end within 500 rounds, the result is undefined despite its type.
 */
function writeItOut(lesson: number, answer: (given: TypedQuestionState, number: number) => void) {
  const on = fakeLessonPage();
  const state = verbEndingExercises(on.page, contentOf(lesson));
  state.open();
  startExercise(state, on.clock, lessonGroups.Endings.exercises.write);
  const asked: { number: number; sentence: string; recording: string }[] = [];
  for (let round = 0; round < 500 && on.results.length === 0; round++) {
    const run = currentRun(state);
    const { number, recording } = run.question;
    // Calls back only once for each question, although it may stay on the page for several rounds.
    // Questions that are already answered are left out of `asked`.
    if (asked.at(-1)?.number !== number && !run.answered.peek()) {
      const given = currentQuestionState<TypedQuestionState>(run);
      asked.push({ number, recording, sentence: given.question.sentence!.complete.replace(/<[^>]+>/g, "") });
      answer(given, number);
    }
    on.clock.advance(400);
    on.speech.end();
  }
  return { asked, result: on.results[0]! };
}

const type = (given: TypedQuestionState, text: string) => {
  given.field.value = text;
  // As if the learner had taken some time to type.
  given.run.scope.cancel("ignore taps");
  given.submit();
};

test("eighteen endings are written, verb after verb, each with its own recording", () => {
  // Types the answers in capitals, which has to make no difference.
  const { asked, result } = writeItOut(117, (given) => type(given, given.question.answer.toUpperCase()));
  // Eighteen questions at 50 points each make 900.
  expect(result).toMatchObject({ score: 900, maxScore: 900, errors: 0 });
  // Maps each number to its verb: 1 to 6 give 1, 7 to 12 give 2. The persons are shuffled within a
  // verb, so the string shows only that the verbs keep their order.
  expect(asked.map(({ number }) => Math.ceil(number / 6)).join("")).toBe("111111222222333333");
  const ninth = asked.find(({ number }) => number === 9)!;
  expect([ninth.sentence, ninth.recording]).toEqual(["(usted) camina", "/verb/117/sounds/quiz9.mp3"]);
});

test("a wrong ending costs its question, a missing accent five points", () => {
  const { result } = writeItOut(118, (given, number) => {
    const { answer } = given.question;
    // Three wrong tries use up the question, so the right answer typed after them no longer earns
    // its points.
    if (number === 2) for (let time = 0; time < 3; time++) type(given, "x");
    if (answer === "é") type(given, "e");
    type(given, answer);
  });
  // The missed question costs its full 50 points, and "e" instead of "é" costs 5 in one question
  // of each of the three verbs: 900 - 50 - 15 = 835.
  expect(result).toMatchObject({ score: 900 - 50 - 3 * 5, errors: 3, missed: [2] });
});

// Each string lists several typed answers, separated by " | ". Pronouns in brackets may be typed
// singly or together, but another person's pronoun is wrong even before the right form.
test.each([
  [
    "(él/ella) habl<strong>a</strong>",
    "a | habla | él habla | Ella habla | él/ella habla",
    "hablo | tú habla",
  ],
  ["que (yo) habl<strong>e</strong>", "e | hable | que hable | que yo hable", "que él hable"],
  ["no habl<strong>es</strong>", "es | hables | no hables", "no habla"],
])("for %s the whole form is right, too", (foreign, right, wrong) => {
  const answer = endingOf(foreign);
  const verdicts = (typed: string) =>
    typed
      .split(" | ")
      .map(
        (one) => judgeTypedAnswer({ answer }, one, verbEndingSpellingRules({ foreign, english: "" })).kind,
      );
  // A set with a single verdict means that all the answers listed were judged the same way.
  expect(new Set(verdicts(right))).toEqual(new Set(["right"]));
  expect(new Set(verdicts(wrong))).toEqual(new Set(["wrong"]));
});

test("persons whom nobody gives orders answer themselves", () => {
  const { asked, result } = writeItOut(138, (given) => type(given, given.question.answer));
  expect(asked).toHaveLength(12);
  // The score is as high as in a lesson where all eighteen are typed, because the questions that
  // answer themselves count as right.
  expect(result.score).toBe(900);
});
