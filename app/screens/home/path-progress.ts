import { lessonWithKey } from "../../../course/lessons.ts";
import type { LessonKey } from "../../../course/map/lesson-keys-and-rows.ts";
import type { Learner } from "../../progress/learner.ts";
import { availableLessonsOnPath, progressOnPath } from "../../progress/learning-path-position.ts";
import { countUntriedMultipleChoice } from "../../progress/recommendation-after-lesson.ts";
import { bestScoresOfLesson } from "../../progress/scores.ts";
import type { storedRecommendedPath } from "../../progress/stored-learning-paths.ts";
import { readStored } from "../../progress/stored-list.ts";
import type { ProgressByModule } from "./progress-totals.ts";

export interface PathProgress {
  hasBegun: boolean;
  isFinished: boolean;
  next: LessonKey | undefined;
  /** Number of exercises left in the next lesson. 0 as long as the lesson itself hasn't been taken. */
  exercisesToGo: number;
  taken: ReadonlySet<LessonKey>;
  length: number;
}

/**
 * Returns how far the learner is on a path. The next lesson is the first one with something left to do, from the last
 * lesson taken on, and then from the start of the path.
 */
export function pathProgress(
  learner: Learner,
  path: typeof storedRecommendedPath,
  { scores }: Pick<ProgressByModule, "scores">,
): PathProgress {
  const stops = availableLessonsOnPath(readStored(learner, path));
  const { taken, begun, position } = progressOnPath(learner, path, stops);
  const exercisesLeft = (key: LessonKey) => {
    const { parts, group, module, number } = lessonWithKey(key);
    return countUntriedMultipleChoice(
      parts === "noQuiz" ? null : group,
      bestScoresOfLesson(scores[module], number),
    );
  };
  // Searches from the last lesson taken. A lesson that was only opened doesn't count, so looking ahead skips
  // nothing.
  const reached = position ? stops.indexOf(position) : -1;
  const from = Math.max(
    0,
    stops.findLastIndex((key, at) => at <= reached && taken.has(key)),
  );
  const ahead = [...stops.slice(from), ...stops.slice(0, from)];
  const unfinished = ahead.find((key) => !taken.has(key) || exercisesLeft(key) > 0);
  const next = unfinished ?? stops[0];
  const takenOnPath = new Set(stops.filter((key) => taken.has(key)));
  return {
    hasBegun: takenOnPath.size > 0 || (next !== undefined && begun.has(next)),
    isFinished: stops.length > 0 && !unfinished,
    next,
    exercisesToGo: next && taken.has(next) ? exercisesLeft(next) : 0,
    taken: takenOnPath,
    length: stops.length,
  };
}
