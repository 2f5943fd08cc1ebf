/*
 * Checks the order of a grammar lesson's steps, which of them are skipped in each direction, and
 * how long the opening waits. Small builders make lessons with a chosen number of examples per
 * section, and each test changes only what it is about. Most tests use the step list alone, one
 * runs a lesson page on a fake clock, and one builds the whole definition.
 */
import { expect, test } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { BlockLessonContent, BlockSection, Narration } from "../../../course/lesson-content.ts";
import { LessonPageState } from "../../lesson/lesson-page-state.ts";
import { enabledArrows, stepAfter } from "../../lesson/slides/step-navigation.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { defineBlockLesson } from "./lesson-definition.tsx";
import { type BlockStep, lessonSteps } from "./lesson-steps.ts";

const narration: Narration = { text: "About it", recording: "narration.mp3" };
const texts = { foreign: "Uno", english: "One" };
const section = (more: Partial<BlockSection> = {}): BlockSection => ({
  title: texts,
  heading: { ...texts, fast: "uno.mp3", slow: "uno slowly.mp3" },
  ...more,
});
/**
 * Counts are per section: [8, 1] gives "extra 1.1" to "extra 1.8", then "extra 2.1". Names count
 * sections from 1, but the section field counts from 0.
 */
const items = (countsPerSection: number[], name: string) =>
  countsPerSection.flatMap((count, section) =>
    Array.from({ length: count }, (_, index) =>
      itemForTests(`${name} ${section + 1}.${index + 1}`, "", { section }),
    ),
  );

const lesson = (more: Partial<BlockLessonContent> = {}): BlockLessonContent => ({
  lessonNumber: 10,
  lessonTitle: "Conectores (Connection words)",
  cover: "cover.jpg",
  titleRecording: "title.mp3",
  introduction: [],
  sections: [section({ narration }), section(), section(), section({ narration })],
  items: items([4, 4, 4, 4], "example"),
  borrowed: [],
  ...more,
});

/**
 * The sections have different numbers of extras, so an error in counting on would show at the next
 * heading.
 */
const withExtras = lesson({ borrowed: items([8, 1, 8, 1], "extra") });
const name = (step: BlockStep) => (step.item === null ? step.kind : `${step.kind} ${step.item}`);

// Section one has heading 0, four examples and eight extras, thus items 0 to 12, and the next
// heading is 13. Five sentences later comes 19, twelve later 32, and the last five end at 37.
test("extras move all that follows them", () => {
  const { steps, firstStepOfSection } = lessonSteps(withExtras, () => true);
  expect(steps.filter(({ kind }) => kind === "heading").map(({ item }) => item)).toEqual([0, 13, 19, 32]);
  expect(steps.at(-1)?.item).toBe(37);
  expect(firstStepOfSection.map((step) => name(steps[step]!))).toEqual([
    "narration 0",
    "heading 13",
    "heading 19",
    "narration 32",
  ]);
});

test("a heading shows the picture of its first example, and speaks with recordings of its own", () => {
  const { steps } = lessonSteps(withExtras, () => true);
  expect(steps.find((step) => step.kind === "heading" && step.section === 2)).toMatchObject({
    picture: "example 3.1.jpg",
    fast: "uno.mp3",
  });
});

// The introduction has about 216 letters, at 45 ms each some 9.7 seconds. Five seconds before the
// dictionary and five after it would be enough to move on if the wait weren't restarted. Ten
// seconds after closing it the lesson does move on.
test("whoever looks up a word of the introduction has time to read on", () => {
  const { steps } = lessonSteps(lesson({ introduction: ["About connection words. ".repeat(9)] }), () => true);
  const platform = fakePlatform({ module: "block", lesson: 10 });
  const page = new LessonPageState(platform, fakeLearner(platform.store), {
    ...{ module: "block", lessonNumber: 10, lessonTitle: "", accentColor: "", introTips: [], steps },
    recordingDelayMs: 500,
    LessonView: () => null,
  });
  page.startLesson();
  platform.clock.advance(1000);
  platform.sound.speech.end();
  platform.clock.advance(5000);
  page.panels.toggleDictionary();
  page.panels.close();
  platform.clock.advance(5000);
  expect(page.step.value).toBe(0);
  platform.clock.advance(5000);
  expect(page.step.value).toBe(1);
});

/**
 * Follows the steps as the clock would, from one end of the lesson until stepAfter returns null.
 */
function walk(content: BlockLessonContent, direction: "next" | "previous", showsExtras: boolean): string[] {
  const { steps } = lessonSteps(content, () => showsExtras);
  const seen: string[] = [];
  let at: number | null = direction === "next" ? 0 : steps.length - 1;
  while (at !== null) {
    seen.push(name(steps[at]!));
    at = stepAfter(steps, { direction, by: "clock", from: at });
  }
  return seen;
}

test("next: narration, title unless it is skipped, examples, closing narration; previous shows every title", () => {
  const short = lesson({
    sections: [section({ narration }), section({ narration, skipsHeading: true })],
    items: items([1, 1], "example"),
    borrowed: items([2], "extra"),
    closing: narration,
  });
  expect(walk(short, "next", true)).toEqual([
    "opening",
    "narration 0",
    "heading 0",
    "example 1",
    "extra 2",
    "extra 3",
    "narration 4",
    "example 5",
    "closing",
  ]);
  // Title 4 appears here because it is skipped only on the way forward. The extras are off but
  // keep their item numbers, so example 5 is still 5. The opening is missing because there is no
  // introduction.
  expect(walk(short, "previous", false)).toEqual([
    "closing",
    "example 5",
    "heading 4",
    "narration 4",
    "example 1",
    "heading 0",
    "narration 0",
  ]);
});

// The third section has a skipped title and no narration, so its start is one step further, at the
// example.
test("a section begins with what is said of it, and not with a title that is skipped", () => {
  const sections = [
    section(),
    section({ narration }),
    section({ skipsHeading: true }),
    section({ narration, skipsHeading: true }),
  ];
  const short = lesson({ sections, items: items([1, 1, 1, 1], "example") });
  const { steps, firstStepOfSection } = lessonSteps(short, () => true);
  expect(firstStepOfSection.map((step) => steps[step]!.kind)).toEqual([
    "heading",
    "narration",
    "example",
    "narration",
  ]);
});

// "Every noun has a gender." has 24 letters without its tags, hence 24 * 45. Step 1 is the first
// narration, right after the opening.
test("the title leads on at once, and back to it only where there is an introduction to read", () => {
  const ways = [[], ["Every noun has a <em>gender</em>."]].map((introduction) => {
    const { steps } = lessonSteps(lesson({ introduction }), () => true);
    return [steps[0]!.waitMs, enabledArrows(steps, 1).previous];
  });
  expect(ways).toEqual([
    [0, false],
    [24 * 45, true],
  ]);
});

// The one step after the last example is an extra, and this lesson has no closing narration.
test("with extras off the last example is the end of the arrows", () => {
  const { steps } = lessonSteps(withExtras, () => false);
  const last = steps.findLastIndex(({ kind }) => kind === "example");
  expect(enabledArrows(steps, last)).toEqual({ previous: true, next: false });
});

test("tells learners that the word to learn is red, but not in lessons on gender, where red is feminine", async () => {
  // The number of that tip in introTips.
  const redIsToLearn = 12;
  const tellsSo = async (more: Partial<BlockLessonContent>) => {
    const context = { content: lesson(more), platform: fakePlatform(), learner: fakeLearner() };
    return (await defineBlockLesson(context)).introTips.includes(redIsToLearn);
  };
  expect([await tellsSo({}), await tellsSo({ teachesGender: true })]).toEqual([true, false]);
});
