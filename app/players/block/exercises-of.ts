import type { BlockLessonContent } from "../../../course/records.ts";
import type { Exercises } from "../../lesson/player.ts";
import { categoryCard } from "./category-card.tsx";
import { sentenceLists } from "./exercise-sentences.ts";
import { blockExercises } from "./exercises.tsx";

/**
 * What a grammar page offers under its exercise button; nothing on a lesson without exercises.
 * `extraExamples` tells whether the learner has switched them on.
 */
export function exercisesOf(
  content: BlockLessonContent,
  extraExamples: () => boolean,
  random: () => number,
): Exercises | undefined {
  const { lessonNumber, lessonTitle } = content;
  if (content.quizLessonBoth === "noQuiz") return undefined;
  if (content.quizLessonBoth === "lesson")
    return categoryCard(lessonTitle, lessonNumber, content.numOfAllQuiz);
  const addQuizNote = content.quizLessonBoth === "both" ? content.addQuizNote : undefined;
  return blockExercises({
    lessonNumber,
    sentences: sentenceLists(content),
    addQuizNote,
    extraExamples,
    random,
  });
}
