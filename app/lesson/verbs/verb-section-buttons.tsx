import { courseLanguageCode } from "../../../course/course-language.ts";
import { useScrollToCurrent } from "../slides/scroll-to-current.ts";
import "./verb-section-buttons.css";

interface VerbSectionButtonsProps {
  titles: string[];
  current: number;
  id: string;
  /** Whether a title is in the course language, such as "yo" or "Hablar". Others are English, such as "Present". */
  isForeign(title: string): boolean;
  choose(section: number): void;
}

export function VerbSectionButtons({ titles, current, id, isForeign, choose }: VerbSectionButtonsProps) {
  return (
    <div id="btnWrap" class="fades-beside" ref={useScrollToCurrent(current)}>
      {titles.map((title, index) => (
        <button
          type="button"
          key={index}
          id={`${id}${index + 1}`}
          class="verbButtons"
          aria-current={index === current}
          lang={isForeign(title) ? courseLanguageCode : undefined}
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
