import { Icon } from "./icon.tsx";
import "./menu-bar.css";

/** The ways out at the start of a menu bar. */
export function WaysBack({ onBack, onHome }: { onBack(): void; onHome(): void }) {
  return (
    <>
      <button type="button" id="backBtn" class="icon-button" aria-label="Go back" onClick={onBack}>
        <Icon name="back" />
      </button>
      <button
        type="button"
        id="menuMain2"
        class="icon-button"
        aria-label="Back to home menu"
        onClick={onHome}
      >
        <Icon name="home" />
      </button>
    </>
  );
}
