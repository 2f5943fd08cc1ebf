// When the app finds no connection, it notes two things:
//
// - The learner has used the app offline. The next sync with the server then sends all lists again.
// - The session is in offline mode: only downloaded lessons open, and only the home screen sends progress. Only the web
//   app has this mode.

import { buildFeatures } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import { parseNumber } from "../../progress/stored-list.ts";

type Session = Pick<Platform, "session">;

/**
 * Call this when the app finds no connection. Returns whether to show the offline notice: once per session, unless the
 * learner has turned it off.
 */
export function startOfflineUse({ session }: Session, storedTexts: StoredTexts, isHome: boolean): boolean {
  if (isHome && buildFeatures.canDownloadLessons) session.set("offlineSession", "true");
  storedTexts.set("wasOfflineSTORE", "true");
  countAsLogin(session, storedTexts);
  if (session.get("OFFLINEWARNING") || hidesOfflineNotice(storedTexts)) return false;
  session.set("OFFLINEWARNING", "warned");
  return true;
}

function countAsLogin(session: Session["session"], storedTexts: StoredTexts): void {
  if (session.get("offlineUseCounted")) return;
  session.set("offlineUseCounted", "true");
  storedTexts.set("numUseSTORE", String(parseNumber(storedTexts.get("numUseSTORE") ?? "") + 1));
}

export function leaveOfflineMode({ session }: Session): void {
  session.remove("offlineSession");
}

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
