import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import type { KeyedTexts } from "../progress/learner.ts";
import { numberIn } from "../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * The learner works without the server: the next online login has to merge what they do from now on. A session
 * counts as one use of the course, however often the connection fails in it.
 */
export function markOfflineUse({ session }: Session, kept: KeyedTexts): void {
  kept.set("wasOfflineSTORE", "true");
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  kept.set("numUseSTORE", String(numberIn(kept.get("numUseSTORE") ?? "") + 1));
}

/**
 * In the web app a session that began without a connection goes on without one until the home screen finds the server
 * again: lessons open when they were taken along, and progress waits.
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

/** The notice comes once a session, and never again once the learner ticked it away. */
export function isNoticeDue({ session }: Session, kept: KeyedTexts): boolean {
  return !session.get("OFFLINEWARNING") && !kept.get("offlineCheckSTORE");
}

export function markNoticeShown({ session }: Session): void {
  session.set("OFFLINEWARNING", "warned");
}

/** What the learner did since then may not have reached the server. */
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
