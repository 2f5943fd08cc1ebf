import { signal } from "@preact/signals";
import type { VNode } from "preact";
import type { ExerciseResult, LessonDefinition, LessonPage } from "../lesson/lesson-definition.ts";
import { type FakeClock, fakePlatform } from "../platform/fake-platform.ts";
import { fakeLearner } from "../progress/learner.ts";
import type { ExerciseAreaState } from "./exercise-area-state.tsx";
import type { ExerciseRun } from "./exercise-run.ts";

/** A lesson page for tests, with only what exercises need. Its clock stands still until the test advances it. */
export function fakeLessonPage(lesson: Partial<LessonDefinition> = { module: "block", lessonNumber: 12 }) {
  const platform = fakePlatform();
  const effects: string[] = [];
  const results: ExerciseResult[] = [];
  const paused = signal(false);
  const page = {
    platform,
    learner: fakeLearner(platform.store),
    lesson,
    paused,
    panels: {
      toggle() {
        paused.value = true;
      },
    },
    scope: platform.scope.child(),
    playSoundEffect: (name: string) => void effects.push(name),
    recordDayOfUse: () => {},
    markStarted: () => void effects.push("start recorded"),
    endExercise: (result: ExerciseResult) => void results.push(result),
  } as unknown as LessonPage;
  return { page, platform, clock: platform.clock, speech: platform.sound.speech, paused, effects, results };
}

export function startExercise(state: ExerciseAreaState, clock: FakeClock, itsSlot: number): ExerciseRun {
  state.choose(state.set.exercises.find(({ slot }) => slot === itsSlot)!);
  state.start();
  clock.advance(1300);
  return currentRun(state);
}

export function currentRun(state: ExerciseAreaState): ExerciseRun {
  const view = state.view.value;
  if (view.name !== "run") throw new Error(`shows ${view.name}`);
  return view.run;
}

export const currentQuestionState = <Answer>(run: ExerciseRun) =>
  (run.renderQuestion.value() as VNode<{ answer: Answer }>).props.answer;

/**
 * Replaces `Math.random` in tests. Its numbers are spread evenly, so that a practice picks questions from every
 * lesson.
 */
export function evenlySpreadNumbers(): () => number {
  let number = 0;
  return () => {
    number = (number + 0.618) % 1;
    return number;
  };
}
