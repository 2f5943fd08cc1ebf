import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { parseNumber } from "../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * Call this when a login or a request finds no connection. Returns whether the offline notice must be shown now: it
 * appears once per session, unless the learner has turned it off.
 */
export function startOfflineUse(platform: Session, storedTexts: StoredTexts, isHome: boolean): boolean {
  if (isHome) enterOfflineMode(platform);
  markOfflineUse(platform, storedTexts);
  if (platform.session.get("OFFLINEWARNING") || hidesOfflineNotice(storedTexts)) return false;
  platform.session.set("OFFLINEWARNING", "warned");
  return true;
}

/**
 * Notes that the learner used the app offline, so that the next online login sends all lists again. Also counts this use
 * as a login, but only once per session.
 */
function markOfflineUse({ session }: Session, storedTexts: StoredTexts): void {
  storedTexts.set("wasOfflineSTORE", "true");
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  storedTexts.set("numUseSTORE", String(parseNumber(storedTexts.get("numUseSTORE") ?? "") + 1));
}

/**
 * In offline mode only downloaded lessons open, and only the home screen sends progress. The mode ends when the server
 * answers again. Only the web app has it.
 */
function enterOfflineMode({ session }: Session): void {
  if (buildFeatures.canDownloadLessons) session.set("offlineSession", "true");
}

export function leaveOfflineMode({ session }: Session): void {
  session.remove("offlineSession");
}

/** Always returns false outside the web app, even without a connection. */
export function isInOfflineMode({ session }: Session): boolean {
  return buildFeatures.canDownloadLessons && session.get("offlineSession") !== null;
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
