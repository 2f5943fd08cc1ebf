import type { LessonContent, VocabLessonContent } from "../../../course/records.ts";
import { exercisesLater } from "../../lesson/exercises-later.tsx";
import type { Player } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";
import { plainText } from "../../ui/course-text.tsx";
import { colourOf } from "./colours.ts";
import { lessonFile } from "./entries.ts";
import { VocabLesson } from "./lesson.tsx";
import { sequenceOf } from "./sequence.ts";

/** From here on titles bring their English along, or are English. */
const lastTitleToTranslate = 81;
/** The alphabet and the interjections. */
const withoutExercises = [3, 95];

/** The player of the vocabulary lessons and of their combined practice. */
export async function vocabPlayer(setting: PlayerSetting<LessonContent["vocab"]>): Promise<Player> {
  const { content, platform, learner } = setting;
  const { lessonNumber } = content;
  const common = {
    module: "vocab",
    sectionName: "Vocabulary",
    lessonNumber,
    accent: colourOf(lessonNumber),
    tipSlides: [1, 2, 3, 4],
    recordingDelayMs: 500,
  } satisfies Partial<Player>;
  if ("lessons" in content) {
    const { vocabPractice } = await import("./practice.ts");
    return {
      ...common,
      lessonTitle: content.lessonTitle,
      steps: [],
      LessonView: () => null,
      coverPicture: lessonFile(0, "images/pic1.jpg"),
      ...vocabPractice(content, platform, learner),
    };
  }

  const ownExercises = async () => {
    const [{ vocabExercises }, { lessonWords }] = await Promise.all([
      import("./exercises.tsx"),
      import("./exercise-words.ts"),
    ]);
    const { random } = platform;
    return vocabExercises({ lessonNumber, lists: lessonWords(content, random), random });
  };
  const steps = sequenceOf(content);
  return {
    ...common,
    lessonTitle: titleOf(content),
    steps,
    coverPicture: steps[0]!.picture,
    LessonView: ({ page }) => <VocabLesson page={page} steps={steps} />,
    ...(!withoutExercises.includes(lessonNumber) && { exercises: exercisesLater(ownExercises) }),
    ...(content.extraNote && { extraNote: content.extraNote }),
  };
}

/** "Vocabulary: Los colores" -> "Los colores (Colors)" */
export function titleOf({ lessonNumber, lessonTitle, engExamples }: VocabLessonContent): string {
  if (lessonNumber > lastTitleToTranslate) return lessonTitle;
  return `${lessonTitle.replace("Vocabulary: ", "")} (${plainText(engExamples[0]!)})`;
}
