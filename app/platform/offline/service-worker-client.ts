import { buildFeatures, downloadedLessonsCacheName } from "../../config.ts";
import type { DownloadableKey } from "./downloaded-lessons-cache.ts";

/** The key of a lesson to download, or the order to complete and update all downloaded lessons. */
export type ServiceWorkerMessage = DownloadableKey | "update lessons";

/** Lessons are downloaded after this time, so that the opened page loads first. */
const downloadDelayMs = 10_000;

export function registerServiceWorker(): void {
  updateLessonsLater();
  // A new version of the app may come with new versions of lessons.
  navigator.serviceWorker?.addEventListener("controllerchange", updateLessonsLater);
  const register = () => navigator.serviceWorker?.register("/service-worker.js").catch(() => {});
  // Waits until the page has loaded, because the service worker downloads the files of all screens.
  if (document.readyState === "complete") register();
  else addEventListener("load", register, { once: true });
}

/** Lets a lesson open without a connection. In the web app, learners choose which lessons to download. */
export function requestLessonDownload(lesson: DownloadableKey): void {
  if (buildFeatures.canDownloadLessons && lesson !== "pronun") return;
  send(lesson);
  updateLessonsLater();
}

function updateLessonsLater(): void {
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (!connection?.saveData) setTimeout(() => send("update lessons"), downloadDelayMs);
}

function send(message: ServiceWorkerMessage): void {
  navigator.serviceWorker
    ?.getRegistration()
    // On the learner's first day, the service worker is still installing while the first lessons start.
    .then((worker) => (worker?.active ?? worker?.installing)?.postMessage(message))
    .catch(() => {});
}

/** In the web app the lessons stay, because the learner has chosen them. */
export async function deleteStartedLessons(): Promise<void> {
  if (buildFeatures.canDownloadLessons) return;
  for (const name of await caches.keys())
    if (name.startsWith(downloadedLessonsCacheName)) await caches.delete(name);
}

/** Reports how much of a new version of the app is cached, from 0 to 1. */
export function followAppFilesProgress(onProgress: (progress: number | "failed") => void): void {
  new BroadcastChannel("files on board").addEventListener("message", ({ data }) => onProgress(data));
}
