import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import type { MenuItem } from "../../../course/map/menus.ts";
import { CombinedPracticeRow } from "./combined-practice-row.tsx";
import type { HomeState } from "./home-state.ts";
import { LanguagePracticeRow } from "./language-practice-row.tsx";
import { LessonMenuHeader } from "./lesson-menu-header.tsx";
import { LessonMenuNotes } from "./lesson-menu-notes.tsx";
import { countRowsOfEarlierMenus, type LessonMenu } from "./lesson-menus.ts";
import { LessonsRow } from "./lessons-row.tsx";
import { PathChangeNotice } from "./path-change-notice.tsx";
import { ProgressPanel } from "./progress-panel.tsx";
import { rowHeightVariables } from "./row-height.ts";
import { TeacherPlanRows } from "./teacher-plan-rows.tsx";
import "./lesson-menu.css";

/** Small batches let the screen respond while a menu is rendered. */
const rowsPerBatch = 2;
/** Height of the closed progress panel, which covers the end of the menu. */
const progressHeight = 96;

/** The placeholder has the height of the content, and shows until that is rendered. */
interface Slot {
  placeholder: ComponentChildren;
  content: ComponentChildren;
  items?: readonly MenuItem[];
}

export function LessonMenuView({ menu, home }: { menu: LessonMenu; home: HomeState }) {
  const page = useRef<HTMLElement>(null);
  const wasOpened = useRef(false);
  const lastHeight = useRef(0);
  const [isAtEnd, setAtEnd] = useState(false);
  const [isComplete, setComplete] = useState(false);
  const filter = home.filter.choice.value;
  const plan = menu.number === 9 && home.paths.showsTeacherPlan ? home.paths.teacherPlan : null;
  // After a rating, a lesson stays in its place, even if it no longer matches the filter.
  const slots = useMemo(() => (plan ? [] : slotsOf(menu, home)), [menu, home, plan, filter]);
  const { next, hasBegun = false } = home.paths.progressOn(home.view.peek()) ?? {};
  const opensAtNext = next !== undefined && home.scroll.shouldScrollTo(next);
  const nextPlace = slots.findIndex(({ items }) => items?.some(({ lesson }) => lesson.key === next));
  // Learners who are new to a path see the notes at its top, which explain how to follow it.
  const isNextAtTop = !plan && (nextPlace < 0 || !hasBegun);

  useLayoutEffect(() => {
    if (wasOpened.current) home.scroll.toTop();
    wasOpened.current = true;
  }, [home, filter, plan]);
  const handleScroll = () => {
    const { scrollTop, scrollHeight, clientHeight } = page.current!;
    // A filter may shorten the menu, so that its end comes into view without scrolling. This must not open the progress
    // panel.
    const isShorter = scrollHeight < lastHeight.current;
    lastHeight.current = scrollHeight;
    setAtEnd(!isShorter && scrollHeight - clientHeight - scrollTop < 40);
  };

  return (
    <>
      <main
        id={`lessonMenu${menu.number}`}
        class="lessonMenus"
        aria-busy={!isComplete}
        ref={page}
        onScroll={handleScroll}
      >
        <LessonMenuHeader menu={menu} home={home} title={plan?.title} />
        {home.filter.isOn && (
          <button type="button" class="filterWarn" onClick={() => home.filter.choose("all")}>
            Showing Filtered Lessons Only <u>(Show All)</u>
          </button>
        )}
        {home.filter.isOn && !plan && slots.length === 0 && (
          <p class="none-found">No lesson in this menu matches the filter.</p>
        )}
        <PathChangeNotice menu={menu} home={home} />
        {!plan && !home.filter.isOn && <LessonMenuNotes menu={menu} home={home} />}
        <Slots
          key={filter}
          slots={slots}
          menu={menu}
          home={home}
          page={page}
          opensAt={opensAtNext ? nextPlace : null}
          startsAtTop={wasOpened.current || (opensAtNext ? isNextAtTop : home.scroll.wasLeftAtTop(menu))}
          onComplete={setComplete}
        />
        {plan && <TeacherPlanRows plan={plan} home={home} />}
      </main>
      {isComplete && !plan && <ProgressPanel menu={menu} home={home} isOpen={isAtEnd} />}
    </>
  );
}

interface SlotsProps {
  slots: readonly Slot[];
  menu: LessonMenu;
  home: HomeState;
  page: { current: HTMLElement | null };
  /**
   * The row to scroll to when the menu opens. -1 stands for the next lesson of a teacher's plan, null for the position
   * at which the learner left the menu.
   */
  opensAt: number | null;
  /** A menu that opens further down first renders placeholders for all rows, so that it is tall enough to scroll. */
  startsAtTop: boolean;
  onComplete(isComplete: boolean): void;
}

/** Renders the rows in both directions, from the position at which the menu opens. */
function Slots({ slots, menu, home, page, onComplete, ...options }: SlotsProps) {
  const [startsAtTop] = useState(options.startsAtTop);
  const list = useRef<HTMLDivElement>(null);
  const [{ from, to }, setRange] = useState({ from: 0, to: 0 });
  // Which rows are visible, and so are rendered first, is known only when the menu has scrolled to its position.
  const isScrolled = startsAtTop || to > 0;

  useLayoutEffect(() => {
    const scroller = page.current!;
    home.scroll.scroller = scroller;
    if (startsAtTop) return;
    const rows = [...list.current!.children] as HTMLElement[];
    if (options.opensAt === null) scroller.scrollTop = home.scroll.menuTop(menu, () => scroller.scrollHeight);
    else {
      const next =
        rows[options.opensAt] ?? scroller.querySelector(".up-next")?.closest<HTMLElement>(".Lsection");
      const isInSight = next && bottomOf(next) < scroller.clientHeight - progressHeight;
      if (!isInSight) next?.scrollIntoView({ block: "center" });
    }
    const top = scroller.scrollTop;
    const inSight = rows.filter((row) => bottomOf(row) > top && row.offsetTop < top + scroller.clientHeight);
    const first = Math.max(0, rows.indexOf(inSight[0]!));
    setRange({ from: first, to: first + Math.max(1, inSight.length) });
  }, []);

  useEffect(() => {
    const isComplete = from === 0 && to >= slots.length;
    onComplete(isComplete);
    if (isComplete || !isScrolled) return;
    home.platform.scope.after("fill more rows", 0, () =>
      setRange({ from: Math.max(0, from - rowsPerBatch), to: to + rowsPerBatch }),
    );
  }, [home, slots, from, to, isScrolled, onComplete]);

  const places = startsAtTop ? slots.slice(0, to) : slots;
  return (
    <div class="lesson-rows insideMenu" ref={list}>
      {places.map(({ placeholder, content }, place) => (place >= from && place < to ? content : placeholder))}
    </div>
  );
}

const bottomOf = (row: HTMLElement) => row.offsetTop + row.offsetHeight;

function slotsOf(menu: LessonMenu, home: HomeState): Slot[] {
  let index = countRowsOfEarlierMenus(menu);
  const fixedSlot = (content: ComponentChildren): Slot => ({ placeholder: content, content });
  const emptyRow = (key: string, items: readonly MenuItem[]) => (
    <section key={key} class="Lsection" style={rowHeightVariables(items)} />
  );
  const chapters = menu.chapters.flatMap(({ title, subtitle, rows }) => {
    const slots = rows.flatMap((row, place): Slot[] => {
      const key = `${title}${place}`;
      if (row === "practice") {
        return home.filter.isOn
          ? []
          : [fixedSlot(<LanguagePracticeRow key={key} index={place} home={home} />)];
      }
      index += 1;
      const items = home.filter.itemsOf(row.items);
      if (items.length === 0) return [];
      return [
        {
          placeholder: emptyRow(key, items),
          content: <LessonsRow key={key} row={row} items={items} index={index - 1} home={home} />,
          items,
        },
      ];
    });
    if (!title || slots.length === 0) return slots;
    const heading = (
      <header key={title} class="chapter-title">
        <h2>{title}</h2>
        <p>{subtitle}</p>
      </header>
    );
    return [fixedSlot(heading), ...slots];
  });
  if (menu.combined.length === 0 || home.filter.isOn) return chapters;
  return [...chapters, fixedSlot(<CombinedPracticeRow key="combined" menu={menu} home={home} />)];
}
