import type { Player } from "./player-definition.ts";

interface StartCoverButtons {
  lesson?: string;
  lessonsLeft?: string;
  /** Says "(3 Left)" in a full sentence, because beginners don't understand the short label. */
  lessonsLeftSentence?: string;
  goOn?: string;
  exercises?: string;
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
