import type { Platform } from "../../platform/platform.ts";
import { learnerInSession } from "../logged-in-learner.ts";
import { checkPasswordAndLoadRecord } from "../login/server-password-check.ts";
import { accountInSession } from "../session.ts";
import {
  forgetFormerEmailOwner,
  mergeRecordAfterOfflineUse,
  mergeRecordAfterOnlineUse,
  splitLearnerRecord,
} from "./learner-record-merge.ts";
import { leaveOfflineMode } from "./offline-state.ts";

/**
 * Merges the server's record with the progress on the device, without a new login. Also leaves offline mode if the
 * server answers.
 */
export async function syncWithServer(platform: Platform): Promise<"done" | "no answer" | "wrong password"> {
  // Loads the stored password, because some screens open without it.
  await platform.credentials.load();
  const account = accountInSession(platform);
  const learner = learnerInSession(platform);
  if (!account || !learner) return "no answer";
  const check = await checkPasswordAndLoadRecord(account, "home", platform);
  if (check.kind === "wrong") return "wrong password";
  if (check.kind === "unknown") return "no answer";
  leaveOfflineMode(platform);
  const record = splitLearnerRecord(check.record);
  if (forgetFormerEmailOwner(learner.storedTexts, record)) mergeRecordAfterOnlineUse(learner, record);
  else mergeRecordAfterOfflineUse(learner, record, "no login");
  return "done";
}
