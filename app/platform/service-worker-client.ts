import { isMedia } from "./file-loader.ts";

/**
 * Registers the service worker, which caches the app's files so that screens open offline. Some browsers have
 * no service workers.
 */
export function registerServiceWorker(): void {
  const register = () => navigator.serviceWorker?.register("/service-worker.js").catch(() => {});
  // Registers the service worker only after the page has loaded, because it downloads the files of all
  // screens.
  if (document.readyState === "complete") register();
  else addEventListener("load", register, { once: true });
}

/**
 * Frees storage by deleting the cached pictures and recordings of opened lessons. The app itself stays, and
 * so do lessons that the learner downloaded.
 */
export async function deleteLessonMedia(): Promise<void> {
  const files = await caches.open("files");
  const media = (await files.keys()).filter(({ url }) => isMedia(new URL(url).pathname));
  await Promise.all(media.map((request) => files.delete(request)));
  // Empties the list of opened lessons as well, or the next version would fetch their media again. The empty
  // list must stay: without a list, the service worker takes all cached lessons for opened ones.
  const lessons = await caches.open("lessons");
  await Promise.all((await lessons.keys()).map((request) => lessons.delete(request)));
}

/** Reports how much of a new version the service worker has installed, from 0 to 1, or that it failed. */
export function followInstallProgress(onNews: (news: number | "failed") => void): void {
  new BroadcastChannel("files on board").addEventListener("message", ({ data }) => onNews(data));
}
