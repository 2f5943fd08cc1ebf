import { config } from "../../config.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { Icon, type IconName } from "../../ui/icon.tsx";
import "./hint-buttons.css";

export interface Hint {
  icon: IconName;
  label: string;
  cost: number;
  /** "later" means that the button is visible, but doesn't work yet. */
  state: "offered" | "later" | "used";
  show(): void;
}

interface HintButtonsProps {
  page: LessonPage;
  hints: Hint[];
  class: string;
}

/** Shows a button for each hint. The button of a used hint disappears, and its space stays empty. */
export function HintButtons({ page, hints, class: name }: HintButtonsProps) {
  const isHeard = config.deviceKind === "computer" && page.lesson.module === "convo";
  const point = isHeard ? () => page.playSoundEffect("swoosh") : undefined;
  return (
    <div id="hintTable">
      {hints.map(({ icon, label, cost, state, show }, index) => (
        <button
          type="button"
          key={label}
          id={`hint${index + 1}`}
          class={`${name} ${state}`}
          disabled={state !== "offered"}
          onMouseDown={(event) => event.preventDefault()}
          onClick={show}
          onPointerEnter={state === "offered" ? point : undefined}
        >
          <Icon name={icon} size={20} />
          <span>{label}</span>
          <b>{cost > 0 ? `−${cost}` : "0"}</b>
        </button>
      ))}
    </div>
  );
}
