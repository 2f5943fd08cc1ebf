import type { Lesson } from "../../course/lessons.ts";
import { downloadedLessonsCache } from "../platform/offline/downloaded-lessons-cache.ts";
import type { Platform } from "../platform/platform.ts";
import { Icon } from "../ui/icon.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import { showOverlay } from "../ui/overlay.tsx";
import { confirmAndRemoveDownloads, DownloadButton } from "./download-button.tsx";
import { showDownloadFailedNotice } from "./download-notices.tsx";
import { Downloads } from "./downloads.ts";
import { InstallOffer } from "./install-offer.tsx";
import { downloadsOfTile } from "./lessons-needed-offline.ts";

export class DownloadAndInstallButtons {
  private readonly downloads: Downloads;
  private readonly offer: InstallOffer;
  readonly InstallButton;
  readonly InstallBar;

  constructor(platform: Platform) {
    this.offer = new InstallOffer(platform);
    this.InstallButton = this.offer.InstallButton;
    this.InstallBar = this.offer.InstallBar;
    this.downloads = new Downloads(platform, downloadedLessonsCache, showDownloadFailedNotice);
    // Ignores errors: private windows may forbid storage, and the app works without downloads.
    this.downloads.open().catch(() => {});
  }

  goOnline(): void {
    this.downloads.goOnline().catch(() => {});
  }

  openLesson(open: () => void): void {
    if (!this.downloads.runningDownload.peek()) open();
    else this.confirmLeaving(open);
  }

  private confirmLeaving(open: () => void): void {
    showOverlay((close) => (
      <ModalPanel id="downloadRuns" kind="box" title="DOWNLOAD RUNNING" onClose={close}>
        <p>Your download needs this page. If you leave, it goes on when you are back here.</p>
        <button type="button" class="button" onClick={close}>
          Stay Here
        </button>
        <button
          type="button"
          class="quiet-button"
          onClick={() => {
            close();
            open();
          }}
        >
          Open Lesson
        </button>
      </ModalPanel>
    ));
  }

  LessonDownload = ({ lesson: { key, parts } }: { lesson: Lesson }) =>
    parts === "quizOnly" ? null : (
      <DownloadButton downloads={this.downloads} target={key} lessons={[key]} of="LESSON" />
    );

  ModuleDownload = ({ tile }: { tile: string }) => {
    const lessons = downloadsOfTile(tile);
    return lessons.length > 0 ? (
      <DownloadButton downloads={this.downloads} target={tile} lessons={lessons} of="MODULE" />
    ) : null;
  };

  DownloadsSummary = () => {
    const lessons = this.downloads.lessons.value;
    if (lessons.length === 0) return null;
    const megabytes = Math.max(1, Math.round(this.downloads.bytesUsed.value / 1_000_000));
    return (
      <p class="downloads-summary">
        <span>
          <Icon name="download" size={16} /> {lessons.length} {lessons.length === 1 ? "lesson" : "lessons"} on
          this computer, {megabytes} MB
        </span>
        {!this.downloads.runningDownload.value && (
          <button type="button" onClick={() => confirmAndRemoveDownloads(this.downloads, lessons)}>
            Remove all
          </button>
        )}
      </p>
    );
  };
}
