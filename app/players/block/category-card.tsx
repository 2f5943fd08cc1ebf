import type { Exercises, LessonPage } from "../../lesson/player.ts";
import { plainText } from "../../ui/course-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import "./category-card.css";

/** Lessons whose category has two exercise pages. */
const quizPartI = [4, 5, 6, 7, 14, 15, 16];
const quizPartII = [9, 10, 11, 12, 18, 19, 20];

/** "Conectores básicos I (Basic connection words)" -> "basic connection words (part 1)" */
export function categoryName(lessonTitle: string, lessonNumber: number): string {
  const topic = plainText(lessonTitle).split("(")[1] ?? "";
  const name = topic
    .replace(/ (?:I{1,3}|IV|VI{0,3})\)/, "")
    .replaceAll(")", "")
    .trim()
    .toLowerCase();
  if (quizPartI.includes(lessonNumber)) return `${name} (part 1)`;
  return quizPartII.includes(lessonNumber) ? `${name} (part 2)` : name;
}

/** A lesson of a category has no exercises of its own: a card leads to those of the category. */
export function categoryCard(lessonTitle: string, lessonNumber: number, exercisePage: number): Exercises {
  let openOn: LessonPage | null = null;
  return {
    ExerciseView: ({ page }: { page: LessonPage }) => (
      <section id="quizBlock" class="card">
        <Icon name="practice" size={48} />
        <h2>Building Blocks Quiz</h2>
        <p>
          This&nbsp;quiz&nbsp;contains&nbsp;questions&nbsp;for&nbsp;all
          <br />
          <b id="typeOfBlock">{categoryName(lessonTitle, lessonNumber).replaceAll(" ", "\u00a0")}</b>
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
          onClick={() => page.openLesson(exercisePage)}
        >
          CONTINUE
        </button>
      </section>
    ),
    Banner: () => null,
    loadQuiz(page) {
      openOn = page;
    },
    backAction() {
      openOn?.toggleMenu();
      return true;
    },
    leave: () => {},
  };
}
