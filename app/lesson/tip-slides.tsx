import { tipSlides } from "../../course/tips.ts";
import { CourseText } from "../ui/course-text.tsx";
import { Icon, type IconName } from "../ui/icon.tsx";
import type { LessonScreen } from "./page.ts";
import "./tip-slides.css";

/** What each tip is about. */
const subjects: Record<number, IconName> = {
  1: "trophy",
  2: "repeat",
  3: "star",
  4: "settings",
  5: "path",
  6: "book",
  7: "menu",
  8: "speaker",
  9: "settings",
  10: "menu",
  11: "speaker",
  12: "star",
  13: "next",
  14: "settings",
  15: "headphones",
  16: "down",
};

export function TipSlides({ page }: { page: LessonScreen }) {
  const slide = page.currSlide.value;
  const place = page.player.tipSlides.indexOf(slide);
  return (
    <main id="slideCont">
      <div class="tip-card" key={slide}>
        <span id="slideImg">
          <Icon name={subjects[slide] ?? "hint"} size={72} />
        </span>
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
