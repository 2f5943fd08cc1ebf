import type { VerbLessonContent } from "../../course/records.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";

const pictureLine = "emma:think man:run woman:sing | school";

/** Gathers the sentences of all verb lessons. */
export function compileVerbPractice(lessons: readonly VerbLessonContent[]): CompiledLesson<"verb"> {
  const media = new LessonMedia("verb", 0);
  media.cover(pictureLine);
  media.picture("images/pic1.jpg", pictureLine);
  const sentences = (entries: string[]) => entries.filter((_, index) => index % 2 === 1);
  return {
    content: {
      lessonNumber: 0,
      lessonTitle: "Verbs: Extra Practice",
      btnColor,
      lessons: Object.fromEntries(
        lessons.map(({ lessonNumber, forExamples, engExamples }) => [
          lessonNumber,
          { forExamples: sentences(forExamples), engExamples: sentences(engExamples) },
        ]),
      ),
    },
    media: media.files,
  };
}
