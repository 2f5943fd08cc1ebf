import { signal } from "@preact/signals";
import type {
  CombinedPracticeContent,
  LessonContentByModule,
  VerbLessonContent,
} from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import type { LessonDefinition } from "../../lesson/lesson-definition.ts";
import type { LessonDefinitionInput } from "../../lesson/lesson-page-startup.tsx";
import { lastMenu } from "../../progress/last-menu.ts";
import { VerbLesson } from "./lesson.tsx";
import { lessonSteps } from "./lesson-steps.ts";
import { VerbFactsInBar } from "./verb-facts.tsx";

const { pronounNote } = verbLessonSettings;
const accentColor = "var(--verb)";
const singleVerbTip = 5;
const verbFactsTip = 6;
/** Matches windows that are wide enough to show a verb form and its example sentence together. */
const wholePairShows = "(orientation: landscape)";
/**
 * Explains on the cover why the lesson repeats sentences of other lessons. Shown only if the learner came from the menu
 * "Express Verbs".
 */
const gatheredNote =
  "The material presented in this lesson has been rearranged from the individual verb module in a way that focuses on verb tenses and moods, rather than individual verbs.";

export async function defineVerbLesson(
  context: LessonDefinitionInput<LessonContentByModule["verb"]>,
): Promise<LessonDefinition> {
  const { platform, learner } = context;
  const content = context.content as VerbLessonContent | CombinedPracticeContent;
  const { lessonNumber, lessonTitle, cover } = content;
  const common = {
    module: "verb",
    lessonNumber,
    lessonTitle,
    accentColor,
    coverPicture: cover,
    introTips: [7, 8, 9],
    recordingDelayMs: 800,
    ...(pronounNote && { CoverExtra: () => <p id="pronounWarn">{pronounNote}</p> }),
  } satisfies Partial<LessonDefinition>;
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
  // A signal, so that the arrows are right again after the learner has turned the device.
  const wide = matchMedia(wholePairShows);
  const isWide = signal(wide.matches);
  wide.addEventListener("change", () => {
    isWide.value = wide.matches;
  });
  const steps = lessonSteps(content.items, () => isWide.value);
  const showsGatheredNote = kind === "gathered" && lastMenu(platform) === "verbSection5";
  const extraNote = showsGatheredNote ? gatheredNote : content.note;
  return {
    ...common,
    introTips: [
      ...(kind === "individual" ? [singleVerbTip] : []),
      ...(verb ? [verbFactsTip] : []),
      ...common.introTips,
    ],
    steps,
    // A lesson left at its last verb form or later counts as finished, and starts from the beginning next time.
    lastItem: steps.length - 2,
    resumeAt: (item) => item - (item % 2),
    LessonView: ({ page }) => <VerbLesson page={page} content={content} steps={steps} />,
    ...(extraNote && { extraNote }),
    ...(verb && { BarNote: () => <VerbFactsInBar verb={verb} /> }),
    exercises: async (page) => {
      const { verbExercises } = await import("./exercises.tsx");
      return verbExercises(page, content);
    },
    exerciseGroup: kind === "individual" ? "Indi" : "Key",
  };
}
