import type { Learner } from "./learner.ts";
import { pathPositions, pathsWithPosition } from "./learning-path-position.ts";
import { teachersPath } from "./learning-paths.ts";
import { takenLessons } from "./scores.ts";
import { changeAndSend, changeStored, readStored, withItem } from "./stored-list.ts";

/**
 * Stores the lessons of a teacher's plan. New ones before the learner's position would count as skipped, so
 * the position is reset then.
 */
export function storePlanLessons(learner: Learner, lessons: readonly string[]): void {
  const entry = pathsWithPosition.indexOf(teachersPath);
  const place = readStored(learner, pathPositions)[entry] ?? "";
  const before = readStored(learner, teachersPath);
  const had = new Set([...before, ...takenLessons(learner)]);
  const isPassed = lessons.slice(0, lessons.indexOf(place)).every((key) => had.has(key));
  changeStored(learner, teachersPath, () => lessons);
  if (before.includes(place) && lessons.includes(place) && !isPassed)
    changeAndSend(learner, pathPositions, (known) => withItem(known, entry, "0", "0"));
}
