import type { VerbEndingLessonContent } from "../../../course/lesson-content.ts";
import { compileVerbEndingLesson } from "../../../tools/compile/verb-ending-lesson.ts";

/** Returns a lesson that compares the verb classes. Only tests use it, because the course has no such lesson yet. */
export function lessonOnAllVerbClasses(): VerbEndingLessonContent {
  const [ar, er, ir] = [117, 122, 127].map((lesson) => compileVerbEndingLesson(lesson).content);
  return {
    ...ar!,
    lessonTitle: "Present: Regular Verb Endings",
    taught: [ar!, er!, ir!].map(({ verbClass, taught }) => ({ ...taught[1]!, verbClass })),
    asked: [],
  };
}
