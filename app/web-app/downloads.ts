import { computed, signal } from "@preact/signals";
import { courseLanguage } from "../../course/course-language.ts";
import { findLessonWithKey } from "../../course/lessons.ts";
import { isInOfflineMode } from "../account/sync/offline-state.ts";
import type {
  DownloadableKey,
  DownloadedLessonsCache,
} from "../platform/offline/downloaded-lessons-cache.ts";
import type { Platform } from "../platform/platform.ts";
import { exercisePagesToDownload, isMultiLessonPage } from "./lessons-needed-offline.ts";

/** The CSS class of a download button. "downloadDisabled" means that another download is running. */
export type DownloadButtonState =
  "" | "downloading" | "downloaded" | "downloadError" | "downloadDisabled" | "downloadOffline";

interface RunningDownload {
  target: string;
  progress: number;
}

/** Key of the unfinished download, which continues when the learner returns to the home screen. */
const unfinishedKey = `${courseLanguage}UnfinishedDownload`;

const ignored = () => {};

export class Downloads {
  private readonly downloaded = signal<ReadonlySet<DownloadableKey>>(new Set());
  readonly lessons = computed(() => [...this.downloaded.value].filter((key) => !isMultiLessonPage(key)));
  readonly bytesUsed = signal(0);
  readonly runningDownload = signal<RunningDownload | null>(null);
  private readonly failedTarget = signal("");
  private isStopped = false;
  readonly isOffline;

  constructor(
    private readonly platform: Pick<Platform, "store" | "session" | "device" | "appEvents">,
    private readonly cache: DownloadedLessonsCache,
    private readonly onFailure: (isFull: boolean) => void,
  ) {
    this.isOffline = signal(isInOfflineMode(platform));
    platform.appEvents.on("online", () => void this.resume());
  }

  async open(): Promise<void> {
    await this.refresh();
    await this.resume();
  }

  isConnected(): boolean {
    return !this.isOffline.peek() && this.platform.device.isOnline();
  }

  async goOnline(): Promise<void> {
    if (!this.isOffline.peek()) return;
    this.isOffline.value = false;
    await this.resume();
  }

  private async resume(): Promise<void> {
    if (this.runningDownload.peek() || !this.isConnected()) return;
    const { store } = this.platform;
    const [target, ...left] = store.get(unfinishedKey)?.split(" ") ?? [];
    if (target)
      await this.download(
        target,
        left.flatMap((key) => (key === "pronun" ? key : (findLessonWithKey(key)?.key ?? []))),
        // Stops when the download is no longer stored as unfinished, because another window has finished or stopped
        // it.
        () => store.get(unfinishedKey) !== null,
      );
  }

  buttonState(target: string, lessons: readonly DownloadableKey[]): DownloadButtonState {
    const { runningDownload: job, downloaded } = this;
    if (job.value?.target === target) return "downloading";
    if (lessons.every((key) => downloaded.value.has(key))) return "downloaded";
    if (this.isOffline.value) return "downloadOffline";
    if (job.value) return "downloadDisabled";
    return this.failedTarget.value === target ? "downloadError" : "";
  }

  /**
   * Does what the button shows: starts a download, stops the running one, or removes downloaded lessons. Does nothing
   * while the button is disabled.
   */
  async tap(target: string, lessons: readonly DownloadableKey[]): Promise<void> {
    const state = this.buttonState(target, lessons);
    if (state === "downloading") this.stop();
    else if (state === "downloaded") await this.remove(lessons);
    else if (state === "" || state === "downloadError") await this.download(target, lessons);
  }

  private stop(): void {
    this.isStopped = true;
    this.platform.store.remove(unfinishedKey);
  }

  async remove(lessons: readonly DownloadableKey[]): Promise<void> {
    await this.cache.withLock(async () => {
      await this.refresh();
      const left = new Set(this.lessons.value.filter((key) => !lessons.includes(key)));
      const neededPages = exercisePagesToDownload(left);
      const unneededPages = [...this.downloaded.value].filter(
        (key) => isMultiLessonPage(key) && !neededPages.has(key),
      );
      await this.cache.remove([...lessons, ...unneededPages]);
    });
    await this.refresh();
  }

  private async download(
    target: string,
    lessons: readonly DownloadableKey[],
    isStillWanted = () => true,
  ): Promise<void> {
    const { store } = this.platform;
    const isWanted = () => !this.isStopped && isStillWanted();
    this.isStopped = false;
    this.failedTarget.value = "";
    this.runningDownload.value = { target, progress: 0 };
    store.set(unfinishedKey, [target, ...lessons].join(" "));
    try {
      await this.addAll(target, lessons, isWanted);
    } catch (error) {
      if (isWanted()) {
        this.failedTarget.value = target;
        this.onFailure((error as Error).name === "QuotaExceededError");
      }
    }
    store.remove(unfinishedKey);
    this.runningDownload.value = null;
  }

  private async addAll(
    target: string,
    lessons: readonly DownloadableKey[],
    isWanted: () => boolean,
  ): Promise<void> {
    await this.refresh();
    const missing = lessons.filter((key) => !this.downloaded.value.has(key));
    for (const [index, key] of missing.entries()) {
      const showProgress = (progress: number) => {
        this.runningDownload.value = { target, progress: (index + progress) / missing.length };
      };
      await this.add(key, showProgress, isWanted);
    }
    for (const page of exercisePagesToDownload(new Set(this.lessons.value)))
      await this.add(page, ignored, isWanted);
  }

  /**
   * Downloads one lesson. Locks the cache only meanwhile, so that other windows can change lessons between two
   * downloads.
   */
  private add(
    lesson: DownloadableKey,
    onProgress: (progress: number) => void,
    isWanted: () => boolean,
  ): Promise<void> {
    return this.cache.withLock(async () => {
      await this.refresh();
      if (!isWanted() || this.downloaded.value.has(lesson)) return;
      try {
        await this.cache.add(lesson, onProgress, isWanted);
      } catch (error) {
        await this.cache.deleteUnneededFiles();
        throw error;
      }
      await this.refresh();
    });
  }

  private async refresh(): Promise<void> {
    this.downloaded.value = await this.cache.lessons();
    this.bytesUsed.value = await this.cache.totalBytes();
  }
}
