import { expect, test } from "vitest";
import { itemForTests } from "../../course/item-for-tests.ts";
import type { Exercise } from "../exercise/exercise-definition.ts";
import { ExerciseRun } from "../exercise/exercise-run.ts";
import { standaloneSentences } from "../exercise/language-practice-sentences.ts";
import { scoringRules } from "../exercise/results/scoring-rules.ts";
import type { LessonDefinition } from "../lesson/lesson-definition.ts";
import { LessonPageState } from "../lesson/lesson-page-state.ts";
import { fakePlatform, waitForPromises } from "../platform/fake-platform.ts";
import { activityCalendar } from "../progress/activity-calendar.ts";
import { fakeLearner } from "../progress/learner.ts";
import { readStored } from "../progress/stored-list.ts";
import { FlashScreen } from "./flash/flash-screen.ts";
import { LanguagePracticeScreen } from "./language-practice/language-practice-screen.ts";
import { ReadingPractice } from "./language-practice/reading/reading-practice.ts";
import { ProgressScreen } from "./progress/progress-screen.ts";
import { PronunScreen } from "./pronun/pronun-screen.ts";
import { SecondaryScreenContext } from "./secondary-screen-startup.tsx";

const items = ["Uno", "Dos"].map((word) => itemForTests(`Tengo <strong>${word}</strong> gatos.`, word));
const steps = [0, 1, 2].map((item) => ({ item, fast: `${item}.mp3` }));
const lesson = {
  module: "vocab",
  lessonNumber: 1,
  lessonTitle: "",
  introTips: [],
  recordingDelayMs: 0,
  steps,
};

/** Each function opens a screen and returns an action, which the test runs on the next day. */
const screens: Record<string, (context: SecondaryScreenContext) => Promise<() => unknown>> = {
  async "a lesson"({ platform, learner }) {
    const page = new LessonPageState(platform, learner, lesson as unknown as LessonDefinition);
    page.startLesson();
    return page.nextStep;
  },
  async "an exercise"({ platform, learner }) {
    const page = new LessonPageState(platform, learner, lesson as unknown as LessonDefinition);
    const exercise = { scoring: scoringRules.chosen, afterAnswer: {} } as Exercise;
    const questions = [{ number: 1, recording: "", pictures: [], start: () => () => null }];
    page.markStarted();
    const run = new ExerciseRun(page, {
      exercise,
      questions,
      questionsToRevise: null,
      storeResult: () => () => {},
    });
    return () => run.handleRightAnswer();
  },
  async "flash cards"(context) {
    context.learner.storedTexts.set("cardsSTORE", "1|1|c:1|2|c");
    context.learner.storedTexts.set("flashInstruct", "ON");
    return new FlashScreen(context).nextCard;
  },
  async pronunciation(context) {
    const screen = new PronunScreen(context);
    return () => screen.openSound(2);
  },
  async "sentences to write"(context) {
    const screen = new LanguagePracticeScreen(context);
    screen.chooseSkill("4");
    screen.practiceRandom("easy");
    return () => screen.practice.value!.next();
  },
  async "a story"(context) {
    const reading = new ReadingPractice(context);
    await reading.chooseLevel(1);
    await reading.openStory(reading.stories.value[0]!);
    return reading.currentStory.value!.next;
  },
  async "the progress screen"(context) {
    const screen = new ProgressScreen(context);
    return () => screen.toggleActivity(screen.today.value, "reading");
  },
};

test.each(Object.entries(screens))("%s left open overnight counts for both days", async (_, open) => {
  const platform = fakePlatform({ module: "vocab", lesson: 1 });
  Object.assign(platform.requests.files, {
    "/vocab/1/content.json": { items },
    "/extra/sentences/easy.json": { vocab: { 1: standaloneSentences(items) } },
    "/extra/stories.json": [{ number: 1, level: 1, steps: 2 }],
    "/extra/story/1.json": [
      ["Uno", "One"],
      ["Dos", "Two"],
    ],
  });
  const learner = fakeLearner(platform.store);
  const goOn = await open(new SecondaryScreenContext(platform, learner));
  await waitForPromises();
  const days = () => readStored(learner, activityCalendar).filter(({ courseUsed }) => courseUsed).length;
  expect(days()).toBe(1);
  platform.clock.advance(24 * 60 * 60 * 1000);
  goOn();
  await waitForPromises();
  expect(days()).toBe(2);
});
