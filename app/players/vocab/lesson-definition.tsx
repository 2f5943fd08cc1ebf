import type { LessonContentByModule } from "../../../course/lesson-content.ts";
import { lessonAccentColor } from "../../lesson/lesson-accent-color.ts";
import type { LessonDefinition, LessonPage } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { WelcomeExercise } from "../../lesson/start/welcome-exercise.ts";
import { VocabLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";

export async function defineVocabLesson(
  context: LessonDefinitionInput<LessonContentByModule["vocab"]>,
): Promise<LessonDefinition> {
  const { content, platform, learner } = context;
  const { lessonNumber, lessonTitle, cover } = content;
  const common = {
    module: "vocab",
    lessonNumber,
    lessonTitle,
    accentColor: lessonAccentColor("vocab", content),
    coverPicture: cover,
    introTips: [1, 2, 3, 4],
    recordingDelayMs: 500,
  } satisfies Partial<LessonDefinition>;
  if ("lessons" in content) {
    const { vocabPractice } = await import("./combined-practice.ts");
    return { ...common, steps: [], LessonView: () => null, ...vocabPractice(content, platform, learner) };
  }

  const exercises = async (page: LessonPage) => {
    const [{ vocabExercises }, { exerciseWords }] = await Promise.all([
      import("./exercises.tsx"),
      import("./exercise-words.ts"),
    ]);
    return vocabExercises(page, { exerciseWords: exerciseWords(content, platform.random) });
  };
  const steps = lessonSteps(content.items);
  const [word, other] = steps.filter(({ kind, asked }) => kind === "word" && asked !== false);
  return {
    ...common,
    steps,
    ...(word && other && { createWelcomeExercise: (around) => new WelcomeExercise(word, other, around) }),
    LessonView: ({ page }) => <VocabLesson page={page} steps={steps} />,
    ...(!content.withoutExercises && { exercises, exerciseGroup: "Vocab" }),
    ...(content.note && { extraNote: content.note }),
  };
}
