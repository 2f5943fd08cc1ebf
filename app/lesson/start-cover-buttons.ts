import type { Player } from "./player.ts";

/** What the start cover offers. An absent entry does not show. */
interface Cover {
  lesson?: string;
  /** How far the lesson is from the exercises of its category. */
  lessonsLeft?: string;
  /** The same in a sentence: a note in brackets tells little to a beginner. */
  lessonsLeftSentence?: string;
  goOn?: string;
  exercises?: string;
  /** In place of exercises that can't be opened yet. */
  refusal?: string;
  audio?: string;
}

type Offered = Pick<
  Player,
  | "lessonNumber"
  | "categoryPage"
  | "exercises"
  | "exercisesOnly"
  | "refusal"
  | "ofFlashCards"
  | "openAudioCourse"
>;

export function startCoverButtons(player: Offered, canGoOn: boolean): Cover {
  const audio = player.openAudioCourse && "AUDIO ONLY";
  const refusal = player.refusal;
  // Combined practices and exercise pages have no lesson to present.
  if (player.lessonNumber === 0 || player.exercisesOnly) {
    return refusal
      ? { refusal }
      : { exercises: player.ofFlashCards ? "START FLASH CARD EXERCISES" : "TAKE EXERCISES" };
  }
  const left = player.categoryPage && player.categoryPage - player.lessonNumber;
  const lessonsLeft = left && lessonsLeftNote(left);
  const exercises = player.categoryPage ? "CATEGORY EXERCISES" : player.exercises && "TAKE EXERCISES";
  return {
    lesson: !canGoOn ? "START LESSON" : lessonsLeft ? "RESTART" : "RESTART LESSON",
    ...(lessonsLeft && { lessonsLeft }),
    ...(canGoOn && { goOn: "CONTINUE LESSON" }),
    ...(exercises && { exercises }),
    ...(left && {
      lessonsLeftSentence:
        left === 1
          ? "This is the last lesson before the category exercises."
          : `${left} lessons to go before the category exercises.`,
    }),
    ...(audio && { audio }),
  };
}

function lessonsLeftNote(lessonsLeft: number): string {
  if (lessonsLeft === 1) return "(Last One)";
  return lessonsLeft === 2 ? "(2nd Last)" : `(${lessonsLeft} Left)`;
}
