import type { ExerciseArea, LessonPage } from "../../lesson/lesson-definition.ts";
import { Icon } from "../../ui/icon.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import "./category-exercises-link.css";

/**
 * Returns what a grammar lesson without exercises of its own shows in their place. A button opens the page with the
 * exercises of the whole category.
 */
export function categoryExercisesLink(
  page: LessonPage,
  exercises: { page: number; category: string },
): ExerciseArea {
  return {
    ExerciseView: () => (
      <section id="quizBlock" class="card">
        <Icon name="practice" size={48} />
        <h2>Building Blocks Quiz</h2>
        <p>
          This quiz contains questions for all <b id="typeOfBlock">{exercises.category}</b> lessons.
        </p>
        <p>It is recommended that you take all these lessons before taking the quiz.</p>
        <p>If you are ready for the challenge, {tapOrClick} on continue below!</p>
        <button
          type="button"
          id="quizBlockContinue"
          class="button"
          onClick={() => page.openLesson(exercises.page)}
        >
          CONTINUE
        </button>
      </section>
    ),
    Banner: () => null,
    open: () => {},
    backStepsInPage: 0,
    goBack: () => {},
    leave: () => {},
  };
}
