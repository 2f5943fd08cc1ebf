import { expect, it } from "vitest";
import { lessonWithKey } from "../../../course/lessons.ts";
import { parseLessonKeys } from "../../../course/map/lesson-keys-and-rows.ts";
import { lessonsOfPath, recommendedPath, verbPath } from "../../../course/map/recommended-paths.ts";
import {
  multipleChoiceScoreSlotsOfGroup,
  scoreSlotsOfModule,
  valuesByModule,
} from "../../../course/modules.ts";
import { adjacentLesson, markLessonSkipped, markLessonTaken } from "../../lesson/adjacent-lesson.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { setLastMenu } from "../../progress/last-menu.ts";
import { fakeLearner } from "../../progress/learner.ts";
import {
  parseLessonKey,
  pathPositions,
  recordLessonSkipped,
  recordLessonTaken,
} from "../../progress/learning-path-position.ts";
import { resumePositions, withResumePosition } from "../../progress/resume-state.ts";
import { moduleScores, withExerciseResult } from "../../progress/scores.ts";
import {
  storedRecommendedPath,
  storedTeachersPath,
  storedVerbPath,
} from "../../progress/stored-learning-paths.ts";
import { changeAndSend, changeStored, readStored } from "../../progress/stored-list.ts";
import { storeTeacherPlanLessons } from "../../progress/teacher-plan-lessons.ts";
import { pathProgress } from "./path-progress.ts";

const path = parseLessonKeys("vocab1-60");
const choosing = multipleChoiceScoreSlotsOfGroup("Vocab");

/**
 * Returns a learner who took the given lessons of a path, such as "1-3 4h". Without a letter, the exercises were
 * passed. "h": the lesson was only heard. "f": one exercise was failed. "b": the lesson was begun, but not finished.
 * "n": it was skipped with the button for the next lesson. "m": it was opened from the menu of its module.
 */
function walk(story: string) {
  const learner = fakeLearner();
  changeStored(learner, storedRecommendedPath, () => path);
  for (const part of story.split(" ").filter(Boolean)) {
    const [, first, last = first, how] = /^(\d+)(?:-(\d+))?(\w?)$/.exec(part)!;
    for (let lesson = Number(first); lesson <= Number(last); lesson++) {
      const place = { module: "vocab", lesson } as const;
      if (how === "b")
        changeStored(learner, resumePositions, (left) => withResumePosition(left, { ...place, item: 2 }, 9));
      else if (how === "n") recordLessonSkipped(learner, place, storedRecommendedPath);
      else recordLessonTaken(learner, place, how === "m" ? undefined : storedRecommendedPath);
      if (how && "hbn".includes(how)) continue;
      // A good score in the hardest exercise also counts for the easier ones.
      const [exercise, score] = how === "f" ? [choosing[0]!, 20] : [choosing.at(-1)!, 90];
      changeAndSend(learner, moduleScores("vocab"), (all) =>
        withExerciseResult("vocab", all, lesson, exercise, score),
      );
    }
  }
  return learner;
}

const progressOf = (learner: ReturnType<typeof fakeLearner>) => {
  const best = valuesByModule((module) => readStored(learner, moduleScores(module)));
  const { next, taken, exercisesToGo } = pathProgress(learner, storedRecommendedPath, { scores: best });
  return [lessonWithKey(next!).number, taken.size, exercisesToGo];
};

const untried = choosing.length;

const cases: [string, string, next: number, taken: number, exercisesToGo?: number][] = [
  ["nothing", "", 1, 0],
  ["a lesson", "1", 2, 1],
  ["a lesson, its exercises untried", "1h", 1, 1, untried],
  ["one of its exercises", "1f", 1, 1, untried - 1],
  ["a lesson without exercises", "1-2 3h", 4, 3],
  ["lessons whose exercises were left out", "1-6h", 6, 6, untried],
  ["a lesson left half-way", "1-2 4b", 3, 2],
  ["a look ahead as the very first thing", "20", 1, 1],
  ["a look ahead", "1 5", 2, 2],
  ["a failed look far ahead, and many lessons", "1-10 50f 11-40", 41, 41],
  ["a look ahead that was reached", "1 5 2-4", 6, 5],
  ["a heard look ahead that was reached", "1 5h 2-4", 5, 5, untried],
  ["lessons further on, as a start", "30-31", 32, 2],
  ["lessons further on, later", "1-10 30-32", 33, 13],
  ["a way back from there", "1-10 30-32 11", 12, 14],
  ["lessons of a module's menu", "1-10 30-33m", 11, 14],
  ["lessons of a module's menu, as a start", "5-9m 20-40m", 1, 26],
  ["a lesson left out", "1-2 4", 3, 3],
  ["a lesson left out, and the next ones taken", "1-2 4-5", 6, 4],
  ["a lesson left half-way, and the next one taken", "1-2 3b 4", 5, 3],
  ["lessons passed over one by one", "1-2 3-4n 5", 6, 3],
  ["a lesson passed over behind one from a module's menu", "1 2m 3n 4", 5, 3],
  ["a way on without taking anything", "1-2 3-6n", 3, 2],
  ["a way on from a look ahead", "1-2 20 21-22n", 3, 3],
  ["four of every seven", "1-4 8-11 15-18", 19, 12],
  ["a gap filled later", "1-10 14-30 11", 31, 28],
  ["old lessons once more", "1-10 2-3 1", 11, 10],
  ["the end, with lessons left out", "1-9 12-60", 10, 58],
  ["all lessons", "1-60", 1, 60],
];

it.each(cases)("after %s (%s) comes lesson %i", (_, story, next, taken, exercisesToGo = 0) => {
  expect(progressOf(walk(story))).toEqual([next, taken, exercisesToGo]);
});

it.each([
  ["", { hasBegun: false, isFinished: false }],
  ["1b", { hasBegun: true, isFinished: false }],
  ["1", { hasBegun: true, isFinished: false }],
  ["1-59", { hasBegun: true, isFinished: false }],
  ["1-59 60h", { hasBegun: true, isFinished: false }],
  ["1-60", { hasBegun: true, isFinished: true }],
])("after the lessons %j, the path counts as %j", (story, expected) => {
  const learner = walk(story);
  const scores = valuesByModule((module) => readStored(learner, moduleScores(module)));
  expect(pathProgress(learner, storedRecommendedPath, { scores })).toMatchObject(expected);
});

it("continues at the same lesson on another device", () => {
  const phone = walk("1-10 30-32 11-12h 50f");
  const laptop = fakeLearner();
  changeStored(laptop, storedRecommendedPath, () => path);
  for (const list of [pathPositions, moduleScores("vocab")]) {
    laptop.storedTexts.set(list.key, phone.sent.findLast(([field]) => field === list.field)![1]);
  }
  expect(progressOf(laptop)).toEqual([12, 16, untried]);
  expect(progressOf(phone)).toEqual(progressOf(laptop));
});

it.each([
  ["the learning path", "guidedSection", storedRecommendedPath, lessonsOfPath(recommendedPath)],
  ["the path of verbs", "verbSection", storedVerbPath, lessonsOfPath(verbPath)],
  [
    "a plan with a lesson twice",
    "guidedSection",
    storedTeachersPath,
    parseLessonKeys("vocab1-2 vocab1 vocab3"),
  ],
] as const)(
  "on %s, the lesson page and the home screen agree on every next lesson, up to the end",
  (_, menu, followed, lessons) => {
    const platform = fakePlatform();
    const learner = fakeLearner(platform.store);
    setLastMenu(platform, menu);
    changeStored(learner, followed, () => lessons);
    const reached = new Set<string>();
    let here = parseLessonKey(lessons[0]!);
    while (!reached.has(`${here.module}${here.lesson}`)) {
      reached.add(`${here.module}${here.lesson}`);
      markLessonTaken({ platform, learner }, here);
      for (const slot of scoreSlotsOfModule(here.module)) {
        changeStored(learner, moduleScores(here.module), (all) =>
          withExerciseResult(here.module, all, here.lesson, slot, 100),
        );
      }
      const best = valuesByModule((module) => readStored(learner, moduleScores(module)));
      const { next } = pathProgress(learner, followed, { scores: best });
      markLessonSkipped({ platform, learner }, here);
      here = adjacentLesson({ platform, learner }, here, "next");
      expect(`${here.module}${here.lesson}`).toBe(next);
    }
    expect(reached).toEqual(new Set(lessons));
  },
);

it.each<[string, plans: string[], string]>([
  ["that repeats the last lesson behind new ones", ["block27-28 vocab3 convo1"], "block27"],
  ["that goes on behind the last lesson", ["block26 vocab2-3 convo1"], "convo1"],
  ["with a lesson put in before the last ones", ["block26-27 vocab2-3 convo1"], "block27"],
  ["with a later lesson moved up", ["block26 vocab2-3 convo1-2", "block26 convo2 vocab2-3 convo1"], "convo2"],
  ["after some days without a plan", ["", "", "block27-28 vocab3 convo1"], "block27"],
])("continues at the right lesson of a changed teacher's plan %s", (_, plans, next) => {
  const learner = fakeLearner();
  const taken = parseLessonKeys("block26 vocab2-3");
  storeTeacherPlanLessons(learner, taken);
  for (const key of taken) recordLessonTaken(learner, parseLessonKey(key), storedTeachersPath);
  for (const plan of plans) storeTeacherPlanLessons(learner, parseLessonKeys(plan));
  const best = valuesByModule((module) => readStored(learner, moduleScores(module)));
  expect(pathProgress(learner, storedTeachersPath, { scores: best }).next).toBe(next);
});

it("keeps the position on a changed teacher's plan that was already followed on another device", () => {
  const learner = fakeLearner();
  storeTeacherPlanLessons(learner, parseLessonKeys("block26 convo1-2"));
  // The progress on the other device, where the learner skipped convo1.
  for (const key of parseLessonKeys("block26-27 convo2"))
    recordLessonTaken(learner, parseLessonKey(key), undefined);
  changeStored(learner, pathPositions, () => ["0", "0", "convo2"]);
  storeTeacherPlanLessons(learner, parseLessonKeys("block27 block26 convo1-3"));
  expect(readStored(learner, pathPositions)[2]).toBe("convo2");
});
