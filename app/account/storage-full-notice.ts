import type { Platform } from "../platform/platform.ts";

type Setting = Pick<Platform, "session" | "pages" | "scope">;

/** A screen that is still to come would take the notice's place. */
const screenComesMs = 500;

/** "untold" while the learner can't have read of it yet. */
const noRoom = "noRoom";

/** The device can't keep what the learner does: they hear of it once a session. */
export function noteNoRoom(platform: Setting): void {
  const { session, pages, scope } = platform;
  if (session.get(noRoom) === "told") return;
  const isLeaving = "screen" in pages.place && pages.place.screen === "init";
  session.set(noRoom, isLeaving ? "untold" : "told");
  if (!isLeaving) scope.after("tell of no room", screenComesMs, showNotice);
}

/** What the login screen had no time to say. */
export function tellOfNoRoom(platform: Setting): void {
  if (platform.session.get(noRoom) === "untold") noteNoRoom(platform);
}

/** Few learners ever see it: its file is fetched only then. */
async function showNotice(): Promise<void> {
  (await import("./storage-full-panel.tsx")).showNoRoom();
}
