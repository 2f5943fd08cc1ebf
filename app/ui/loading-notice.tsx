import { showAsPopover } from "./overlay.tsx";
import "./loading-notice.css";

/** Covers the screen while another page opens. */
export function LoadingNotice() {
  return (
    <div id="loadLogo" role="status" popover="manual" ref={showAsPopover}>
      <span class="loader" aria-hidden="true" />
      LOADING...
    </div>
  );
}
