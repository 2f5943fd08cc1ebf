import type { Player } from "./player.ts";

/** The texts and buttons on the start cover. Entries that are left out aren't shown. */
interface StartCoverButtons {
  lesson?: string;
  /** A short label like "(3 Left)": how many lessons come before the category's exercises. */
  lessonsLeft?: string;
  /**
   * The number of lessons left as a full sentence, because beginners don't understand a short label like "(3 Left)".
   */
  lessonsLeftSentence?: string;
  goOn?: string;
  exercises?: string;
  /** Why the exercises are locked. Shown instead of the exercise button. */
  refusal?: string;
  audio?: string;
}

type PlayerInfo = Pick<
  Player,
  | "lessonNumber"
  | "categoryPage"
  | "exercises"
  | "exercisesOnly"
  | "refusal"
  | "ofFlashCards"
  | "openAudioCourse"
>;

export function startCoverButtons(player: PlayerInfo, canGoOn: boolean): StartCoverButtons {
  const audio = player.openAudioCourse && "AUDIO ONLY";
  const refusal = player.refusal;
  // Handles pages without a lesson to start: combined practices and exercise pages.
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
