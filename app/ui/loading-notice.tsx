import { showAsPopover } from "./overlay.tsx";
import { useAnnouncement } from "./screen-reader-announcement.tsx";
import "./loading-notice.css";

const text = "LOADING...";

export function LoadingNotice() {
  useAnnouncement(text, text);
  return (
    <div id="loadLogo" popover="manual" ref={showAsPopover}>
      <span class="loader" aria-hidden="true" />
      {text}
    </div>
  );
}
