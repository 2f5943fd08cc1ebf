import { type ReadonlySignal, signal } from "@preact/signals";
import { courseLanguage } from "../../course/course-language.ts";
import { followAppFilesProgress } from "../platform/offline/service-worker-client.ts";
import type { Platform } from "../platform/platform.ts";
import { showOverlay } from "../ui/overlay.tsx";
import "./app-files-progress.css";

const appVersion = "5.0.6";
const doneKey = `${courseLanguage}InitialDownload${appVersion}`;
const closeDelayMs = 1000;

export function showAppFilesProgress({ store, scope }: Pick<Platform, "store" | "scope">): void {
  if (store.get(doneKey) !== null) return;
  const progress = signal(0);
  let close: (() => void) | null = null;
  followAppFilesProgress((news) => {
    if (news === "failed") {
      close?.();
      close = null;
      return;
    }
    progress.value = news;
    if (!close) {
      showOverlay((closeLayer) => {
        close = closeLayer;
        return <AppFilesProgress progress={progress} />;
      });
    }
    if (news < 1) return;
    store.set(doneKey, "Done");
    scope.after("close the first download", closeDelayMs, () => close?.());
  });
}

function AppFilesProgress({ progress }: { progress: ReadonlySignal<number> }) {
  const percent = Math.floor(progress.value * 100);
  return (
    <aside id="dPrompt2">
      <h2>{`Downloading v${appVersion} ... Please wait.`}</h2>
      <p>
        The files required for this web application are currently downloading. This is only required the first
        time you open the application or after an update.
      </p>
      <p class="off9"> {percent}%</p>
      <progress class="webBtn3 downloading" max={100} value={percent} aria-label="Downloaded" />
    </aside>
  );
}
