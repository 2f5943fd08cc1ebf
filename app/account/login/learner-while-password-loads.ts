import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { continueSession, learnerWithoutSender } from "../logged-in-learner.ts";

/**
 * Returns the logged-in learner before the stored password has loaded, so that a screen can open at once. Calls
 * `onMissing` if the password is missing, and a new login is needed.
 */
export function learnerWhilePasswordLoads(platform: Platform, onMissing: () => void): Learner | null {
  const { session, credentials } = platform;
  const userEmail = session.get("userEmailSTORE");
  if (!userEmail || !session.get("LOGGEDIN")) return null;
  const loadedLearner = credentials.load().then(() => {
    const learner = continueSession(platform);
    if (!learner) onMissing();
    return learner;
  });
  return {
    ...learnerWithoutSender(platform, userEmail),
    sendField(name, value) {
      void loadedLearner.then((learner) => learner?.sendField(name, value));
    },
  };
}
