import { courseLanguageCode } from "../../../course/course-language.ts";
import { useScrollToCurrent } from "../slides/scroll-to-current.ts";
import "./verb-section-buttons.css";

/** Returns 2 for the second of several buttons with the same title. Undefined if no other button has this title. */
function numberAmongEqual(titles: readonly string[], index: number): number | undefined {
  const isEqual = (title: string) => title === titles[index];
  return titles.filter(isEqual).length > 1 ? titles.slice(0, index + 1).filter(isEqual).length : undefined;
}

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
          data-number={numberAmongEqual(titles, index)}
          onClick={() => choose(index)}
        >
          {title}
        </button>
      ))}
    </div>
  );
}
