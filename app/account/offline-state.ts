import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { numberIn } from "../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * Marks that the learner works offline, so that the next online login merges their progress with the
 * server's. However often the connection fails, the session counts as one use of the course.
 */
export function markOfflineUse({ session }: Session, kept: KeyedTexts): void {
  kept.set("wasOfflineSTORE", "true");
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  kept.set("numUseSTORE", String(numberIn(kept.get("numUseSTORE") ?? "") + 1));
}

/**
 * Keeps the session of the web app offline until the home screen reaches the server again. Until then only
 * downloaded lessons open, and progress is not sent. Other kinds of the app have no offline sessions.
 */
export function beginOfflineSession({ session }: Session): void {
  if (abilities.canDownloadLessons) session.set("offlineSession", "true");
}

export function endOfflineSession({ session }: Session): void {
  session.remove("offlineSession");
}

export function isOfflineSession({ session }: Session): boolean {
  return abilities.canDownloadLessons && session.get("offlineSession") !== null;
}

/**
 * Whether to show the offline notice: once per session, and never again after the learner has turned it off.
 */
export function isNoticeDue({ session }: Session, kept: KeyedTexts): boolean {
  return !session.get("OFFLINEWARNING") && !kept.get("offlineCheckSTORE");
}

export function markNoticeShown({ session }: Session): void {
  session.set("OFFLINEWARNING", "warned");
}

export function wasOffline(kept: KeyedTexts): boolean {
  return kept.get("wasOfflineSTORE") !== null;
}

export function hidesNotice(kept: KeyedTexts): boolean {
  return kept.get("offlineCheckSTORE") !== null;
}

export function setHidesNotice(kept: KeyedTexts, hides: boolean): void {
  if (hides) kept.set("offlineCheckSTORE", "true");
  else kept.remove("offlineCheckSTORE");
}
