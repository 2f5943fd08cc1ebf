/*
 * Shows one row of a menu as a strip of lessons that scrolls sideways, with a title and a practice
 * button if the row has a title. When the strip appears, it moves to the next lesson if that would
 * be out of sight, or else to the position that the scroll memory holds. Scrolling writes the
 * position back after a short wait. The practice button either opens the exercises at once or
 * first puts a question in the home screen's panel.
 */
import { useLayoutEffect, useRef } from "preact/hooks";
import { courseLanguageCode } from "../../../../course/course-language.ts";
import type { MenuItem, MenuRow } from "../../../../course/map/menus.ts";
import { Icon } from "../../../ui/icon.tsx";
import type { HomeState } from "../home-state.ts";
import { LessonItem } from "./lesson-item.tsx";
import { rowsOfMenu } from "./lesson-menus.ts";
import { rowHeightVariables } from "./row-height-variables.ts";
import { practiceOfRow, titlesOfPracticedRows } from "./row-practice.ts";
import "./lessons-row.css";

interface RowProps {
  /**
   * The complete row, whatever the filter says. The practice button works with this one, so
   * filtering doesn't change its exercises.
   */
  row: MenuRow;
  /** The lessons of the row that match the filter. */
  items: readonly MenuItem[];
  /**
   * The row's scroll position is stored under this number, which is unique among all menus. Rows of a teacher's plan
   * have negative numbers.
   */
  scrollKey: number;
  home: HomeState;
  /**
   * Rows of a teacher's plan use this to dim lessons that the filter would otherwise remove.
   */
  opacityOf?(item: MenuItem): number | undefined;
}

export function LessonsRow({ row, items, scrollKey, home, opacityOf }: RowProps) {
  const strip = useRef<HTMLDivElement>(null);
  // A layout effect runs before the browser paints, so the strip doesn't visibly jump. It runs
  // again when the filter changes the items.
  useLayoutEffect(() => {
    const next = strip.current!.querySelector<HTMLElement>(".up-next");
    // With a strip 360 pixels wide, a next lesson at 300 that is 120 wide ends at 420, so the
    // strip scrolls to 300. A lesson that ends at 360 or before leaves the choice to the stored
    // position.
    if (next && next.offsetLeft + next.offsetWidth > strip.current!.clientWidth) {
      strip.current!.scrollLeft = next.offsetLeft;
      return;
    }
    // Rows of one or two lessons neither restore nor save a position. A stored 0 needs no
    // scrolling either.
    const left = items.length > 2 && home.scroll.rowScrollLeft(scrollKey);
    if (left) strip.current!.scrollLeft = left;
  }, [home, scrollKey, items]);
  const saveScroll = () =>
    home.platform.scope.after(`row ${scrollKey}`, 200, () => {
      // The row may have left the page during the 200 milliseconds. Its ref is null then, and
      // nothing is saved.
      if (items.length > 2 && strip.current) home.scroll.saveRow(scrollKey, strip.current.scrollLeft);
    });
  const classes = ["Lsection", row.isTravelStory && "Lstory", !row.title && "untitled"]
    .filter(Boolean)
    .join(" ");
  return (
    <section class={classes} style={rowHeightVariables(items)}>
      {row.title && (
        <header>
          <h2 class="sectionTitle">
            {/* Only rows of key verbs have a subtitle: "ESTAR, to be (currently)". */}
            <span lang={row.subtitle && courseLanguageCode}>{row.title}</span>
            {row.subtitle && <small>{row.subtitle}</small>}
          </h2>
          <RowPracticeButton row={row} home={home} />
        </header>
      )}
      <div class="lesson-strip" ref={strip} onScroll={saveScroll} onFocusIn={scrollToFocusedLesson}>
        {items.map((item, index) => (
          <LessonItem
            key={item.lesson.key + index}
            item={item}
            home={home}
            isInTeacherPlan={scrollKey < 0}
            opacity={opacityOf?.(item)}
          />
        ))}
      </div>
    </section>
  );
}

/** Browsers don't scroll to a lesson that is partly visible already. */
function scrollToFocusedLesson({ target }: FocusEvent): void {
  const control = target as HTMLElement;
  // A mouse click on a lesson usually doesn't match `:focus-visible`, so the strip stays still
  // under the pointer. The focused control must stand inside an `article`.
  if (control.matches(":focus-visible"))
    control.closest("article")!.scrollIntoView({ block: "nearest", inline: "nearest" });
}

function RowPracticeButton({ row, home }: { row: MenuRow; home: HomeState }) {
  const exercises = practiceOfRow(row);
  // Rows without a list of exercises need at least two available lessons with questions from one
  // module to get a button.
  if (!exercises) return null;
  // The numbers travel as one text: 3, 4 and 7 become "3-4-7". The lesson number 0 stands beside
  // them because there is no single lesson.
  const open = () =>
    home.opener.leaveFor({ module: exercises.module, lesson: 0 }, { lessons: exercises.lessons.join("-") });
  // Passes `open` along instead of calling it, so nothing opens before the learner answers. Only
  // rows with their own `exercises` come here. Rows of a teacher's plan have none, so `home.menu`
  // isn't read for them.
  const ask = () => {
    home.panel.value = { question: titlesOfPracticedRows(row, rowsOfMenu(home.menu!)), open };
  };
  return (
    <button
      type="button"
      class="gq"
      title="RANDOM QUESTIONS FROM THE CATEGORY"
      onClick={row.exercises ? ask : open}
    >
      <Icon name="practice" size={18} />
      Practice
    </button>
  );
}
