import { addressOf } from "../../screen-addresses.ts";
import { FramedScreen } from "../../ui/framed-screen.tsx";
import { Icon } from "../../ui/icon.tsx";
import "./search-frame.css";

/** A lesson that is opened from the search replaces the home screen, too. */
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
