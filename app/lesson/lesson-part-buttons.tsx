import { courseLang } from "../../course/config.ts";
import { useScrollToCurrent } from "./scroll-to-current.ts";
import "./lesson-part-buttons.css";

interface LessonPartButtonsProps {
  titles: string[];
  current: number;
  /** Prefix of the buttons' element ids, which are numbered from 1. */
  id: string;
  choose(part: number): void;
}

/** Whether a title is a foreign pronoun, such as "yo" or "(él/ella/usted)", and not the English name of a tense. */
const isPronoun = (title: string) => /^\(?\p{Ll}/u.test(title);

/**
 * Buttons for the parts of a verb lesson, in a strip that scrolls to the current part. Parts with the same title get a
 * number.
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
          lang={isPronoun(title) ? courseLang : undefined}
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
