import { courseMap } from "../../course/map/current-map.ts";
import { lessonsOfPath } from "../../course/map/recommended-paths.ts";
import type { Learner } from "./learner.ts";
import { storedRecommendedPath, storedVerbPath } from "./stored-learning-paths.ts";
import { changeStored } from "./stored-list.ts";

/**
 * Stores the order of lessons in the current version of the course. The lesson page reads it to find the next
 * lesson.
 */
export function storeLearningPaths(learner: Learner): void {
  changeStored(learner, storedRecommendedPath, () => lessonsOfPath(courseMap.recommendedPath));
  changeStored(learner, storedVerbPath, () => lessonsOfPath(courseMap.verbPath));
}
