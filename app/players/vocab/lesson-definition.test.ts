import { expect, it } from "vitest";
import firstLesson from "../../../course/vocab/1.ts";
import { compileVocabularyLesson } from "../../../tools/compile/vocabulary-lesson.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { defineVocabLesson } from "./lesson-definition.tsx";

it("beginners first try the first two words of the lesson, and not its title", async () => {
  const { content } = compileVocabularyLesson(1, firstLesson);
  const platform = fakePlatform({ module: "vocab", lesson: 1 });
  const lesson = await defineVocabLesson({ content, platform, learner: fakeLearner(platform.store) });
  const context = { random: () => 0 } as Parameters<NonNullable<typeof lesson.createWelcomeExercise>>[0];
  const { choices } = lesson.createWelcomeExercise!(context);
  expect(choices.map(({ english }) => english)).toEqual(["Please", "Thank you"]);
});
