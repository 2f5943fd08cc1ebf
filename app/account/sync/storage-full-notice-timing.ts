import type { Platform } from "../../platform/platform.ts";

type NoticePorts = Pick<Platform, "session" | "navigation" | "scope">;

/** The notice appears after this delay, because a screen that is still loading would remove it. */
const screenLoadMs = 500;

/** The stored text is "untold" if the notice still has to be shown, and "told" after that. */
const noticeStateKey = "noRoom";

/**
 * Shows once per session a notice that the device's storage is full. The login screen closes too soon for a notice,
 * so the next screen shows it.
 */
export function warnOfFullStorage(platform: NoticePorts): void {
  const { session, navigation, scope } = platform;
  if (session.get(noticeStateKey) === "told") return;
  const isLeaving = "screen" in navigation.place && navigation.place.screen === "init";
  session.set(noticeStateKey, isLeaving ? "untold" : "told");
  if (!isLeaving) scope.after("tell of no room", screenLoadMs, showNotice);
}

export function showPostponedStorageFullNotice(platform: NoticePorts): void {
  if (platform.session.get(noticeStateKey) === "untold") warnOfFullStorage(platform);
}

async function showNotice(): Promise<void> {
  (await import("./storage-full-notice.tsx")).showStorageFullNotice();
}
