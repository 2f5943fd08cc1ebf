import { config } from "../config.ts";
import { Icon } from "../ui/icon.tsx";
import { menuEntries } from "./menu.ts";
import type { LessonScreen } from "./page.ts";
import { KnowledgeBox } from "./panels.tsx";
import "./end-screen.css";

export function EndScreen({ page }: { page: LessonScreen }) {
  const { player } = page;
  const { exercises } = menuEntries(player, null);
  // The exercises of a category come after its last lesson.
  const leadsToExercises =
    !exercises.dimmed && !(player.categoryPage && player.categoryPage > player.lessonNumber + 1);
  return (
    <main id="endWrap">
      <h1>LESSON COMPLETED</h1>
      <div class="end-ways">
        <button
          type="button"
          id="menuQuiz2"
          class={leadsToExercises ? "button" : "quiet-button"}
          disabled={exercises.dimmed}
          onClick={() => page.openExercises()}
        >
          <Icon name="practice" />
          {exercises.label}
        </button>
        <button
          type="button"
          id="menuNext2"
          class={leadsToExercises ? "quiet-button" : "button"}
          onClick={page.waysOut.nextLesson}
        >
          <Icon name="next" />
          Next Lesson
        </button>
        <button type="button" id="menuRestart2" class="quiet-button" onClick={page.restartLesson}>
          <Icon name="repeat" />
          Restart Lesson
        </button>
        <button type="button" id="menuOptions" class="quiet-button" onClick={page.toggleOptions}>
          <Icon name="settings" />
          Choose Options
        </button>
      </div>
      <KnowledgeBox page={page} />
      <section id="learningTip">
        <h2>
          <Icon name="hint" /> {config.lessonLanguage} Learning Tip
        </h2>
        <p id="endTip">{page.learningTip}</p>
      </section>
    </main>
  );
}
