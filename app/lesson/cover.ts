import type { Player } from "./player.ts";

/** What the start cover offers. An absent entry does not show. */
interface Cover {
  lesson?: string;
  /** How far the lesson is from the exercises of its category. */
  lessonsLeft?: string;
  goOn?: string;
  exercises?: string;
  /** In place of exercises that can't be opened yet. */
  refusal?: string;
  audio?: string;
}

type Offered = Pick<
  Player,
  "lessonNumber" | "categoryPage" | "exercises" | "refusal" | "ofFlashCards" | "openAudioCourse"
>;

export function coverOf(player: Offered, canGoOn: boolean): Cover {
  const audio = player.openAudioCourse && "AUDIO ONLY";
  const refusal = player.refusal;
  // The combined practice of a module has no lesson to present.
  if (player.lessonNumber === 0) {
    return refusal
      ? { refusal }
      : { exercises: player.ofFlashCards ? "START FLASH CARD EXERCISES" : "TAKE EXERCISES" };
  }
  const lessonsLeft = player.categoryPage && noteOf(player.categoryPage - player.lessonNumber);
  const exercises = player.categoryPage ? "CATEGORY EXERCISES" : player.exercises && "TAKE EXERCISES";
  return {
    lesson: !canGoOn ? "START LESSON" : lessonsLeft ? "RESTART" : "RESTART LESSON",
    ...(lessonsLeft && { lessonsLeft }),
    ...(canGoOn && { goOn: "CONTINUE LESSON" }),
    ...(exercises && { exercises }),
    ...(audio && { audio }),
  };
}

function noteOf(lessonsLeft: number): string {
  if (lessonsLeft === 1) return "(Last One)";
  return lessonsLeft === 2 ? "(2nd Last)" : `(${lessonsLeft} Left)`;
}
