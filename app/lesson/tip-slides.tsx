import { tipSlides } from "../../course/tips.ts";
import { CourseText } from "../ui/course-text.tsx";
import type { LessonScreen } from "./page.ts";
import "./tip-slides.css";

/** On a narrow page the person who points at something stands aside. */
function TipPicture({ slide }: { slide: number }) {
  return (
    <picture id="slideImg">
      <source media="(max-width: 549px)" srcset={`/common/slide${slide}b.png`} width={600} height={600} />
      <img src={`/common/slide${slide}.png`} alt="" width={800} height={500} />
    </picture>
  );
}

export function TipSlides({ page }: { page: LessonScreen }) {
  const slide = page.slide.value;
  const place = page.player.tipSlides.indexOf(slide);
  return (
    <main id="slideCont">
      <div class="tip-card" key={slide}>
        <TipPicture slide={slide} />
        <p id="slideText">
          <CourseText text={tipSlides[slide] ?? ""} />
        </p>
      </div>
      <p class="tip-dots" aria-hidden="true">
        {page.player.tipSlides.map((number, index) => (
          <i key={number} class={index <= place ? "on" : ""} />
        ))}
      </p>
      <button
        type="button"
        key={page.tipsHeard.value}
        class={`button slideBtn1 ${page.tipsHeard.value ? "pulses" : ""}`}
        onClick={page.confirmSlide}
      >
        Okay
      </button>
      <button type="button" class="quiet-button slideBtn2" onClick={page.skipSlides}>
        Don't show me tips
      </button>
    </main>
  );
}
