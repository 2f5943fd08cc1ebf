import { overPanels } from "./overlay.tsx";
import "./loading.css";

/** Shown before every change of page. */
export function LoadLogo() {
  return (
    <div id="loadLogo" role="status" popover="manual" ref={overPanels}>
      <span class="loader" aria-hidden="true" />
      LOADING...
    </div>
  );
}
