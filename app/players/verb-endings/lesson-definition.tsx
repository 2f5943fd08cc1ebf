/*
 * Turns the content of a verb ending lesson into the definition that the lesson page works with.
 * The steps are computed once and go to both the definition and the view, so a step index means
 * the same in both.
 */
import type { VerbEndingLessonContent } from "../../../course/lesson-content.ts";
import type { LessonDefinition, LessonPage } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { verbClassColor } from "../../lesson/verbs/verb-class-color.ts";
import { VerbEndingLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";

export function defineVerbEndingLesson({
  content,
}: LessonDefinitionInput<VerbEndingLessonContent>): LessonDefinition {
  const steps = lessonSteps(content);
  return {
    module: "verb",
    lessonNumber: content.lessonNumber,
    lessonTitle: content.lessonTitle,
    accentColor: verbClassColor(content.verbClass),
    coverPicture: content.cover,
    introTips: [],
    recordingDelayMs: 500,
    teachesEndings: true,
    steps,
    LessonView: ({ page }) => <VerbEndingLesson page={page} content={content} steps={steps} />,
    ...(content.asked.length > 0 && {
      // Loads the exercise code only when it is called. If `asked` is empty, the spread of `false`
      // adds neither this nor the group.
      exercises: async (page: LessonPage) => {
        const { verbEndingExercises } = await import("./exercises.tsx");
        return verbEndingExercises(page, content);
      },
      exerciseGroup: "Endings",
    }),
  };
}
