import { showAsPopover } from "./overlay.tsx";
import "./loading.css";

/** Shown before every change of page. */
export function LoadingNotice() {
  return (
    <div id="loadLogo" role="status" popover="manual" ref={showAsPopover}>
      <span class="loader" aria-hidden="true" />
      LOADING...
    </div>
  );
}
