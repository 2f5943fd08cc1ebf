import type { Platform } from "../platform/platform.ts";

type NoticePorts = Pick<Platform, "session" | "pages" | "scope">;

/** How long the notice waits for the screen to load. Loading would remove a notice that is already shown. */
const screenLoadMs = 500;

/** Key of the notice's state: "untold" if it still has to be shown, "told" after it was shown. */
const noticeStateKey = "noRoom";

/**
 * Tells the learner once per session that the device has no room for their progress. On the login screen the
 * notice is postponed to the next screen.
 */
export function reportStorageFull(platform: NoticePorts): void {
  const { session, pages, scope } = platform;
  if (session.get(noticeStateKey) === "told") return;
  const isLeaving = "screen" in pages.place && pages.place.screen === "init";
  session.set(noticeStateKey, isLeaving ? "untold" : "told");
  if (!isLeaving) scope.after("tell of no room", screenLoadMs, showNotice);
}

/** Shows the notice about full storage that the login screen has postponed. */
export function showPostponedNotice(platform: NoticePorts): void {
  if (platform.session.get(noticeStateKey) === "untold") reportStorageFull(platform);
}

/** Loads the panel on demand, because few learners ever see it. */
async function showNotice(): Promise<void> {
  (await import("./storage-full-panel.tsx")).showStorageFullPanel();
}
