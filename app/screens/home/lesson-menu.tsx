import type { ComponentChildren } from "preact";
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { CombinedExercises } from "./combined-exercises.tsx";
import { filteredItems, lessonFilters } from "./filters.ts";
import type { Home, PlanChoice } from "./home.ts";
import { firstRowOf, type LessonMenu, type Opener } from "./lesson-menus.ts";
import { LessonRow } from "./lesson-row.tsx";
import { Notice } from "./notice.tsx";
import { PathNotes } from "./path-notes.tsx";
import { PracticeRow } from "./practice-row.tsx";
import { ProgressPanel } from "./progress-panel.tsx";
import { TeacherPlanRows } from "./teacher-plan.tsx";
import "./lesson-menu.css";

/** Rows that are built at once; the rest follows piece by piece, so that the screen answers meanwhile. */
const rowsAtOnce = 4;

export function LessonMenuView({ menu, home }: { menu: LessonMenu; home: Home }) {
  const page = useRef<HTMLElement>(null);
  const [isAtEnd, setAtEnd] = useState(false);
  const filter = home.filter.value;
  const plan = menu.number === 9 && home.showsTeacherPlan ? home.teacherPlan : null;

  const rows = useMemo(
    () => (plan ? [<TeacherPlanRows key="plan" plan={plan} home={home} />] : menuRows(menu, home)),
    // Lists of rows are made anew only for another filter: rating a lesson leaves the row where it stands.
    [menu, home, plan, filter],
  );
  const count = useGrowing(home, rows.length);
  const isWhole = count === rows.length;
  const isInPlace = useScrollPlace(page, menu, home, isWhole);

  useLayoutEffect(() => {
    home.scroller = page.current;
  }, [home]);
  const followScroll = () => {
    const { scrollTop, scrollHeight, clientHeight } = page.current!;
    setAtEnd(isWhole && scrollHeight - clientHeight - scrollTop < 40);
  };

  return (
    <>
      <main
        id={`lessonMenu${menu.number}`}
        class={isInPlace ? "lessonMenus" : "lessonMenus moving"}
        style={`--accent: var(${menu.accent})`}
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
        <Notice menu={menu} home={home} />
        {menu.isPath && !plan && !home.isFiltered && <PathNotes home={home} />}
        {rows.slice(0, count)}
        {isWhole && !plan && !home.isFiltered && <CombinedExercises menu={menu} home={home} />}
      </main>
      {!plan && <ProgressPanel menu={menu} home={home} isOpen={isAtEnd} />}
    </>
  );
}

function menuRows(menu: LessonMenu, home: Home): ComponentChildren[] {
  let index = firstRowOf(menu);
  return menu.chapters.flatMap(({ title, subtitle, rows }) => {
    const shown = rows.flatMap((row, place): ComponentChildren[] => {
      if (row === "practice") {
        return home.isFiltered ? [] : [<PracticeRow key={place} turn={place} home={home} />];
      }
      index += 1;
      const items = filteredItems(row.items, home.filter.value, home.standing.peek());
      if (items.length === 0) return [];
      return [<LessonRow key={place} row={row} items={items} index={index - 1} home={home} />];
    });
    if (!title || shown.length === 0) return shown;
    const heading = (
      <header key={title} class="chapter-title">
        <h2>{title}</h2>
        <p>{subtitle}</p>
      </header>
    );
    return [heading, ...shown];
  });
}

/** Counts up to the number of rows, a few at a time. */
function useGrowing(home: Home, total: number): number {
  const [count, setCount] = useState(rowsAtOnce);
  useEffect(() => {
    if (count < total) home.platform.scope.after("more rows", 0, () => setCount(count + rowsAtOnce));
  }, [home, count, total]);
  return Math.min(count, total);
}

/** Takes the menu to the place where it was left, as soon as it is long enough. */
function useScrollPlace(
  ref: { current: HTMLElement | null },
  menu: LessonMenu,
  home: Home,
  isWhole: boolean,
): boolean {
  const [isInPlace, setInPlace] = useState(() => home.scroll.isAtTop(menu));
  // After every piece that was added.
  useLayoutEffect(() => {
    const page = ref.current;
    if (isInPlace || !page) return;
    const top = home.scroll.menuTop(menu, page.scrollHeight);
    const isLongEnough = home.scroll.exactMenuTop !== null && page.scrollHeight - page.clientHeight >= top;
    if (!isWhole && !isLongEnough) return;
    page.scrollTop = top;
    setInPlace(true);
  });
  return isInPlace;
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
