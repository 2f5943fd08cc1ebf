import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { StoredTexts } from "../progress/learner.ts";
import { numberIn } from "../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * Notes that progress was made offline, so that the next online login merges it. Counts one login per session,
 * however often the connection fails.
 */
export function markOfflineUse({ session }: Session, storedTexts: StoredTexts): void {
  storedTexts.set("wasOfflineSTORE", "true");
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  storedTexts.set("numUseSTORE", String(numberIn(storedTexts.get("numUseSTORE") ?? "") + 1));
}

/**
 * Only the web app has offline sessions. Until the home screen reaches the server again, only downloaded
 * lessons open, and no progress is sent.
 */
export function beginOfflineSession({ session }: Session): void {
  if (buildFeatures.canDownloadLessons) session.set("offlineSession", "true");
}

export function endOfflineSession({ session }: Session): void {
  session.remove("offlineSession");
}

export function isOfflineSession({ session }: Session): boolean {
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
