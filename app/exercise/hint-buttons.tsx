import { Icon, type IconName } from "../ui/icon.tsx";
import "./hint-buttons.css";

export interface HintButton {
  icon: IconName;
  label: string;
  /** Points. */
  cost: number;
  /** "later": it can't be pressed yet. */
  state: "offered" | "later" | "used";
  show(): void;
}

/** Help that costs points. What is used up leaves its place empty. */
export function HintButtons({ hints }: { hints: HintButton[] }) {
  return (
    <div id="hintTable">
      {hints.map(({ icon, label, cost, state, show }, index) => (
        <button
          type="button"
          key={label}
          id={`hint${index + 1}`}
          class={state}
          disabled={state !== "offered"}
          onClick={show}
        >
          <Icon name={icon} size={20} />
          <span>{label}</span>
          <b>−{cost}</b>
        </button>
      ))}
    </div>
  );
}
