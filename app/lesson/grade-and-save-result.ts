import { scoreSlotsOfGroup, scoreSlotsOfModule } from "../../course/modules.ts";
import type { Learner } from "../progress/learner.ts";
import {
  bestScoresOfLesson,
  exercisesWithNewBestScore,
  medalForScore,
  moduleScores,
  withExerciseResult,
} from "../progress/scores.ts";
import { changeAndSend, readStored } from "../progress/stored-list.ts";
import type { ExerciseGrade, ExerciseResult, LessonDefinition } from "./lesson-definition.ts";

const percentOf = ({ score, maxScore }: ExerciseResult): number =>
  maxScore > 0 ? Math.round((score * 100) / maxScore) : 0;

export function gradeAndSaveResult(
  learner: Learner,
  { module, lessonNumber, exerciseGroup }: LessonDefinition,
  result: ExerciseResult,
): ExerciseGrade {
  const percent = percentOf(result);
  const list = moduleScores(module);
  const best = bestScoresOfLesson(readStored(learner, list), lessonNumber);
  const counts = lessonNumber > 0 && !result.isRevision;
  const raised = counts
    ? exercisesWithNewBestScore(scoreSlotsOfModule(module), best, result.slot, percent)
    : [];
  const stored = changeAndSend(learner, list, (lessons) =>
    raised.length > 0 ? withExerciseResult(module, lessons, lessonNumber, result.slot, percent) : lessons,
  );
  // A good result also raises the scores of easier exercises, even of some that this lesson doesn't have. Leaves those
  // out, because the learner can't see them.
  const raisedHere = exerciseGroup
    ? scoreSlotsOfGroup(exerciseGroup).filter((slot) => raised.includes(slot))
    : [];
  const medal = medalForScore(percent);
  // On a device whose storage is full, the best score stays the old one.
  const isStored = bestScoresOfLesson(stored, lessonNumber)[result.slot - 1] === percent;
  const isBest = raised.length > 0 && isStored && medal !== null;
  return {
    percent,
    medal,
    isBest,
    raisesEasier: isBest && raisedHere.length > 1,
    offersRevision: result.missed.length > 0,
  };
}
