import { lessonIntroTips } from "../../../course/tips.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import type { LessonPageState } from "../lesson-page-state.ts";
import { WelcomeExerciseView } from "./welcome-exercise-view.tsx";
import "./intro-tips-view.css";

function TipPicture({ tip }: { tip: number }) {
  return (
    <picture id="slideImg" class="tip-picture">
      <source media="(orientation: portrait)" srcset={`/common/slide${tip}b.png`} width={600} height={600} />
      <img src={`/common/slide${tip}.png`} alt="" width={800} height={500} />
    </picture>
  );
}

export function IntroTipsView({ page: { tips, lesson } }: { page: LessonPageState }) {
  const tip = tips.current.value;
  const exercise = tips.welcomeExercise.value;
  const index = lesson.introTips.indexOf(tip);
  // The "Okay" button is less prominent while it would skip the welcome exercise.
  const skipsExercise =
    !!lesson.createWelcomeExercise &&
    index === 0 &&
    (exercise ? exercise.phase.value !== "known" : tips.heard.value === 0);
  return (
    <main id="slideCont" class="fades">
      {exercise ? (
        <WelcomeExerciseView exercise={exercise} />
      ) : (
        <button type="button" class="tip-card" key={tip} onClick={tips.confirm}>
          <TipPicture tip={tip} />
          <span id="slideText">
            <FormattedText text={lessonIntroTips[tip] ?? ""} />
          </span>
        </button>
      )}
      <p class="tip-dots" aria-hidden="true">
        {lesson.introTips.map((number, other) => (
          <i key={number} class={other <= index ? "on" : ""} />
        ))}
      </p>
      <button
        type="button"
        key={`${tip} ${tips.heard.value}`}
        class={`${skipsExercise ? "quiet-button" : "button"} slideBtn1 ${tips.heard.value && !skipsExercise ? "pulses" : ""}`}
        onClick={tips.confirm}
      >
        Okay
      </button>
      <button type="button" class="quiet-button slideBtn2" onClick={tips.skip}>
        Don't show me tips
      </button>
    </main>
  );
}
