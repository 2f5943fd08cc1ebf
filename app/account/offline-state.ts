import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { parseNumber } from "../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * Notes that the learner used the app offline, so that the next online login sends all lists again. Also counts this use
 * as a login, but only once per session.
 */
export function markOfflineUse({ session }: Session, storedTexts: StoredTexts): void {
  storedTexts.set("wasOfflineSTORE", "true");
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  storedTexts.set("numUseSTORE", String(parseNumber(storedTexts.get("numUseSTORE") ?? "") + 1));
}

/**
 * In offline mode only downloaded lessons open, and only the home screen sends progress. The mode ends when the server
 * answers again. Only the web app has it.
 */
export function enterOfflineMode({ session }: Session): void {
  if (buildFeatures.canDownloadLessons) session.set("offlineSession", "true");
}

export function leaveOfflineMode({ session }: Session): void {
  session.remove("offlineSession");
}

/** Always returns false outside the web app, even without a connection. */
export function isInOfflineMode({ session }: Session): boolean {
  return buildFeatures.canDownloadLessons && session.get("offlineSession") !== null;
}

/** The notice appears once per session, unless the learner has turned it off. */
export function isOfflineNoticeDue({ session }: Session, storedTexts: StoredTexts): boolean {
  return !session.get("OFFLINEWARNING") && !storedTexts.get("offlineCheckSTORE");
}

export function markOfflineNoticeShown({ session }: Session): void {
  session.set("OFFLINEWARNING", "warned");
}

export function wasUsedOffline(storedTexts: StoredTexts): boolean {
  return storedTexts.get("wasOfflineSTORE") !== null;
}

export function hidesOfflineNotice(storedTexts: StoredTexts): boolean {
  return storedTexts.get("offlineCheckSTORE") !== null;
}

export function setHidesOfflineNotice(storedTexts: StoredTexts, hides: boolean): void {
  if (hides) storedTexts.set("offlineCheckSTORE", "true");
  else storedTexts.remove("offlineCheckSTORE");
}
