import { isMedia } from "./file-loader.ts";

/** Has the browser keep the app's files, so that screens open without a network. Not every browser can. */
export function registerServiceWorker(): void {
  const register = () => navigator.serviceWorker?.register("/service-worker.js").catch(() => {});
  // The first screen doesn't share the network with the files of all others.
  if (document.readyState === "complete") register();
  else addEventListener("load", register, { once: true });
}

/** Lets go of the media of opened lessons. The app itself stays on board, and so does what learners chose to take along. */
export async function deleteLessonMedia(): Promise<void> {
  const files = await caches.open("files");
  const media = (await files.keys()).filter(({ url }) => isMedia(new URL(url).pathname));
  await Promise.all(media.map((request) => files.delete(request)));
  // Nor does a new version bring them back. Without a list it would take all lessons for opened ones.
  const lessons = await caches.open("lessons");
  await Promise.all((await lessons.keys()).map((request) => lessons.delete(request)));
}

/** Hears which part of a new version is on board, while the browser takes it there. */
export function followInstallProgress(tell: (news: number | "failed") => void): void {
  new BroadcastChannel("files on board").addEventListener("message", ({ data }) => tell(data));
}
