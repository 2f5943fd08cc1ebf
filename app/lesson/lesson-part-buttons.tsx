import { courseLang } from "../../course/config.ts";
import { useScrollToCurrent } from "./scroll-to-current.ts";
import "./lesson-part-buttons.css";

interface LessonPartButtonsProps {
  titles: string[];
  /** Index of the part that shows. */
  current: number;
  /** Their ids are this and a number from 1. */
  id: string;
  choose(part: number): void;
}

/** "yo", "(él/ella/usted)". Tenses are named in English, and have capitals. */
const isPerson = (title: string) => /^\(?\p{Ll}/u.test(title);

/**
 * The parts of a verb lesson, in a strip that keeps the current one in sight. Those of the same person are told apart
 * by a number.
 */
export function LessonPartButtons({ titles, current, id, choose }: LessonPartButtonsProps) {
  return (
    <div id="btnWrap" class="fades-beside" ref={useScrollToCurrent(current)}>
      {titles.map((title, index) => (
        <button
          type="button"
          key={index}
          id={`${id}${index + 1}`}
          class="verbButtons"
          aria-current={index === current}
          lang={isPerson(title) ? courseLang : undefined}
          onClick={() => choose(index)}
        >
          {title}
          {titles.indexOf(title) !== titles.lastIndexOf(title) && (
            <small> {titles.slice(0, index + 1).filter((other) => other === title).length}</small>
          )}
        </button>
      ))}
    </div>
  );
}
