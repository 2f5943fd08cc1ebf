import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { CombinedExercises } from "./combined-exercises.tsx";
import { filteredItems, lessonFilters } from "./filters.ts";
import type { Home, PlanChoice } from "./home.ts";
import { firstRowOf, type LessonMenu, type Opener } from "./lesson-menus.ts";
import { LessonRow } from "./lesson-row.tsx";
import { MenuNotes } from "./menu-notes.tsx";
import { Notice } from "./notice.tsx";
import { PracticeRow } from "./practice-row.tsx";
import { ProgressPanel } from "./progress-panel.tsx";
import { TeacherPlanRows } from "./teacher-plan.tsx";
import "./lesson-menu.css";

/** Rows are filled a few at a time, so that the screen answers meanwhile. */
const rowsPerPiece = 2;

/** A row of the menu: its place, and what is shown there once it is filled. */
interface Slot {
  empty: ComponentChildren;
  filled: ComponentChildren;
}

export function LessonMenuView({ menu, home }: { menu: LessonMenu; home: Home }) {
  const page = useRef<HTMLElement>(null);
  const isOpened = useRef(false);
  const heightSeen = useRef(0);
  const [isAtEnd, setAtEnd] = useState(false);
  const [isWhole, setWhole] = useState(false);
  const filter = home.filter.value;
  const plan = menu.number === 9 && home.showsTeacherPlan ? home.teacherPlan : null;
  // The slots are made anew only for another filter: rating a lesson leaves it where it stands.
  const slots = useMemo(() => (plan ? [] : slotsOf(menu, home)), [menu, home, plan, filter]);

  useEffect(() => {
    isOpened.current = true;
  }, []);
  const followScroll = () => {
    const { scrollTop, scrollHeight, clientHeight } = page.current!;
    // Fewer lessons bring the end up by themselves: nobody scrolled to it.
    const isShorter = scrollHeight < heightSeen.current;
    heightSeen.current = scrollHeight;
    setAtEnd(!isShorter && scrollHeight - clientHeight - scrollTop < 40);
  };

  return (
    <>
      <main
        id={`lessonMenu${menu.number}`}
        class="lessonMenus"
        aria-busy={!isWhole}
        ref={page}
        onScroll={followScroll}
      >
        <MenuHeader menu={menu} home={home} title={plan?.title} />
        {home.isFiltered && (
          <button type="button" class="filterWarn" onClick={() => home.chooseFilter("all")}>
            Showing Filtered Lessons Only <u>(Show All)</u>
          </button>
        )}
        {home.isFiltered && !plan && slots.length === 0 && (
          <p class="none-found">No lesson in this menu matches the filter.</p>
        )}
        <Notice menu={menu} home={home} />
        {!plan && !home.isFiltered && <MenuNotes menu={menu} home={home} />}
        <Slots
          key={filter}
          slots={slots}
          menu={menu}
          home={home}
          page={page}
          startsAtTop={isOpened.current || home.scroll.isLeftAtTop(menu)}
          onWhole={setWhole}
        />
        {plan && <TeacherPlanRows plan={plan} home={home} />}
      </main>
      {isWhole && !plan && <ProgressPanel menu={menu} home={home} isOpen={isAtEnd} />}
    </>
  );
}

interface SlotsProps {
  slots: readonly Slot[];
  menu: LessonMenu;
  home: Home;
  page: { current: HTMLElement | null };
  /** Otherwise the menu opens where it was left, and needs its full height for it. */
  startsAtTop: boolean;
  onWhole(isWhole: boolean): void;
}

/** Fills the slots from the place where the menu opens, upwards and downwards. */
function Slots({ slots, menu, home, page, onWhole, ...options }: SlotsProps) {
  const [startsAtTop] = useState(options.startsAtTop);
  const list = useRef<HTMLDivElement>(null);
  const [{ from, to }, setRange] = useState({ from: 0, to: 0 });

  useLayoutEffect(() => {
    const scroller = page.current!;
    home.scroll.scroller = scroller;
    if (startsAtTop) return;
    const top = home.scroll.menuTop(menu, () => scroller.scrollHeight);
    scroller.scrollTop = top;
    const first = firstRowBelow(top, list.current!);
    setRange({ from: first, to: first + rowsPerPiece });
  }, []);

  useEffect(() => {
    const isWhole = from === 0 && to >= slots.length;
    onWhole(isWhole);
    if (isWhole) return;
    home.platform.scope.after("fill more rows", 0, () =>
      setRange({ from: Math.max(0, from - rowsPerPiece), to: to + rowsPerPiece }),
    );
  }, [home, slots, from, to, onWhole]);

  const places = startsAtTop ? slots.slice(0, to) : slots;
  return (
    <div ref={list}>
      {places.map(({ empty, filled }, place) => (place >= from && place < to ? filled : empty))}
    </div>
  );
}

function firstRowBelow(top: number, { children }: HTMLElement): number {
  const rows = [...children] as HTMLElement[];
  return Math.max(
    0,
    rows.findIndex((row) => row.offsetTop + row.offsetHeight > top),
  );
}

function slotsOf(menu: LessonMenu, home: Home): Slot[] {
  let index = firstRowOf(menu);
  const always = (content: ComponentChildren): Slot => ({ empty: content, filled: content });
  const emptyRow = (key: string, count: number) => (
    <section key={key} class="Lsection" style={{ "--count": count }} />
  );
  const chapters = menu.chapters.flatMap(({ title, subtitle, rows }) => {
    const slots = rows.flatMap((row, place): Slot[] => {
      const key = `${title}${place}`;
      if (row === "practice") {
        return home.isFiltered ? [] : [always(<PracticeRow key={key} turn={place} home={home} />)];
      }
      index += 1;
      const items = filteredItems(row.items, home.filter.value, home.standing.peek());
      if (items.length === 0) return [];
      return [
        {
          empty: emptyRow(key, items.length),
          filled: <LessonRow key={key} row={row} items={items} index={index - 1} home={home} />,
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
    return [always(heading), ...slots];
  });
  if (menu.combined.length === 0 || home.isFiltered) return chapters;
  const combined: Slot = {
    empty: emptyRow("combined", menu.combined.length),
    filled: <CombinedExercises key="combined" menu={menu} home={home} />,
  };
  return [...chapters, combined];
}

function MenuHeader({ menu, home, title }: { menu: LessonMenu; home: Home; title?: string }) {
  const { otherOrder } = menu;
  return (
    <header class="menu-title">
      <div>
        <h1 class="mainTitle">{title ?? menu.title}</h1>
        {menu.subtitle && <p>{menu.subtitle}</p>}
      </div>
      <div class="menu-tools">
        {otherOrder && (
          <button
            type="button"
            class="sectionLang quiet-button"
            title="CHANGE ORDER"
            onClick={() => home.open(otherOrder.opener as Opener)}
          >
            <Icon name="repeat" size={18} />
            {otherOrder.name}
          </button>
        )}
        <Choice
          class="selectFilter"
          label="Filter lessons"
          value={home.filter.value}
          texts={lessonFilters}
          onChange={home.chooseFilter}
        />
        {menu.number === 9 && home.teacherPlan && (
          <Choice
            class="selectFilter2"
            label="Lesson plan"
            value={home.planChoice.value}
            texts={planChoices}
            onChange={home.choosePlan}
          />
        )}
        {menu.module && (
          <button
            type="button"
            class="sectionOptions quiet-button"
            title="SETTINGS"
            onClick={() => home.openSettings(menu)}
          >
            <Icon name="settings" size={20} />
            Options
          </button>
        )}
      </div>
    </header>
  );
}

const planChoices: Record<PlanChoice, string> = {
  "0": "Choose Lesson Plan ▼",
  tavlo: "Chosen by TAVLO",
  teach: "Chosen by Teacher",
};

interface ChoiceProps<Value extends string> {
  class: string;
  label: string;
  value: Value;
  texts: Record<Value, string>;
  onChange(value: Value): void;
}

function Choice<Value extends string>({ class: name, label, value, texts, onChange }: ChoiceProps<Value>) {
  return (
    <select
      class={`${name} quiet-button`}
      aria-label={label}
      value={value}
      onChange={({ currentTarget }) => onChange(currentTarget.value as Value)}
    >
      {/* Number-like keys come first in an object: "0" is the heading of the list. */}
      {(Object.keys(texts) as Value[]).map((key) => (
        <option key={key} value={key}>
          {texts[key]}
        </option>
      ))}
    </select>
  );
}
