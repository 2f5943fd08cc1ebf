import type { Platform } from "../platform/platform.ts";
import type { Learner, StoredTexts } from "../progress/learner.ts";
import type { Place } from "../screen-addresses.ts";
import { learnerWithoutSender } from "./learner-without-sender.ts";
import { accountInSession, endSession, isLoggedOutElsewhere } from "./session.ts";
import { showOfflineNotice } from "./sync/offline-notice.tsx";
import { isInOfflineMode, startOfflineUse } from "./sync/offline-state.ts";
import { createProgressSender, type ProgressSender } from "./sync/progress-sender.ts";
import { showPostponedStorageFullNotice } from "./sync/storage-full-notice-timing.ts";
import { unconfirmedFields } from "./sync/sync-state.ts";

/**
 * Returns the logged-in learner, or null if there is none. Also sends again the progress that the server hasn't
 * confirmed. Call `credentials.load()` first.
 */
export function continueSession(platform: Platform): Learner | null {
  const learner = learnerInSession(platform);
  if (learner) retryUnconfirmedSends(platform, learner);
  return learner;
}

const retryAfterMs = 1000;

function retryUnconfirmedSends(
  { scope, device, appEvents }: Platform,
  { storedTexts, sendField }: Learner,
): void {
  const repeat = () => {
    for (const { name, read } of unconfirmedFields(storedTexts)) {
      const value = read(storedTexts);
      if (value !== null) sendField(name, value);
    }
  };
  scope.after("repeat sends", retryAfterMs, () => device.isOnline() && repeat());
  scope.onEnd(appEvents.on("online", repeat));
}

export type LearnerWithSender = Learner & ProgressSender;

export function learnerInSession(platform: Platform): LearnerWithSender | null {
  const account = accountInSession(platform);
  if (!account) return null;
  if (isLoggedOutElsewhere(platform, account.userEmail)) {
    endSession(platform);
    return null;
  }
  const learner = learnerWithoutSender(platform, account.userEmail);
  const { storedTexts } = learner;
  showPostponedStorageFullNotice(platform);
  const { place } = platform.navigation;
  const sender = createProgressSender(platform, account, storedTexts, {
    attempts: isHome(place) ? 1 : 3,
    // In offline mode, only the home screen tries to send progress. A practice that combines many lessons only sends
    // flash cards.
    isNotSentHere: (field) =>
      (isInOfflineMode(platform) && !isHome(place)) || (isCombinedPractice(place) && field !== "cards"),
    onOffline: () => handleLostConnection(platform, storedTexts),
  });
  return { ...learner, ...sender };
}

const isCombinedPractice = (place: Place) => "lesson" in place && place.lesson === 0;

function isHome(place: Place): boolean {
  return "screen" in place && (place.screen === "home" || place.screen === "init");
}

/** Called when a request finds no connection. Notes the offline use, and shows the offline notice if it is due. */
export function handleLostConnection(platform: Platform, storedTexts: StoredTexts): void {
  if (startOfflineUse(platform, storedTexts, isHome(platform.navigation.place)))
    showOfflineNotice(storedTexts);
}
