import { isCourseMedia } from "./file-loader.ts";

export function registerServiceWorker(): void {
  const register = () => navigator.serviceWorker?.register("/service-worker.js").catch(() => {});
  // Waits until the page has loaded, because the service worker downloads the files of all screens.
  if (document.readyState === "complete") register();
  else addEventListener("load", register, { once: true });
}

/** Downloaded lessons stay, because they are in another cache. */
export async function deleteCachedMedia(): Promise<void> {
  const files = await caches.open("files");
  const media = (await files.keys()).filter(({ url }) => isCourseMedia(new URL(url).pathname));
  await Promise.all(media.map((request) => files.delete(request)));
  // Also forgets which lessons were started, because the service worker downloads the pictures and recordings of all
  // started lessons after each update.
  const startedLessons = await caches.open("lessons");
  await Promise.all((await startedLessons.keys()).map((request) => startedLessons.delete(request)));
}

/** Reports how much of a new version of the app is cached, from 0 to 1. */
export function followAppFilesProgress(onProgress: (progress: number | "failed") => void): void {
  new BroadcastChannel("files on board").addEventListener("message", ({ data }) => onProgress(data));
}
