import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import type { MenuItem } from "../../../../course/map/menus.ts";
import { practiceBreak } from "../../../../course/map/recommended-paths.ts";
import type { HomeState } from "../home-state.ts";
import { CourseUpdateNotice } from "../panels/course-update-notice.tsx";
import { CombinedPracticeRow } from "./combined-practice-row.tsx";
import { LanguagePracticeRow } from "./language-practice-row.tsx";
import { LessonMenuHeader } from "./lesson-menu-header.tsx";
import { LessonMenuIntroduction } from "./lesson-menu-introduction.tsx";
import { LessonMenuProgress } from "./lesson-menu-progress.tsx";
import { countRowsOfEarlierMenus, type LessonMenu } from "./lesson-menus.ts";
import { LessonsRow } from "./lessons-row.tsx";
import { rowHeightVariables } from "./row-height-variables.ts";
import { TeacherPlanRows } from "./teacher-plan-rows.tsx";
import "./lesson-menu-view.css";

/** The number of rows that are rendered at once. It is small, so that the screen responds to taps in between. */
const rowsPerBatch = 2;
const closedProgressPanelHeight = 96;

/** A part of the menu. An empty placeholder of the same height stands in until the content is rendered. */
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
  // Computed again when the filter changes, but not after a new knowledge level. Otherwise the lesson could
  // disappear while the learner taps its stars.
  const slots = useMemo(() => (plan ? [] : slotsOf(menu, home)), [menu, home, plan, filter]);
  const { next, hasBegun = false } = home.paths.progressOn(home.view.peek()) ?? {};
  const opensAtNext = next !== undefined && home.scroll.opensAtNextLesson(next);
  const nextLessonSlot = slots.findIndex(({ items }) => items?.some(({ lesson }) => lesson.key === next));
  // A path opens at its next lesson, unless the filter hides that lesson. A new path opens at its top, where
  // an introduction explains it.
  const pathOpensAtTop = !plan && (nextLessonSlot < 0 || !hasBegun);

  useLayoutEffect(() => {
    if (wasOpened.current) home.scroll.toTop();
    wasOpened.current = true;
  }, [home, filter, plan]);
  const handleScroll = ({ currentTarget }: { currentTarget: HTMLElement }) => {
    const { scrollTop, scrollHeight, clientHeight } = currentTarget;
    // The progress panel opens when the learner scrolls to the end of the menu, but not when a filter has
    // shortened the menu.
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
        <CourseUpdateNotice menu={menu} home={home} />
        {!plan && !home.filter.isOn && <LessonMenuIntroduction menu={menu} home={home} />}
        <Slots
          key={filter}
          slots={slots}
          menu={menu}
          home={home}
          page={page}
          opensAtNext={opensAtNext}
          nextLessonSlot={nextLessonSlot}
          startsAtTop={wasOpened.current || (opensAtNext ? pathOpensAtTop : home.scroll.wasLeftAtTop(menu))}
          onComplete={setComplete}
        />
        {plan && <TeacherPlanRows plan={plan} home={home} />}
      </main>
      {isComplete && !plan && <LessonMenuProgress menu={menu} home={home} isOpen={isAtEnd} />}
    </>
  );
}

interface SlotsProps {
  slots: readonly Slot[];
  menu: LessonMenu;
  home: HomeState;
  page: { current: HTMLElement | null };
  /** Whether the menu scrolls to the next lesson when it opens, not to where the learner left it. */
  opensAtNext: boolean;
  /** Index of the slot with the next lesson of the path, or -1 if this menu doesn't show it. */
  nextLessonSlot: number;
  startsAtTop: boolean;
  onComplete(isComplete: boolean): void;
}

/** Renders the visible rows first, then a few more at a time above and below them. */
function Slots({ slots, menu, home, page, onComplete, ...options }: SlotsProps) {
  const [startsAtTop] = useState(options.startsAtTop);
  const list = useRef<HTMLDivElement>(null);
  const [{ from, to }, setRange] = useState({ from: 0, to: 0 });
  const isScrolled = startsAtTop || to > 0;

  useLayoutEffect(() => {
    const scroller = page.current!;
    home.scroll.scroller = scroller;
    if (startsAtTop) return;
    const rows = [...list.current!.children] as HTMLElement[];
    if (!options.opensAtNext) scroller.scrollTop = home.scroll.menuTop(menu, () => scroller.scrollHeight);
    else {
      const next =
        rows[options.nextLessonSlot] ?? scroller.querySelector(".up-next")?.closest<HTMLElement>(".Lsection");
      const isInSight = next && bottomOf(next) < scroller.clientHeight - closedProgressPanelHeight;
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

  // A menu that opens further down needs all placeholders, or it would be too short to scroll there.
  const shownSlots = startsAtTop ? slots.slice(0, to) : slots;
  return (
    <div class="lesson-rows insideMenu" ref={list}>
      {shownSlots.map(({ placeholder, content }, index) =>
        index >= from && index < to ? content : placeholder,
      )}
    </div>
  );
}

const bottomOf = (row: HTMLElement) => row.offsetTop + row.offsetHeight;

function slotsOf(menu: LessonMenu, home: HomeState): Slot[] {
  let scrollKey = countRowsOfEarlierMenus(menu);
  let breaks = 0;
  const fixedSlot = (content: ComponentChildren): Slot => ({ placeholder: content, content });
  const emptyRow = (key: string, items: readonly MenuItem[]) => (
    <section key={key} class="Lsection" style={rowHeightVariables(items)} />
  );
  const chapters = menu.chapters.flatMap(({ title, subtitle, rows }) => {
    const slots = rows.flatMap((row, index): Slot[] => {
      const key = `${title}${index}`;
      if (row === practiceBreak) {
        return home.filter.isOn
          ? []
          : [fixedSlot(<LanguagePracticeRow key={key} index={breaks++} home={home} />)];
      }
      scrollKey += 1;
      const items = home.filter.itemsOf(row.items);
      if (items.length === 0) return [];
      return [
        {
          placeholder: emptyRow(key, items),
          content: <LessonsRow key={key} row={row} items={items} scrollKey={scrollKey - 1} home={home} />,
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
