import { useComputed } from "@preact/signals";
import type { DownloadableKey } from "../platform/offline/downloaded-lessons-cache.ts";
import { Icon, type IconName } from "../ui/icon.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import { showOverlay } from "../ui/overlay.tsx";
import { browserSupportsDownloads } from "./download-and-install-support.ts";
import type { DownloadButtonState, Downloads } from "./downloads.ts";
import "./download-button.css";

interface DownloadButtonProps {
  downloads: Downloads;
  /** The key of the button's lesson, or the id of its module's tile. */
  target: string;
  lessons: readonly DownloadableKey[];
  of: "LESSON" | "MODULE";
}

const icons: Partial<Record<DownloadButtonState, IconName>> = {
  downloaded: "check",
  downloadError: "repeat",
};
const isSupported = browserSupportsDownloads(navigator.userAgent);

export function DownloadButton({ downloads, target, lessons, of }: DownloadButtonProps) {
  const state = useComputed(() => downloads.buttonState(target, lessons)).value;
  const label = labelOf(state, of);
  const tap = () => {
    const isHardToUndo = of === "MODULE" || !downloads.isConnected();
    if (state === "downloaded" && isHardToUndo) confirmAndRemoveDownloads(downloads, lessons);
    else void downloads.tap(target, lessons);
  };
  return (
    <button
      type="button"
      data-switch
      class={`${of === "LESSON" ? "webBtn" : "webBtn2"} ${state} ${isSupported ? "" : "disabled2"}`}
      title={label}
      aria-label={label[0] + label.slice(1).toLowerCase()}
      disabled={!isSupported || state === "downloadDisabled" || state === "downloadOffline"}
      onClick={tap}
    >
      {state === "downloading" ? (
        <Progress downloads={downloads} />
      ) : (
        <Icon name={icons[state] ?? "download"} size={20} />
      )}
    </button>
  );
}

function labelOf(state: DownloadButtonState, of: "LESSON" | "MODULE"): string {
  if (state === "downloading") return "STOP THE DOWNLOAD";
  if (state === "downloaded") return `REMOVE DOWNLOADED ${of}`;
  return `DOWNLOAD ${of} FOR OFFLINE USE`;
}

function Progress({ downloads }: { downloads: Downloads }) {
  const percent = Math.floor((downloads.runningDownload.value?.progress ?? 0) * 100);
  return (
    <span class="download-progress" style={`--part: ${percent}%`}>
      {percent}
    </span>
  );
}

export function confirmAndRemoveDownloads(downloads: Downloads, lessons: readonly DownloadableKey[]): void {
  showOverlay((close) => (
    <ModalPanel id="removeDownloads" kind="box" title="Remove downloads?" onClose={close}>
      <p>
        {lessons.length === 1 ? "1 lesson" : `${lessons.length} lessons`} will open only with an internet
        connection. Your progress stays.
      </p>
      <button
        type="button"
        class="button"
        onClick={() => {
          close();
          void downloads.remove(lessons);
        }}
      >
        Remove
      </button>
    </ModalPanel>
  ));
}
