import { Icon, type IconName } from "../ui/icon.tsx";
import "./hint-buttons.css";

export interface HintButton {
  icon: IconName;
  label: string;
  /** Points. */
  cost: number;
  isOffered: boolean;
  show(): void;
}

/** Help that costs points. What is used up leaves its place empty. */
export function HintButtons({ hints }: { hints: HintButton[] }) {
  return (
    <div id="hintTable">
      {hints.map(({ icon, label, cost, isOffered, show }, index) => (
        <button type="button" key={label} id={`hint${index + 1}`} disabled={!isOffered} onClick={show}>
          <Icon name={icon} size={20} />
          <span>{label}</span>
          <b>−{cost}</b>
        </button>
      ))}
    </div>
  );
}
