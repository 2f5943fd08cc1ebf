import { isMedia } from "./file-loader.ts";

export function registerServiceWorker(): void {
  const register = () => navigator.serviceWorker?.register("/service-worker.js").catch(() => {});
  // Waits until the page has loaded, because the service worker downloads the files of all screens.
  if (document.readyState === "complete") register();
  else addEventListener("load", register, { once: true });
}

/**
 * Frees storage by deleting the cached pictures and recordings of opened lessons. Lessons that the learner
 * downloaded stay.
 */
export async function deleteMediaOfOpenedLessons(): Promise<void> {
  const files = await caches.open("files");
  const media = (await files.keys()).filter(({ url }) => isMedia(new URL(url).pathname));
  await Promise.all(media.map((request) => files.delete(request)));
  // Empties the list of opened lessons, or the next version would download their media again.
  const lessons = await caches.open("lessons");
  await Promise.all((await lessons.keys()).map((request) => lessons.delete(request)));
}

/** Reports how much of a new version is installed, from 0 to 1. */
export function followInstallProgress(onProgress: (progress: number | "failed") => void): void {
  new BroadcastChannel("files on board").addEventListener("message", ({ data }) => onProgress(data));
}
