import type { MenuItem } from "../../../course/map/menus.ts";
import { lessonAt } from "../../../course/map.ts";
import { starsOf } from "../../progress/stars.ts";
import { Medal } from "../../ui/medal.tsx";
import { Picture } from "../../ui/picture.tsx";
import type { Home } from "./home.ts";
import { medalFor, percentageOf } from "./standing.ts";
import "./lesson-item.css";

/** A lesson in a menu: a tap opens it, a tap on its stars rates it. */
export function LessonItem({ item, home, opacity }: { item: MenuItem; home: Home; opacity?: number }) {
  const { lesson, caption } = item;
  const { key, module, number, kind } = lesson;
  // Scores can't change while this screen stands; stars can, and their strip follows them.
  const percentage = percentageOf(home.standing.peek(), lesson);
  const medal = medalFor(percentage);
  const [first, second] = caption;
  return (
    <article
      class={`lessonItems L${key}${kind === "both" ? "" : ` ${kind}`}`}
      style={{ "--accent": `var(--${module})`, opacity }}
    >
      <button type="button" onClick={() => home.loadLesson(lesson)}>
        <Picture path={`screens/${key}.jpg`} sign={number} lazy />
        <strong>{first}</strong>
        {second && <span>{second}</span>}
      </button>
      {medal && (
        <span class={`Lmedals ${module}Medal${number}`}>
          <Medal kind={medal} size={34} />
        </span>
      )}
      <footer>
        {kind !== "quizOnly" && <StarStrip lessonKey={key} home={home} />}
        {kind !== "noQuiz" && (
          <span class="Lscores">
            <span class={`${module}Score${number}`}>{percentage}%</span>
          </span>
        )}
      </footer>
    </article>
  );
}

function StarStrip({ lessonKey, home }: { lessonKey: MenuItem["lesson"]["key"]; home: Home }) {
  const lesson = lessonAt(lessonKey);
  const { module, number } = lesson;
  const level = starsOf(home.standing.value.stars[module], number);
  const rate = (event: MouseEvent & { currentTarget: HTMLElement }) => {
    const { left, width } = event.currentTarget.getBoundingClientRect();
    // A key press has no place on the strip: it adds a star.
    const isKey = event.detail === 0;
    const band = Math.floor(((event.clientX - left) / width) * 4) + 1;
    home.changeStars(lesson, isKey ? (level % 4) + 1 : Math.min(4, Math.max(1, band)));
  };
  return (
    <button
      type="button"
      class={`Lstars ${module}Star${number}`}
      style={`--level: ${level}`}
      aria-label={`${level} of 4 stars`}
      onClick={rate}
    />
  );
}
