import { expect, it, vi } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import type { CombinedPracticeContent } from "../../../course/lesson-content.ts";
import { evenlySpreadNumbers, fakeLessonPage } from "../../exercise/fake-lesson-page.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { individualVerbsPractice, type LessonPlace } from "../../screen-addresses.ts";
import { verbPractice } from "./combined-practice.ts";

const allVerbs: LessonPlace = { module: "verb", lesson: 0 };

const sentences = (lesson: number) =>
  Array.from({ length: 6 }, (_, index) =>
    itemForTests(`*sentence* ${index}`, "", {
      card: { lesson, item: 2 * index + 2, category: "b" },
    } as const),
  );

const content: CombinedPracticeContent = {
  lessonNumber: 0,
  lessonTitle: "Verbs: Extra Practice",
  cover: "",
  lessons: Object.fromEntries(
    [1, 2, 23, 24, 25, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 50, 141, 142, 143, 170].map((lesson) => [
      lesson,
      sentences(lesson),
    ]),
  ),
};

async function open(place: LessonPlace, taken: number[], parameters = {}) {
  const platform = fakePlatform(place, parameters);
  platform.random = evenlySpreadNumbers();
  const learner = fakeLearner(platform.store);
  const scores = Array.from({ length: 204 }, (_, index) => (taken.includes(index + 1) ? "80|0|0|0" : "0"));
  learner.storedTexts.set("scoreSTOREverb", scores.join(":"));
  const { exercises } = verbPractice(content, platform, learner);
  const { set } = await exercises(fakeLessonPage().page);
  const [exercise] = set.exercises;
  const asked = exercise!.questions(null).map(({ number }) => set.cardsOf([number])![0]!.lesson);
  const lessons = [...new Set(asked)].sort((one, other) => one - other);
  return { lessons, count: asked.length, description: exercise!.description };
}

const everything = Object.keys(content.lessons).map(Number);
const individual = everything.filter((lesson) => lesson >= 23 && lesson <= 116);

it.each<
  [what: string, place: LessonPlace, taken: number[], parameters: object, lessons: number[], most: number]
>([
  ["all verbs, none taken", allVerbs, [], {}, [141, 142, 143], 18],
  ["all verbs, some taken", allVerbs, [1, 40, 170], {}, [1, 40, 170], 18],
  ["all verbs, one taken", allVerbs, [40], {}, [40, 141, 142, 143], 24],
  ["all verbs, all taken", allVerbs, everything, {}, everything, 30],
  ["a category", allVerbs, [1], { lessons: "141-142" }, [141, 142], 12],
  ["individual verbs, none taken", individualVerbsPractice, [1, 170], {}, [23, 24, 25], 16],
  ["individual verbs, all taken", individualVerbsPractice, everything, {}, individual, 50],
  [
    "individual verbs, of no category",
    individualVerbsPractice,
    [1],
    { lessons: "141-142" },
    [23, 24, 25],
    16,
  ],
])("%s", async (_, place, taken, parameters, lessons, most) => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  const opened = await open(place, taken, parameters);
  expect(log.mock.calls).toEqual(place === allVerbs ? [] : [[`actives: ${lessons}`]]);
  log.mockRestore();
  expect(opened.lessons).toEqual(lessons);
  expect(opened.count).toBe(most);
  expect(opened.description).toContain(`up to ${place === allVerbs ? 30 : 50} questions`);
});
