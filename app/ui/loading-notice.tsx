import { showAsPopover } from "./overlay.tsx";
import "./loading-notice.css";

export function LoadingNotice() {
  return (
    <div id="loadLogo" role="status" popover="manual" ref={showAsPopover}>
      <span class="loader" aria-hidden="true" />
      LOADING...
    </div>
  );
}
