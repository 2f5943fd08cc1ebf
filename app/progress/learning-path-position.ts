// Stores how far a learner has come on each learning path: the last lesson that they took or skipped.

import { isLessonAvailable } from "../../course/map/available-lessons.ts";
import type { LessonKey } from "../../course/map/lesson-keys-and-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import type { LessonPlace } from "../screen-addresses.ts";
import type { Learner } from "./learner.ts";
import { unfinishedLessonKeys } from "./resume-state.ts";
import { moduleScores, takenLessonKeys, withLessonTaken } from "./scores.ts";
import { storedRecommendedPath, storedTeachersPath, storedVerbPath } from "./stored-learning-paths.ts";
import { changeAndSend, entriesOf, readStored, type SyncedList, withItemAt } from "./stored-list.ts";

type StoredPath = typeof storedRecommendedPath;
type Lessons = ReadonlySet<string>;

export const pathsWithPosition: readonly StoredPath[] = [
  storedRecommendedPath,
  storedVerbPath,
  storedTeachersPath,
];

export const pathPositions: SyncedList<readonly string[]> = {
  key: "placeSTORE",
  field: "places",
  parse: (text) => entriesOf(text),
  format: (lessons) => lessons.join(":"),
};

/**
 * Returns each available lesson of the path once. If a lesson came twice, "Next Lesson" would go round in a
 * circle.
 */
export function availableLessonsOnPath(path: readonly string[]): LessonKey[] {
  return [...new Set(path as LessonKey[])].filter(isLessonAvailable);
}

/**
 * Returns the learner's position on a path after they have taken a lesson. It stays the same if they jumped ahead, or
 * went back to a lesson that they had left out.
 */
function positionAfter(
  path: readonly LessonKey[],
  begun: Lessons,
  position: LessonKey | undefined,
  taken: LessonKey,
): LessonKey | undefined {
  const [takenAt, positionAt] = [path.indexOf(taken), position ? path.indexOf(position) : -1];
  const before = path[takenAt - 1];
  const isNext = before ? begun.has(before) || before === position : takenAt === 0 && positionAt < 0;
  const isLeftOut = takenAt < positionAt && hasMostOf(path.slice(takenAt + 1, positionAt), begun);
  return isNext && !isLeftOut ? taken : position;
}

const hasMostOf = (lessons: readonly LessonKey[], begun: Lessons) =>
  lessons.filter((key) => begun.has(key)).length >= 0.8 * lessons.length;

interface ProgressOnPath {
  taken: Lessons;
  /** The lessons that the learner has taken, and the unfinished ones. */
  begun: Lessons;
  position: LessonKey | undefined;
}

/**
 * Returns how far the learner has come on a path. If no position is stored, it is the last lesson with few new ones
 * before it: lessons taken from other menus are scattered over the path, and don't show how far the learner is.
 */
export function progressOnPath(
  learner: Learner,
  path: StoredPath,
  lessons: readonly LessonKey[],
): ProgressOnPath {
  const taken = takenLessonKeys(learner);
  const begun = new Set([...taken, ...unfinishedLessonKeys(learner)]);
  const stored = readStored(learner, pathPositions)[pathsWithPosition.indexOf(path)];
  const position =
    lessons.find((key) => key === stored) ??
    lessons.findLast((key, at) => taken.has(key) && hasMostOf(lessons.slice(0, at), begun));
  return { taken, begun, position };
}

function movePosition(
  learner: Learner,
  path: StoredPath | undefined,
  newPosition: (lessons: readonly LessonKey[], progress: ProgressOnPath) => LessonKey | undefined,
): void {
  const index = path ? pathsWithPosition.indexOf(path) : -1;
  if (!path || index < 0) return;
  const lessons = availableLessonsOnPath(readStored(learner, path));
  const position = newPosition(lessons, progressOnPath(learner, path, lessons));
  if (position)
    changeAndSend(learner, pathPositions, (positions) => withItemAt(positions, index, position, "0"));
}

export function recordLessonTaken(
  learner: Learner,
  { module, lesson }: LessonPlace,
  path: StoredPath | undefined,
): void {
  const key = `${module}${lesson}` as const;
  if (takenLessonKeys(learner).has(key)) return;
  movePosition(learner, path, (lessons, { begun, position }) => positionAfter(lessons, begun, position, key));
  changeAndSend(learner, moduleScores(module), (lessons) => withLessonTaken(lessons, lesson));
}

/** If this is the next new lesson, makes it the position. The home screen offers it until a later one is taken. */
export function recordLessonSkipped(
  learner: Learner,
  { module, lesson }: LessonPlace,
  path: StoredPath | undefined,
): void {
  const key = `${module}${lesson}` as const;
  movePosition(learner, path, (lessons, { taken, position }) => {
    const ahead = lessons.slice(position ? lessons.indexOf(position) + 1 : 0);
    return ahead.find((one) => !taken.has(one)) === key ? key : undefined;
  });
}

export function parseLessonKey(key: LessonKey): LessonPlace {
  const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
  return { module: module as ModuleKey, lesson: Number(number) };
}
