import type { VerbEndingLessonContent } from "../../../course/lesson-content.ts";
import type { LessonDefinition, LessonPage } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { verbClassColor } from "../../lesson/verb-class-color.ts";
import { EndingLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";

export function endingPlayer({ content }: LessonDefinitionInput<VerbEndingLessonContent>): LessonDefinition {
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
    LessonView: ({ page }) => <EndingLesson page={page} content={content} steps={steps} />,
    ...(content.asked.length > 0 && {
      exercises: async (page: LessonPage) => {
        const { endingExercises } = await import("./exercises.tsx");
        return endingExercises(page, content);
      },
      exerciseGroup: "Endings",
    }),
  };
}
