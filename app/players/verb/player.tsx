import type { LessonContent, PracticeContent, VerbLessonContent } from "../../../course/lesson-records.ts";
import { verbDisplay } from "../../../course/verb-display.ts";
import type { Player } from "../../lesson/player-definition.ts";
import type { PlayerContext } from "../../lesson/start-lesson-page.tsx";
import { lastMenu } from "../../progress/last-menu.ts";
import { VerbLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";
import { VerbFactsInBar } from "./verb-facts.tsx";

const { pronounNote } = verbDisplay;
const accent = "var(--verb)";
/** Windows that show a verb form beside its example sentence. */
const wholePairShows = "(orientation: landscape)";
/** For lessons that collect sentences of other lessons. Shown if they are opened from the menu of express verbs. */
const rearrangedNote =
  "The material presented in this lesson has been rearranged from the individual verb module in a way that focuses on verb tenses and moods, rather than individual verbs.";

export async function verbPlayer(setting: PlayerContext<LessonContent["verb"]>): Promise<Player> {
  const { platform, learner } = setting;
  const content = setting.content as VerbLessonContent | PracticeContent;
  const { lessonNumber, lessonTitle, cover } = content;
  const common = {
    module: "verb",
    lessonNumber,
    lessonTitle,
    accent,
    coverPicture: cover,
    tipSlides: [7, 8, 9],
    recordingDelayMs: 800,
  } satisfies Partial<Player>;
  if ("lessons" in content) {
    const { verbPractice } = await import("./combined-practice.ts");
    return {
      ...common,
      steps: [],
      LessonView: () => null,
      ...verbPractice(content, platform, learner),
    };
  }

  const { kind, verb } = content;
  const steps = lessonSteps(content.items, () => matchMedia(wholePairShows).matches);
  const isRearranged = kind === "gathered" && lastMenu(platform) === "verbSection5";
  const extraNote = isRearranged ? rearrangedNote : content.note;
  return {
    ...common,
    // Tip 6 points at the facts about the verb, which lessons with several verbs lack.
    tipSlides: [...(kind === "individual" ? [5] : []), ...(verb ? [6] : []), ...common.tipSlides],
    steps,
    // A lesson that was left in its last pair starts again from the beginning.
    lastItem: steps.length - 2,
    resumeAt: (item) => item - (item % 2),
    LessonView: ({ page }) => <VerbLesson page={page} content={content} steps={steps} />,
    ...(pronounNote && { CoverSwitch: () => <p id="pronounWarn">{pronounNote}</p> }),
    ...(extraNote && { extraNote }),
    ...(verb && { BarNote: ({ page }) => <VerbFactsInBar page={page} verb={verb} /> }),
    exercises: async (page) => {
      const { verbExercises } = await import("./exercises.tsx");
      return verbExercises(page, content);
    },
    ownExercises: kind === "individual" ? "Indi" : "Key",
  };
}
