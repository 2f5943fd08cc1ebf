import type { LearningPathChoice } from "../../../progress/learning-path-choice.ts";
import { Icon } from "../../../ui/icon.tsx";
import type { HomeState } from "../home-state.ts";
import { lessonFilters } from "./lesson-filter.ts";
import type { LessonMenu } from "./lesson-menus.ts";

export function LessonMenuHeader({
  menu,
  home,
  title,
}: {
  menu: LessonMenu;
  home: HomeState;
  title?: string;
}) {
  const { otherOrder } = menu;
  return (
    <header class="menu-title">
      <div>
        <h1 class="mainTitle">{title ?? <MenuTitle capitals={menu.title} />}</h1>
        {menu.subtitle && <p id={menu.number === 7 ? "theLang" : undefined}>{menu.subtitle}</p>}
      </div>
      <div class="menu-tools">
        {otherOrder && (
          <button
            type="button"
            class="sectionLang quiet-button"
            title="CHANGE ORDER"
            onClick={() => home.open(otherOrder.menu)}
          >
            <Icon name="repeat" size={18} />
            {otherOrder.name}
          </button>
        )}
        <Dropdown
          class="selectFilter"
          label="Filter lessons"
          value={home.filter.choice.value}
          texts={lessonFilters}
          onChange={home.filter.choose}
        />
        {menu.number === 9 && home.paths.teacherPlan && (
          <Dropdown
            class="selectFilter2"
            label="Lesson plan"
            value={home.paths.pathChoice.value}
            texts={pathChoices}
            onChange={home.paths.choosePath}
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

/** Shows a title in normal letters, even if it is stored in capitals: "KEY VERBS" becomes "Key Verbs". */
function MenuTitle({ capitals }: { capitals: string }) {
  const words = capitals.split(/(\s)/);
  return <>{words.map((word) => (word.trim() ? <span class="sentence-case">{word}</span> : word))}</>;
}

const pathChoices: Record<LearningPathChoice, string> = {
  "0": "Choose Lesson Plan ▼",
  tavlo: "Chosen by TAVLO",
  teach: "Chosen by Teacher",
};

interface DropdownProps<Value extends string> {
  class: string;
  label: string;
  value: Value;
  texts: Record<Value, string>;
  onChange(value: Value): void;
}

function Dropdown<Value extends string>({
  class: name,
  label,
  value,
  texts,
  onChange,
}: DropdownProps<Value>) {
  return (
    <span class="menu-choice">
      <select
        class={`${name} quiet-button`}
        aria-label={label}
        value={value}
        onChange={({ currentTarget }) => onChange(currentTarget.value as Value)}
      >
        {(Object.keys(texts) as Value[]).map((key) => (
          // Removes the "▼" from the text, because the list already has an icon.
          <option
            key={key}
            id={key === "teach" ? "selTeach" : undefined}
            value={key}
            label={texts[key].replace(" ▼", "")}
          >
            {texts[key]}
          </option>
        ))}
      </select>
      <Icon name="down" size={18} />
    </span>
  );
}
