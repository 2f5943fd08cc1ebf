import { signal } from "@preact/signals";
import type { Exercises } from "./player.ts";

/** Exercises whose code only loads when the learner opens them: lessons start without it. */
export function exercisesLater(load: () => Promise<Exercises>): Exercises {
  const loaded = signal<Exercises | null>(null);
  let loading: Promise<Exercises> | undefined;
  return {
    ExerciseView({ page }) {
      const View = loaded.value?.ExerciseView;
      return View ? <View page={page} /> : null;
    },
    Banner() {
      const Banner = loaded.value?.Banner;
      return Banner ? <Banner /> : null;
    },
    loadQuiz(page, errorMode) {
      loading ??= load();
      void loading.then((exercises) => {
        exercises.loadQuiz(page, errorMode);
        loaded.value = exercises;
      });
    },
    backAction: () => loaded.peek()?.backAction() ?? false,
    leave: () => loaded.peek()?.leave(),
  };
}
