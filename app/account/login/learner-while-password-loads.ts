import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { learnerWithoutSender } from "../learner-without-sender.ts";

/**
 * Returns the logged-in learner before the stored password and the code that sends progress have loaded, so that a
 * screen can open at once. Calls `onMissing` if the password is missing, and a new login is needed.
 */
export function learnerWhilePasswordLoads(platform: Platform, onMissing: () => void): Learner | null {
  const { session, credentials } = platform;
  const userEmail = session.get("userEmailSTORE");
  if (!userEmail || !session.get("LOGGEDIN")) return null;
  const load = async () => {
    await credentials.load();
    const { continueSession } = await import("../logged-in-learner.ts");
    const learner = continueSession(platform);
    if (!learner) onMissing();
    return learner;
  };
  let loading: Promise<Learner | null> | undefined;
  const loadOnce = () => {
    loading ??= load().catch((error) => {
      console.error(error);
      // The next field that is sent tries again.
      loading = undefined;
      return null;
    });
    return loading;
  };
  void loadOnce();
  return {
    ...learnerWithoutSender(platform, userEmail),
    sendField(name, value) {
      void loadOnce().then((learner) => learner?.sendField(name, value));
    },
  };
}
