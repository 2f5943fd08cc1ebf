import type { Platform } from "../platform/platform.ts";
import { type KeyedTexts, type Learner, storeUnder } from "../progress/learner.ts";
import type { Place } from "../screen-addresses.ts";
import { type FieldUpdates, fieldUpdates } from "./field-updates.ts";
import { showOfflineNotice } from "./offline-notice.tsx";
import {
  beginOfflineSession,
  isNoticeDue,
  isOfflineSession,
  markOfflineUse,
  noteNoticeShown,
} from "./offline-use.ts";
import { accountInSession, endSession, hasEnded, storeInfoOf } from "./session.ts";
import { noteNoRoom, tellOfNoRoom } from "./storage-full-notice.ts";
import { unconfirmedFields } from "./sync-state.ts";

/**
 * The learner of this session; null when nobody is logged in, and the screen has to lead to a login.
 * The platform's credentials must be loaded.
 */
export function openLearner(platform: Platform): Learner | null {
  const learner = openAccount(platform);
  if (learner) repeatSends(platform, learner);
  return learner;
}

const repeatAfterMs = 1000;

/** What was changed just before a page was left, or without a connection, goes out as soon as there is one. */
function repeatSends({ scope, device, lifeCycle }: Platform, { kept, updateDatabase }: Learner): void {
  const repeat = () => {
    for (const { name, onDevice } of unconfirmedFields(kept)) {
      const value = onDevice({ kept });
      if (value !== null) updateDatabase(name, value);
    }
  };
  scope.after("repeat sends", repeatAfterMs, () => device.isOnline() && repeat());
  scope.onEnd(lifeCycle.on("online", repeat));
}

/** The learner with what only the login itself may do. */
export function openAccount(platform: Platform): (Learner & FieldUpdates) | null {
  const account = accountInSession(platform);
  if (!account) return null;
  if (hasEnded(platform, account.userEmail)) {
    endSession(platform);
    return null;
  }
  const storeInfo = storeInfoOf(account.userEmail);
  const kept = storeUnder(storeInfo, platform.store, () => noteNoRoom(platform));
  tellOfNoRoom(platform);
  const { place } = platform.pages;
  const updates = fieldUpdates(platform, account, kept, {
    attempts: isHome(place) ? 1 : 3,
    // The combined practice of a module draws on many lessons: only its flash cards are a lasting result.
    isSuppressed: (field) =>
      (!isHome(place) && isOfflineSession(platform)) ||
      ("lesson" in place && place.lesson === 0 && field !== "cards"),
    onOffline: () => goOnOffline(platform, kept),
  });
  return { userEmail: account.userEmail, storeInfo, kept, ...updates };
}

function isHome(place: Place): boolean {
  return "screen" in place && (place.screen === "home" || place.screen === "init");
}

/** The connection is gone while the learner works. */
export function goOnOffline(platform: Platform, kept: KeyedTexts): void {
  if (isHome(platform.pages.place)) beginOfflineSession(platform);
  markOfflineUse(platform, kept);
  if (!isNoticeDue(platform, kept)) return;
  noteNoticeShown(platform);
  showOfflineNotice(kept);
}
