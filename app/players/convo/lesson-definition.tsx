/*
 * Turns the content of a conversation into the definition that the shared lesson page runs. One
 * step is made for each line, in order, and the view gets the same lines, so a step's index is
 * also the index of its line.
 */
import type { ConvoLessonContent } from "../../../course/lesson-content.ts";
import { lessonAccentColor } from "../../lesson/lesson-accent-color.ts";
import type { LessonDefinition } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { ConvoLesson } from "./lesson.tsx";

export function defineConvoLesson({ content }: LessonDefinitionInput<ConvoLessonContent>): LessonDefinition {
  const { lessonNumber, lessonTitle, cover, items } = content;
  return {
    module: "convo",
    lessonNumber,
    lessonTitle,
    accentColor: lessonAccentColor("convo", content),
    coverPicture: cover,
    extraNote:
      "The lessons in the conversation section are colloquial and use a conversational style. The language may not always be 100% grammatically correct, but accurately shows how many native speakers speak.",
    introTips: [15, 16],
    recordingDelayMs: 500,
    steps: items.map(({ fast, slow }, item) => ({ item, fast, slow })),
    // Filtering or reordering the steps without doing the same to these lines would show the wrong
    // line.
    LessonView: ({ page }) => <ConvoLesson page={page} lines={items} />,
    exercises: async (page) => {
      // Imported on demand, so that the lesson can show before the code of the exercises is
      // loaded.
      const { convoExercises } = await import("./exercises.tsx");
      return convoExercises(page, content);
    },
    exerciseGroup: "Convo",
    openAudioCourse: (page) => page.leaveFor({ screen: "audio" }, { convo: String(lessonNumber) }),
  };
}
