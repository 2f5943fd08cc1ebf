import { tipSlides } from "../../course/tips.ts";
import { CourseText } from "../ui/course-text.tsx";
import { Icon, type IconName } from "../ui/icon.tsx";
import type { LessonScreen } from "./page.ts";
import "./tip-slides.css";

type ScreenPart = "settings" | "sections" | "picture" | "sentence" | "circles";

/** The part of the lesson screen that each tip is about; a sign where it is about none. */
const subjects: Record<number, ScreenPart | { sign: IconName }> = {
  1: { sign: "trophy" },
  2: "circles",
  3: "sentence",
  4: "settings",
  5: { sign: "path" },
  6: "sections",
  7: "sections",
  8: "sentence",
  9: "settings",
  10: "sections",
  11: "picture",
  12: "sentence",
  13: "circles",
  14: "settings",
  15: { sign: "headphones" },
  16: "circles",
};

/** A small lesson screen on which one part lights up. */
function TipPicture({ slide }: { slide: number }) {
  const subject = subjects[slide] ?? { sign: "hint" };
  if (typeof subject === "object") {
    return (
      <span id="slideImg">
        <Icon name={subject.sign} size={72} />
      </span>
    );
  }
  return (
    <span id="slideImg" class="small-screen" data-lit={subject}>
      <span class="settings">
        <Icon name="settings" size={18} />
      </span>
      <span class="sections">
        <i />
        <i />
        <i />
      </span>
      <span class="picture">
        <Icon name="speaker" size={30} />
      </span>
      <span class="sentence">
        <i />
        <b />
        <i />
      </span>
      <span class="circles">
        <i />
        <i />
        <i />
        <i />
      </span>
    </span>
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
