import type { Platform } from "../platform/platform.ts";

type NoticePorts = Pick<Platform, "session" | "pages" | "scope">;

/** A screen that is still to come would take the notice's place. */
const screenLoadMs = 500;

/** "untold" while the learner can't have read of it yet. */
const noticeStateKey = "noRoom";

/** The device can't keep what the learner does: they hear of it once a session. */
export function reportStorageFull(platform: NoticePorts): void {
  const { session, pages, scope } = platform;
  if (session.get(noticeStateKey) === "told") return;
  const isLeaving = "screen" in pages.place && pages.place.screen === "init";
  session.set(noticeStateKey, isLeaving ? "untold" : "told");
  if (!isLeaving) scope.after("tell of no room", screenLoadMs, showNotice);
}

/** What the login screen had no time to say. */
export function showPostponedNotice(platform: NoticePorts): void {
  if (platform.session.get(noticeStateKey) === "untold") reportStorageFull(platform);
}

/** Few learners ever see it: its file is fetched only then. */
async function showNotice(): Promise<void> {
  (await import("./storage-full-panel.tsx")).showStorageFullPanel();
}
