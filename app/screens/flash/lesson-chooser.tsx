import type { Lesson } from "../../../course/lessons.ts";
import { moduleKeys, modules } from "../../../course/modules.ts";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { codeOfLesson } from "./card-filters.ts";
import type { FlashScreen } from "./flash-screen.ts";
import "../../ui/long-panel.css";
import "./lesson-chooser.css";

export function LessonChooser({ screen }: { screen: FlashScreen }) {
  const lessons = screen.lessons.value;
  const codes = lessons.map(codeOfLesson);
  return (
    <ModalPanel id="flashChoose" title="Choose your lessons" onClose={screen.closePanel}>
      <p class="flNote">Only cards of the lessons ticked here are shown.</p>
      <div class="fl-all">
        <button
          type="button"
          id="allAdd"
          class="quiet-button"
          title="Add all categories"
          onClick={() => screen.chooseLessons(codes, true)}
        >
          Add All
        </button>
        <button
          type="button"
          id="allRem"
          class="quiet-button"
          title="Remove all categories"
          onClick={() => screen.chooseLessons(codes, false)}
        >
          Remove All
        </button>
      </div>
      {moduleKeys.map((module) => {
        const own = lessons.filter((lesson) => lesson.module === module);
        if (own.length === 0) return null;
        return (
          <section key={module} style={`--accent: var(${modules[module].accent})`}>
            <h3 class="uModule">{modules[module].title}</h3>
            {own.map((lesson, index) => (
              <LessonCheckbox
                key={lesson.key}
                screen={screen}
                lesson={lesson}
                isFirst={lesson.row !== own[index - 1]?.row}
              />
            ))}
          </section>
        );
      })}
      <p class="flMoreCards">Cards that you add in other lessons will bring them here.</p>
    </ModalPanel>
  );
}

function LessonCheckbox({
  screen,
  lesson,
  isFirst,
}: {
  screen: FlashScreen;
  lesson: Lesson;
  isFirst: boolean;
}) {
  const code = codeOfLesson(lesson);
  const [first, second] = lesson.caption;
  const isOn = screen.chosenCodes.value.includes(code);
  return (
    <>
      {isFirst && <h4 class="ft">{lesson.row}</h4>}
      <label class={`fl ${code} ${isOn ? "fON" : ""}`}>
        <input type="checkbox" checked={isOn} onChange={() => screen.chooseLessons([code], !isOn)} />
        <span>
          {first} {second && <small>{second}</small>}
        </span>
      </label>
    </>
  );
}
