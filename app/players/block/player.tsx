import type { BlockLessonContent } from "../../../course/records.ts";
import type { Player } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";
import { colourOf } from "./colours.ts";
import { blockExercises } from "./exercises.ts";
import { extraExamples } from "./extras.ts";
import { BlockLesson, ExtrasSwitch } from "./lesson.tsx";
import { sequenceOf } from "./sequence.ts";

/** The player of the grammar lessons. */
export function blockPlayer(setting: PlayerSetting<BlockLessonContent>): Player {
  const { content, platform, learner } = setting;
  const extrasOn = extraExamples(platform, learner);
  const common = {
    module: "block",
    sectionName: "Building Blocks",
    lessonNumber: content.lessonNumber,
    lessonTitle: content.lessonTitle,
    accent: colourOf(content.lessonNumber),
    tipSlides: [10, 11, 12, 13, 14],
    recordingDelayMs: 500,
    exercises: blockExercises(setting, extrasOn),
  } satisfies Partial<Player>;
  if (content.quizLessonBoth === "quiz") {
    return { ...common, steps: [], LessonView: () => null, exercisesOnly: true };
  }
  const sequence = sequenceOf(content, () => extrasOn.value);
  const isOfCategory = content.quizLessonBoth === "lesson";
  return {
    ...common,
    steps: sequence.steps,
    coverPicture: `/block/${content.lessonNumber}/images/pic1.jpg`,
    LessonView: ({ page }) => (
      <BlockLesson page={page} content={content} sequence={sequence} extrasOn={extrasOn} />
    ),
    ...(isOfCategory && { categoryPage: content.numOfAllQuiz }),
    ...(sequence.hasExtras && { CoverSwitch: () => <ExtrasSwitch extrasOn={extrasOn} /> }),
  };
}
