import type { Platform } from "../platform/platform.ts";
import { type Learner, prefixedStore } from "../progress/learner.ts";
import { storeKeyPrefixOf } from "./session.ts";
import { warnOfFullStorage } from "./sync/storage-full-notice-timing.ts";

/** Returns the learner with what the device stores, for screens that open before anything can be sent. */
export function learnerWithoutSender(platform: Platform, userEmail: string): Omit<Learner, "sendField"> {
  const storeKeyPrefix = storeKeyPrefixOf(userEmail);
  const storedTexts = prefixedStore(storeKeyPrefix, platform.store, () => warnOfFullStorage(platform));
  return { userEmail, storeKeyPrefix, storedTexts };
}
