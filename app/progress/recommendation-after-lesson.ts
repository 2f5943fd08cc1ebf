import { type LessonGroupName, multipleChoiceScoreSlotsOfGroup } from "../../course/modules.ts";

/** What the app recommends after a lesson: its exercises, or the next lesson. */
export type Recommendation = "exercises" | "next";

export function countUntriedMultipleChoice(group: LessonGroupName | null, best: readonly number[]): number {
  return group ? multipleChoiceScoreSlotsOfGroup(group).filter((slot) => !best[slot - 1]).length : 0;
}

export function recommendationAfterLesson(
  group: LessonGroupName | null,
  best: readonly number[],
): Recommendation {
  return countUntriedMultipleChoice(group, best) > 0 ? "exercises" : "next";
}
