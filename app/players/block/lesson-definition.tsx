/*
 * Turns the content of a grammar page into the definition that the lesson page runs on. The shape
 * of the content decides which of three kinds it is: a practice that combines lessons, a page with
 * exercises only, or a lesson with steps to play. Code for exercises and practice is imported only
 * when it is needed. The steps, the lesson view and the exercises share one signal for the extra
 * examples.
 */
import type { LessonContentByModule } from "../../../course/lesson-content.ts";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { isInOfflineMode } from "../../account/sync/offline-state.ts";
import { lessonAccentColor } from "../../lesson/lesson-accent-color.ts";
import type { LessonDefinition, LessonPage } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { ExtraExamplesCheckbox, extraExamplesSetting } from "./extra-examples-setting.tsx";
import { BlockLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";

/**
 * Returns the definition of a grammar lesson, or of the practice that combines many. Learners know grammar lessons as
 * "Building Blocks".
 */
export async function defineBlockLesson(
  context: LessonDefinitionInput<LessonContentByModule["block"]>,
): Promise<LessonDefinition> {
  const { content, platform, learner } = context;
  const { lessonNumber, lessonTitle, cover } = content;
  const common = {
    module: "block",
    lessonNumber,
    lessonTitle,
    accentColor: lessonAccentColor("block", content),
    coverPicture: cover,
    // Lessons that teach gender leave out the tip that the word to learn is red: there, red words are feminine.
    introTips: "teachesGender" in content ? [10, 11, 13, 14] : [10, 11, 12, 13, 14],
    recordingDelayMs: 500,
    // Only the few lessons that teach gender load the coloring.
    ...("teachesGender" in content && {
      GenderColoredText: (await import("./gender-colored-text.tsx")).GenderColoredText,
    }),
  } satisfies Partial<LessonDefinition>;
  // Pages without a lesson to play still need steps and a view, so they get an empty list and a
  // view that draws nothing.
  const onlyExercises = { ...common, steps: [], LessonView: () => null };
  if ("lessons" in content) {
    const { blockPractice } = await import("./combined-practice.ts");
    return { ...onlyExercises, ...blockPractice(content, platform, learner) };
  }

  const extrasOn = extraExamplesSetting(platform, learner);
  // Both modules load side by side when the exercises are asked for, not with the lesson.
  const pageExercises = async (page: LessonPage) => {
    const [{ blockExercises }, { exerciseSentences }] = await Promise.all([
      import("./exercises.tsx"),
      import("./exercise-sentences.ts"),
    ]);
    return blockExercises(page, {
      sentences: exerciseSentences(content),
      caption: content.exerciseNote,
      // Reads the signal at each call, so a switch changed during the lesson counts in the
      // exercises.
      extraExamples: () => extrasOn.value,
    });
  };
  if (!("sections" in content)) {
    return { ...onlyExercises, exercises: pageExercises, exerciseGroup: "Block", exercisesOnly: true };
  }

  // Built once. The extra steps stay in the list when the switch is off and are only skipped, so
  // step indexes don't change while the lesson runs.
  const sequence = lessonSteps(content, () => extrasOn.value);
  const lesson: LessonDefinition = {
    ...common,
    ...(content.menuName && { menuName: content.menuName }),
    steps: sequence.steps,
    LessonView: ({ page }) => (
      <BlockLesson page={page} content={content} sequence={sequence} extrasOn={extrasOn} />
    ),
    ...(content.borrowed.length > 0 && { CoverExtra: () => <ExtraExamplesCheckbox extrasOn={extrasOn} /> }),
  };
  const { exercises } = content;
  if (!exercises) return lesson;
  // The exercises are either on this page or on the page of a category, to which the lesson then
  // links.
  if (exercises === "here") return { ...lesson, exercises: pageExercises, exerciseGroup: "Block" };
  const categoryExercises = async (page: LessonPage) => {
    const place = { module: "block", lesson: exercises.page } as const;
    // The check is made only in offline mode. If it fails there, the result is null instead of a
    // link.
    if (isInOfflineMode(platform) && !(await buildSpecificFunctions.checkPageIsAvailable(platform, place)))
      return null;
    const { categoryExercisesLink } = await import("./category-exercises-link.tsx");
    return categoryExercisesLink(page, exercises);
  };
  return { ...lesson, exercises: categoryExercises, exercisePage: exercises.page };
}
