import { signal } from "@preact/signals";
import type { VNode } from "preact";
import type { ExerciseResult, LessonPage, Player } from "../lesson/player.ts";
import { type FakeClock, fakePlatform } from "../platform/fake-platform.ts";
import { fakeLearner } from "../progress/learner.ts";
import type { ExerciseArea } from "./exercise-state.tsx";
import type { Run } from "./exercise-run.ts";

/** A lesson page for tests, with only what exercises need. Its clock stands still until the test advances it. */
export function fakeLessonPage(player: Partial<Player> = { module: "block", lessonNumber: 12 }) {
  const platform = fakePlatform();
  const effects: string[] = [];
  const results: ExerciseResult[] = [];
  const paused = signal(false);
  const page = {
    platform,
    learner: fakeLearner(platform.store),
    player,
    paused,
    scope: platform.scope.child(),
    playEffect: (name: string) => void effects.push(name),
    noteUse: () => {},
    markStarted: () => void effects.push("start recorded"),
    endExercise: (result: ExerciseResult) => void results.push(result),
  } as unknown as LessonPage;
  return { page, platform, clock: platform.clock, speech: platform.sound.speech, paused, effects, results };
}

export function startExercise(area: ExerciseArea, clock: FakeClock, itsSlot: number): Run {
  area.choose(area.set.exercises.find(({ slot }) => slot === itsSlot)!);
  area.start();
  clock.advance(1300);
  return runOf(area);
}

export function runOf(area: ExerciseArea): Run {
  const showing = area.showing.value;
  if (showing.screen !== "run") throw new Error(`shows ${showing.screen}`);
  return showing.run;
}

export const answerOf = <Answer>(run: Run) =>
  (run.renderQuestion.value() as VNode<{ answer: Answer }>).props.answer;
