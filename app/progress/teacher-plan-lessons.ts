import type { Learner } from "./learner.ts";
import { pathPositions, pathsWithPosition } from "./learning-path-position.ts";
import { takenLessonKeys } from "./scores.ts";
import { storedFormerTeachersPath, storedTeachersPath } from "./stored-learning-paths.ts";
import { changeAndSend, changeStored, readStored, withItemAt } from "./stored-list.ts";

/** Moves the learner's position back if lessons were added or moved before it, or they would count as skipped. */
export function storeTeacherPlanLessons(learner: Learner, lessons: readonly string[]): void {
  const index = pathsWithPosition.indexOf(storedTeachersPath);
  const position = readStored(learner, pathPositions)[index] ?? "";
  const followed = readStored(learner, storedTeachersPath);
  const formerLessons = followed.length > 0 ? followed : readStored(learner, storedFormerTeachersPath);
  const passed = formerLessons.slice(0, formerLessons.indexOf(position));
  const known = new Set([...passed, ...takenLessonKeys(learner)]);
  const newBefore = lessons.slice(0, lessons.indexOf(position)).find((key) => !known.has(key));
  changeStored(learner, storedFormerTeachersPath, () => (lessons.length > 0 ? [] : formerLessons));
  changeStored(learner, storedTeachersPath, () => lessons);
  if (formerLessons.includes(position) && lessons.includes(position) && newBefore)
    changeAndSend(learner, pathPositions, (positions) => withItemAt(positions, index, newBefore, "0"));
}
