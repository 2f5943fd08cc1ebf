// Stores how far a learner has come on each learning path: the last lesson that they took or skipped.

import { isAvailable } from "../../course/map/available-lessons.ts";
import type { LessonKey } from "../../course/map/menu-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import type { LessonPlace } from "../screen-addresses.ts";
import type { Learner } from "./learner.ts";
import { recommendedPath, recommendedVerbPath, teachersPath } from "./learning-paths.ts";
import { unfinishedLessons } from "./resume-positions.ts";
import { moduleScores, takenLessons, withLessonTaken } from "./scores.ts";
import { changeAndSend, entriesOf, readStored, type SyncedList, withItem } from "./stored-list.ts";

type Path = typeof recommendedPath;
type Lessons = ReadonlySet<string>;

export const pathsWithPosition: readonly Path[] = [recommendedPath, recommendedVerbPath, teachersPath];

export const pathPositions: SyncedList<readonly string[]> = {
  key: "placeSTORE",
  field: "places",
  parse: (text) => entriesOf(text),
  format: (lessons) => lessons.join(":"),
};

/** A lesson that is on the path twice counts once, or "Next Lesson" would go round in a circle. */
export function lessonsOnPath(path: readonly string[], written = isAvailable): LessonKey[] {
  return [...new Set(path as LessonKey[])].filter((key) => written(key));
}

/**
 * Returns the learner's position after they took the lesson `taken`. It stays if they jumped ahead, or went
 * back to a lesson that they had left out.
 */
function positionAfter(
  stops: readonly LessonKey[],
  had: Lessons,
  place: LessonKey | undefined,
  taken: LessonKey,
): LessonKey | undefined {
  const [at, from] = [stops.indexOf(taken), place ? stops.indexOf(place) : -1];
  const before = stops[at - 1];
  const follows = before ? had.has(before) || before === place : at === 0 && from < 0;
  const staysAhead = at < from && fillsGap(stops.slice(at + 1, from), had);
  return follows && !staysAhead ? taken : place;
}

/** Whether a lesson taken late fills a gap: the learner already had most of the lessons after it. */
const fillsGap = (between: readonly LessonKey[], had: Lessons) =>
  2 * between.filter((key) => had.has(key)).length >= between.length;

export interface ProgressOnPath {
  taken: Lessons;
  /** The lessons that the learner has taken or left half-way. */
  begun: Lessons;
  position: LessonKey | undefined;
}

/** If no position is stored, it is derived from the lessons taken. */
export function progressOnPath(learner: Learner, path: Path, stops: readonly LessonKey[]): ProgressOnPath {
  const taken = takenLessons(learner);
  const begun = new Set([...taken, ...unfinishedLessons(learner)]);
  const kept = readStored(learner, pathPositions)[pathsWithPosition.indexOf(path)];
  const position =
    stops.find((key) => key === kept) ??
    stops
      .filter((key) => taken.has(key))
      .reduce<LessonKey | undefined>((before, key) => positionAfter(stops, begun, before, key), undefined);
  return { taken, begun, position };
}

function movePosition(
  learner: Learner,
  path: Path | undefined,
  next: (stops: readonly LessonKey[], walked: ProgressOnPath) => LessonKey | undefined,
): void {
  const entry = path ? pathsWithPosition.indexOf(path) : -1;
  if (!path || entry < 0) return;
  const stops = lessonsOnPath(readStored(learner, path));
  const now = next(stops, progressOnPath(learner, path, stops));
  if (now) changeAndSend(learner, pathPositions, (known) => withItem(known, entry, now, "0"));
}

export function recordLessonTaken(
  learner: Learner,
  { module, lesson }: LessonPlace,
  path: Path | undefined,
): void {
  const key = `${module}${lesson}` as const;
  if (takenLessons(learner).has(key)) return;
  movePosition(learner, path, (stops, { begun, position }) => positionAfter(stops, begun, position, key));
  changeAndSend(learner, moduleScores(module), (lessons) => withLessonTaken(lessons, lesson));
}

/** A lesson that the learner skips becomes their position, so that home doesn't offer it again. */
export function recordLessonSkipped(
  learner: Learner,
  { module, lesson }: LessonPlace,
  path: Path | undefined,
): void {
  const key = `${module}${lesson}` as const;
  movePosition(learner, path, (stops, { taken, position }) => {
    const at = stops.indexOf(key);
    return at >= 0 && stops[at - 1] === position && !taken.has(key) ? key : undefined;
  });
}

export function parseLessonKey(key: LessonKey): LessonPlace {
  const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
  return { module: module as ModuleKey, lesson: Number(number) };
}
