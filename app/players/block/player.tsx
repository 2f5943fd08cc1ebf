import type { LessonContent } from "../../../course/records.ts";
import { exercisesLater } from "../../lesson/exercises-later.tsx";
import type { Player } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";
import { colourOf } from "./colours.ts";
import { extraExamples } from "./extras.ts";
import { BlockLesson, ExtrasSwitch } from "./lesson.tsx";
import { sequenceOf } from "./sequence.ts";

/** The player of the grammar lessons, of their exercise pages and of the combined practice. */
export async function blockPlayer(setting: PlayerSetting<LessonContent["block"]>): Promise<Player> {
  const { content, platform, learner } = setting;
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
    const { blockPractice } = await import("./practice.ts");
    return {
      ...onlyExercises,
      coverPicture: "images/pic1.jpg",
      exercises: blockPractice(content, platform, learner),
    };
  }

  const extrasOn = extraExamples(platform, learner);
  const ownExercises = async () => {
    const { exercisesOf } = await import("./exercises-of.ts");
    return exercisesOf(content, () => extrasOn.value, platform.random)!;
  };
  if (content.quizLessonBoth === "quiz") {
    return { ...onlyExercises, exercises: await ownExercises(), exercisesOnly: true };
  }

  const sequence = sequenceOf(content, () => extrasOn.value);
  return {
    ...common,
    steps: sequence.steps,
    coverPicture: sequence.steps[0]!.picture,
    LessonView: ({ page }) => (
      <BlockLesson page={page} content={content} sequence={sequence} extrasOn={extrasOn} />
    ),
    ...(content.quizLessonBoth !== "noQuiz" && { exercises: exercisesLater(ownExercises) }),
    ...(content.quizLessonBoth === "lesson" && { categoryPage: content.numOfAllQuiz }),
    ...(sequence.hasExtras && { CoverSwitch: () => <ExtrasSwitch extrasOn={extrasOn} /> }),
  };
}
