import { signal } from "@preact/signals";
import { fakeLearner } from "../account/learner.ts";
import type { ExerciseResult, LessonPage } from "../lesson/player.ts";
import { fakePlatform } from "../platform/fake.ts";

/** For tests: as much of a lesson page as exercises need. Its clock stands still until the test moves it. */
export function fakePage() {
  const platform = fakePlatform();
  const effects: string[] = [];
  const results: ExerciseResult[] = [];
  const paused = signal(false);
  const page = {
    platform,
    learner: fakeLearner(platform.store),
    paused,
    scope: platform.scope.child(),
    playSprite: (name: string) => void effects.push(name),
    recordStart: () => void effects.push("start recorded"),
    doneQuiz(result: ExerciseResult) {
      results.push(result);
      return { percent: 0, medal: null, newHighScore: false, newScoreUpdate: false, practiceErrors: false };
    },
  } as unknown as LessonPage;
  return { page, platform, clock: platform.clock, speech: platform.sound.speech, paused, effects, results };
}
