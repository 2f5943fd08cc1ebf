import type { Platform } from "../platform/platform.ts";
import {
  forgetFormerOwnersChanges,
  mergeRecordAfterOfflineUse,
  mergeRecordAfterOnlineUse,
  splitLearnerRecord,
} from "./learner-record-merge.ts";
import { learnerInSession } from "./logged-in-learner.ts";
import { checkAccount } from "./login-check.ts";
import { endOfflineSession } from "./offline-state.ts";
import { accountInSession } from "./session.ts";

/** Ends an offline session without a new login, and merges the progress made offline. */
export async function syncWithServer(platform: Platform): Promise<"done" | "no answer" | "wrong password"> {
  // A screen inside a frame starts without credentials.
  await platform.credentials.load();
  const account = accountInSession(platform);
  const learner = learnerInSession(platform);
  if (!account || !learner) return "no answer";
  const check = await checkAccount(account, "lesson", platform);
  if (check.kind === "wrong") return "wrong password";
  if (check.kind === "unknown") return "no answer";
  endOfflineSession(platform);
  const record = splitLearnerRecord(check.record);
  if (forgetFormerOwnersChanges(learner.storedTexts, record))
    mergeRecordAfterOnlineUse(learner, record, "home");
  else mergeRecordAfterOfflineUse(learner, record, "lesson", "same login");
  return "done";
}
