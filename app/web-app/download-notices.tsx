import type { ComponentChildren } from "preact";
import { Icon } from "../ui/icon.tsx";
import { showAsPopover, showOverlay } from "../ui/overlay.tsx";
import { tapOrClick } from "../ui/tap-or-click.ts";
import "./download-notices.css";

const shownMs = 8000;
const downloadArrow = "\u2913";

function showNotice(title: string, text: ComponentChildren): void {
  showOverlay((close) => (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the notice also disappears by itself
    <div
      id="offPop"
      role="alert"
      popover="manual"
      ref={showAsPopover}
      style={`--shown: ${shownMs}ms`}
      onAnimationEnd={close}
      onClick={close}
    >
      <Icon name="offline" size={32} />
      <strong>{title}</strong>
      <p>{text}</p>
    </div>
  ));
}

export function showNotDownloadedNotice(isGroup = false): void {
  showNotice(
    "NOT AVAILABLE OFFLINE",
    <>
      Please download {isGroup ? <em>all</em> : "this lesson"} {isGroup && "lessons from this group "}
      when online by {tapOrClick === "tap" ? "tapping" : "clicking"} on {downloadArrow} in the top-right
      corner of the lesson thumbnails.
    </>,
  );
}

export function showPageNeedsConnectionNotice(): void {
  showNotice("NOT AVAILABLE OFFLINE", "This page opens when you have an internet connection.");
}

export function showDownloadFailedNotice(isFull: boolean): void {
  showNotice(
    "DOWNLOAD FAILED",
    isFull
      ? "This computer has no room left. Please remove lessons that you don't need."
      : "The connection broke. Please try again.",
  );
}
