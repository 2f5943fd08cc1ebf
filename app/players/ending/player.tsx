import type { VerbEndingLessonContent } from "../../../course/records.ts";
import { exercisesLater } from "../../lesson/exercises-later.tsx";
import type { Player } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";
import { EndingLesson } from "./lesson.tsx";
import { fileOf, sequenceOf } from "./sequence.ts";
import { isProgressive, lessonTitle } from "./tables.ts";

/** Each class of verbs has its colour: AR, ER, IR. */
const accents = ["var(--block)", "var(--verb)", "var(--wrong)"];

/** The player of the lessons on regular verb endings, which are lessons of the verb module. */
export function endingPlayer({ content, platform }: PlayerSetting<VerbEndingLessonContent>): Player {
  const steps = sequenceOf(content);
  return {
    module: "verb",
    sectionName: "Verbs",
    lessonNumber: content.lessonNumber,
    lessonTitle: lessonTitle(content),
    accent: accents[content.verbTypeNum - 1]!,
    coverPicture: fileOf(content, "images/pic0.jpg"),
    tipSlides: [],
    recordingDelayMs: 500,
    allEndings: true,
    steps,
    LessonView: ({ page }) => <EndingLesson page={page} content={content} steps={steps} />,
    // The progressive adds one ending to what "estar" has taught already.
    ...(!isProgressive(content) && {
      exercises: exercisesLater(async () => {
        const { endingExercises } = await import("./exercises.tsx");
        return endingExercises(content, platform.random);
      }),
    }),
  };
}
