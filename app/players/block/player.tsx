import type { LessonContent } from "../../../course/records.ts";
import type { Player } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";
import { colourOf } from "./colours.ts";
import { exercisesOf } from "./exercises-of.ts";
import { extraExamples } from "./extras.ts";
import { BlockLesson, ExtrasSwitch } from "./lesson.tsx";
import { blockPractice } from "./practice.ts";
import { sequenceOf } from "./sequence.ts";

/** The player of the grammar lessons, of their exercise pages and of the combined practice. */
export function blockPlayer({ content, platform, learner }: PlayerSetting<LessonContent["block"]>): Player {
  const common = {
    module: "block",
    sectionName: "Building Blocks",
    lessonNumber: content.lessonNumber,
    lessonTitle: content.lessonTitle,
    accent: colourOf(content.lessonNumber),
    tipSlides: [10, 11, 12, 13, 14],
    recordingDelayMs: 500,
  } satisfies Partial<Player>;
  const onlyExercises = { ...common, steps: [], LessonView: () => null };
  if ("questions" in content) {
    return { ...onlyExercises, exercises: blockPractice(content, platform, learner) };
  }
  const extrasOn = extraExamples(platform, learner);
  const exercises = exercisesOf(content, () => extrasOn.value, platform.random);
  if (content.quizLessonBoth === "quiz") return { ...onlyExercises, exercises, exercisesOnly: true };

  const sequence = sequenceOf(content, () => extrasOn.value);
  return {
    ...common,
    exercises,
    steps: sequence.steps,
    coverPicture: sequence.steps[0]!.picture,
    LessonView: ({ page }) => (
      <BlockLesson page={page} content={content} sequence={sequence} extrasOn={extrasOn} />
    ),
    ...(content.quizLessonBoth === "lesson" && { categoryPage: content.numOfAllQuiz }),
    ...(sequence.hasExtras && { CoverSwitch: () => <ExtrasSwitch extrasOn={extrasOn} /> }),
  };
}
