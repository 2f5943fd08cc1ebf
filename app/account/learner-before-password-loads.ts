import type { Platform } from "../platform/platform.ts";
import { type Learner, prefixedStore } from "../progress/learner.ts";
import { continueSession } from "./logged-in-learner.ts";
import { storeKeyPrefixOf } from "./session.ts";
import { warnOfFullStorage } from "./storage-full-notice-timing.ts";

/**
 * Returns the learner at once, so that a screen can open while the stored password still loads. Calls `onMissing` if it
 * turns out that a new login is needed.
 */
export function learnerBeforePasswordLoads(platform: Platform, onMissing: () => void): Learner | null {
  const { session, store, credentials } = platform;
  const userEmail = session.get("userEmailSTORE");
  if (!userEmail || !session.get("LOGGEDIN")) return null;
  const storeKeyPrefix = storeKeyPrefixOf(userEmail);
  const loadedLearner = credentials.load().then(() => {
    const learner = continueSession(platform);
    if (!learner) onMissing();
    return learner;
  });
  const storedTexts = prefixedStore(storeKeyPrefix, store, () => warnOfFullStorage(platform));
  return {
    userEmail,
    storeKeyPrefix,
    storedTexts,
    sendField(name, value) {
      void loadedLearner.then((learner) => learner?.sendField(name, value));
    },
  };
}
