import { courseLanguageCode } from "../../course/config.ts";
import { useScrollToCurrent } from "./scroll-to-current.ts";
import "./verb-section-buttons.css";

interface VerbSectionButtonsProps {
  titles: string[];
  current: number;
  id: string;
  choose(section: number): void;
}

/** Whether a title is a pronoun, such as "yo" or "(él/ella/usted)". Other titles are English names of tenses. */
const isPronoun = (title: string) => /^\(?\p{Ll}/u.test(title);

export function VerbSectionButtons({ titles, current, id, choose }: VerbSectionButtonsProps) {
  return (
    <div id="btnWrap" class="fades-beside" ref={useScrollToCurrent(current)}>
      {titles.map((title, index) => (
        <button
          type="button"
          key={index}
          id={`${id}${index + 1}`}
          class="verbButtons"
          aria-current={index === current}
          lang={isPronoun(title) ? courseLanguageCode : undefined}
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
