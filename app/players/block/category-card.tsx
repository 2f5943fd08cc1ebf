import type { Exercises, LessonPage } from "../../lesson/player.ts";
import { Icon } from "../../ui/icon.tsx";
import "./category-card.css";

/** A lesson of a category has no exercises of its own: a card leads to those of the category. */
export function categoryCard(page: LessonPage, asked: { page: number; category: string }): Exercises {
  return {
    ExerciseView: () => (
      <section id="quizBlock" class="card">
        <Icon name="practice" size={48} />
        <h2>Building Blocks Quiz</h2>
        <p>
          This&nbsp;quiz&nbsp;contains&nbsp;questions&nbsp;for&nbsp;all
          <br />
          <b id="typeOfBlock">{asked.category.replaceAll(" ", "\u00a0")}</b>
          &nbsp;lessons.
        </p>
        <p>
          It&nbsp;is&nbsp;recommended&nbsp;that&nbsp;you&nbsp;take&nbsp;all
          <br />
          these&nbsp;lessons&nbsp;before&nbsp;taking&nbsp;the&nbsp;quiz.
        </p>
        <p>If you are ready for the challenge, click on continue below!</p>
        <button
          type="button"
          id="quizBlockContinue"
          class="button"
          onClick={() => page.openLesson(asked.page)}
        >
          CONTINUE
        </button>
      </section>
    ),
    Banner: () => null,
    open: () => {},
    backAction() {
      page.toggleMenu();
      return true;
    },
    leave: () => {},
  };
}
