import { courseLanguage } from "../../course/course-language.ts";
import { takenLessonKeys } from "../progress/scores.ts";
import type { LessonPlace } from "../screen-addresses.ts";
import { Icon } from "../ui/icon.tsx";
import { Sparks } from "../ui/sparks.tsx";
import { pickLearningTip } from "./learning-tip.ts";
import type { LessonPageState } from "./lesson-page-state.ts";
import { menuEntries } from "./navigation-menu-entries.ts";
import { LessonKnowledgeLevelButton } from "./panels.tsx";
import "./end-screen.css";

export function EndScreen({ page }: { page: LessonPageState }) {
  const { lesson, recommendedNext } = page;
  const { exercises } = menuEntries(lesson, null);
  const hasTaken = (place: LessonPlace) =>
    (place.module === lesson.module && place.lesson === lesson.lessonNumber) ||
    takenLessonKeys(page.learner).has(`${place.module}${place.lesson}`);
  const look = (way: typeof recommendedNext) =>
    way === recommendedNext ? "menuBox2 button way-on" : "menuBox2 quiet-button";
  return (
    <main id="endWrap" class="fades">
      <div class="end-picture">
        {lesson.coverPicture && <img src={lesson.coverPicture} alt="" width={800} height={500} />}
        <span class="end-tick">
          <Icon name="check" size={40} />
        </span>
        <Sparks />
      </div>
      <h1 class="sentence-case">LESSON COMPLETED</h1>
      <div class="end-ways">
        <button
          type="button"
          id="menuQuiz2"
          class={look("exercises")}
          disabled={exercises.disabled}
          onClick={() => page.openExercises()}
        >
          <Icon name="practice" />
          {exercises.label}
        </button>
        <button type="button" id="menuNext2" class={look("next")} onClick={page.navigation.nextLesson}>
          <Icon name="next" />
          Next Lesson
        </button>
        <button type="button" id="menuRestart2" class="menuBox2 quiet-button" onClick={page.restartLesson}>
          <Icon name="repeat" />
          Restart Lesson
        </button>
        <button
          type="button"
          id="menuOptions"
          class="menuBox2 quiet-button"
          onClick={page.panels.toggleSettings}
        >
          <Icon name="settings" />
          Choose Options
        </button>
      </div>
      <LessonKnowledgeLevelButton page={page} />
      <section id="learningTip">
        <h2>
          <Icon name="hint" size={20} /> {courseLanguage} Learning Tip
        </h2>
        <p id="endTip">{pickLearningTip(page.learningTipChance, hasTaken)}</p>
      </section>
    </main>
  );
}
