/*
 * Checks the order of steps, the jumps to rows and the listed endings against lessons compiled
 * from the real course. Item numbers and step indexes differ, because the infinitive of the bare
 * endings keeps its number but has no step.
 */
import { expect, it, test } from "vitest";
import { compileEndingLesson } from "../../../build/compile/ending.ts";
import { sequenceOf, stepOfRow } from "./sequence.ts";
import { allEndings, lessonTitle } from "./tables.ts";

const contentOf = (lesson: number) => compileEndingLesson(lesson)!.content;

test("a lesson goes from its introduction through the bare endings to two verbs", () => {
  const steps = sequenceOf(contentOf(117));
  // Searches by item, not by index, and cuts paths down to file names.
  const shown = (item: number) => {
    const step = steps.find((one) => one.item === item);
    return step && [step.foreign, step.english, step.fast.split("/").at(-1), step.picture?.split("/").at(-1)];
  };
  // Three introductory sentences and three passes of eight rows make 27 numbers; item 3, the
  // hidden infinitive, leaves 26 steps.
  expect(steps).toHaveLength(26);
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
  const steps = sequenceOf(contentOf(119));
  // With one introductory sentence, row 3 of pass 3 is item 1 + 2 * 8 + 3 = 20. Row 0 of pass 1
  // falls back to row 1, which is item 2.
  const itemAt = (pass: 1 | 2 | 3, row: number) => steps[stepOfRow(steps, pass, row)]!.item;
  expect([itemAt(1, 0), itemAt(1, 7), itemAt(2, 0), itemAt(3, 3)]).toEqual([2, 8, 9, 20]);
});

it.each([
  [117, "Present: Regular AR Verb Endings", "o as a a amos an an"],
  [133, "Present\u00a0Progressive: Regular ER Verb Endings", Array(7).fill("iendo").join(" ")],
  [140, "Imperative: Regular IR Verb Endings", "- e as a amos an -"],
])("lesson %i is titled and lists its endings", (lesson, title, endings) => {
  expect(lessonTitle(contentOf(lesson))).toBe(title);
  expect(allEndings(contentOf(lesson)).join(" ")).toBe(endings);
});
