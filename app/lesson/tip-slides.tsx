import { tipSlides } from "../../course/tips.ts";
import { CourseText } from "../ui/course-text.tsx";
import type { LessonPageState } from "./page-state.ts";
import { WelcomeExerciseView } from "./welcome-exercise-view.tsx";
import "./tip-slides.css";

function TipPicture({ slide }: { slide: number }) {
  return (
    <picture id="slideImg" class="tip-picture">
      <source
        media="(orientation: portrait)"
        srcset={`/common/slide${slide}b.png`}
        width={600}
        height={600}
      />
      <img src={`/common/slide${slide}.png`} alt="" width={800} height={500} />
    </picture>
  );
}

export function TipSlides({ page: { tips, lesson } }: { page: LessonPageState }) {
  const slide = tips.slide.value;
  const exercise = tips.welcomeExercise.value;
  const place = lesson.tipSlides.indexOf(slide);
  // Until the learner has tried the first word, the "Okay" button is less prominent, because it would skip the exercise
  // with that word.
  const isTrying = exercise ? exercise.phase.value !== "known" : tips.heard.value === 0;
  const isExerciseToCome = !!lesson.createWelcomeExercise && place === 0 && isTrying;
  return (
    <main id="slideCont" class="fades">
      {exercise ? (
        <WelcomeExerciseView exercise={exercise} />
      ) : (
        <button type="button" class="tip-card" key={slide} onClick={tips.confirm}>
          <TipPicture slide={slide} />
          <span id="slideText">
            <CourseText text={tipSlides[slide] ?? ""} />
          </span>
        </button>
      )}
      <p class="tip-dots" aria-hidden="true">
        {lesson.tipSlides.map((number, index) => (
          <i key={number} class={index <= place ? "on" : ""} />
        ))}
      </p>
      <button
        type="button"
        key={`${slide} ${tips.heard.value}`}
        class={`${isExerciseToCome ? "quiet-button" : "button"} slideBtn1 ${tips.heard.value && !isExerciseToCome ? "pulses" : ""}`}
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
