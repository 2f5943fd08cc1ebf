import { addressOf } from "../../screen-addresses.ts";
import { FramedScreen } from "../../ui/framed-screen.tsx";
import { Icon } from "../../ui/icon.tsx";
import "./search-frame.css";

/**
 * Shows the search screen in a frame over the home screen. If the learner opens a lesson from the search,
 * the lesson replaces both.
 */
export function SearchFrame({ onClose }: { onClose(): void }) {
  return (
    <div class="search-layer">
      <button id="searchFrame2" type="button" aria-label="Close the search" onClick={onClose}>
        <Icon name="close" />
      </button>
      <FramedScreen
        id="searchFrame"
        title="Search"
        src={`/${addressOf({ screen: "search" })}`}
        onClose={onClose}
      />
    </div>
  );
}
