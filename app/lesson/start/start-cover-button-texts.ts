import type { LessonDefinition } from "../lesson-definition.ts";

interface StartCoverButtonTexts {
  lesson?: string;
  lessonsLeft?: string;
  /**
   * Says in a full sentence how many lessons are left before the exercises of the category. Beginners don't understand
   * the short "(3 Left)".
   */
  lessonsLeftSentence?: string;
  resume?: string;
  exercises?: string;
  refusal?: string;
  audio?: string;
}

type CoverLesson = Pick<
  LessonDefinition,
  | "lessonNumber"
  | "exercisePage"
  | "exercises"
  | "exercisesOnly"
  | "refusal"
  | "ofFlashCards"
  | "openAudioCourse"
>;

export function startCoverButtonTexts(lesson: CoverLesson, canResume: boolean): StartCoverButtonTexts {
  const audio = lesson.openAudioCourse && "AUDIO ONLY";
  const refusal = lesson.refusal;
  if (lesson.lessonNumber === 0 || lesson.exercisesOnly) {
    return refusal
      ? { refusal }
      : { exercises: lesson.ofFlashCards ? "START FLASH CARD EXERCISES" : "TAKE EXERCISES" };
  }
  const left = lesson.exercisePage && lesson.exercisePage - lesson.lessonNumber;
  const lessonsLeft = left && lessonsLeftNote(left);
  const exercises = lesson.exercisePage ? "CATEGORY EXERCISES" : lesson.exercises && "TAKE EXERCISES";
  return {
    lesson: !canResume ? "START LESSON" : lessonsLeft ? "RESTART" : "RESTART LESSON",
    ...(lessonsLeft && { lessonsLeft }),
    ...(canResume && { resume: "CONTINUE LESSON" }),
    ...(exercises && { exercises }),
    ...(left && {
      lessonsLeftSentence:
        left === 1
          ? "This is the last lesson before the category exercises."
          : `This lesson and ${left - 1} more come before the category exercises.`,
    }),
    ...(audio && { audio }),
  };
}

function lessonsLeftNote(lessonsLeft: number): string {
  if (lessonsLeft === 1) return "(Last One)";
  return lessonsLeft === 2 ? "(2nd Last)" : `(${lessonsLeft} Left)`;
}
