import { expect, test } from "vitest";
import type { ExerciseArea, LessonDefinition } from "../lesson-definition.ts";
import { menuEntries } from "../navigation-menu-entries.ts";
import { startCoverButtonTexts } from "./start-cover-button-texts.ts";

const exercises = async () => ({}) as ExerciseArea;
const refusal = "Please take more exercises before loading this.";

test.each<[string, Partial<LessonDefinition>, boolean, object]>([
  ["a new lesson", { exercises }, false, { lesson: "START LESSON", exercises: "TAKE EXERCISES" }],
  [
    "a lesson left in the middle",
    { exercises },
    true,
    { lesson: "RESTART LESSON", resume: "CONTINUE LESSON", exercises: "TAKE EXERCISES" },
  ],
  [
    "the last lesson of a category",
    { exercises, exercisePage: 13 },
    false,
    {
      lesson: "START LESSON",
      lessonsLeft: "(Last One)",
      exercises: "CATEGORY EXERCISES",
      lessonsLeftSentence: "This is the last lesson before the category exercises.",
    },
  ],
  [
    "one before it, left in the middle",
    { exercises, exercisePage: 14 },
    true,
    {
      lesson: "RESTART",
      lessonsLeft: "(2nd Last)",
      resume: "CONTINUE LESSON",
      exercises: "CATEGORY EXERCISES",
      lessonsLeftSentence: "This lesson and 1 more come before the category exercises.",
    },
  ],
  [
    "an early lesson of a category",
    { exercises, exercisePage: 15 },
    false,
    {
      lesson: "START LESSON",
      lessonsLeft: "(3 Left)",
      exercises: "CATEGORY EXERCISES",
      lessonsLeftSentence: "This lesson and 2 more come before the category exercises.",
    },
  ],
  ["a lesson without exercises", {}, false, { lesson: "START LESSON" }],
  ["the combined practice", { lessonNumber: 0, exercises }, true, { exercises: "TAKE EXERCISES" }],
  [
    "an exercise page whose exercises did not come",
    { exercises, exercisesOnly: true },
    false,
    { exercises: "TAKE EXERCISES" },
  ],
  ["a practice with few questions", { lessonNumber: 0, exercises, refusal }, false, { refusal: refusal }],
  [
    "flash cards",
    { lessonNumber: 0, exercises, ofFlashCards: true },
    false,
    { exercises: "START FLASH CARD EXERCISES" },
  ],
  [
    "a conversation",
    { exercises, openAudioCourse() {} },
    false,
    { lesson: "START LESSON", exercises: "TAKE EXERCISES", audio: "AUDIO ONLY" },
  ],
])("the start cover of %s", (_, lesson, canResume, expected) => {
  expect(startCoverButtonTexts({ lessonNumber: 12, ...lesson }, canResume)).toEqual(expected);
});

test.each<[string, Partial<LessonDefinition>, string[]]>([
  ["a lesson", { exercises }, []],
  ["a lesson without exercises", {}, ["exercises"]],
  ["an exercise page", { exercises, exercisesOnly: true }, ["restart"]],
  [
    "the combined practice",
    { lessonNumber: 0, exercises, refusal },
    ["restart", "previous", "next", "exercises"],
  ],
  ["flash cards", { lessonNumber: 0, exercises, ofFlashCards: true }, ["restart", "next"]],
])("disabled entries in the menu of %s", (_, lesson, expected) => {
  const entries = menuEntries({ lessonNumber: 12, module: "verb", ...lesson }, null);
  const disabled = Object.entries(entries).filter(([, entry]) => entry.disabled);
  expect(disabled.map(([name]) => name)).toEqual(expected);
});
