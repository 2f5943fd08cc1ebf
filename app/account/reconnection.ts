import type { Platform } from "../platform/platform.ts";
import { learnerWithUpdates } from "./logged-in-learner.ts";
import { checkAccount } from "./login-check.ts";
import { endOfflineSession } from "./offline-use.ts";
import { accountInSession } from "./session.ts";
import { mergeRecord, splitUserRecord } from "./user-record.ts";

/**
 * Who went on without a connection needn't log in again when the server answers: what they learned gets there now, and
 * what needs a connection opens. False when there is none yet.
 */
export async function reconnect(platform: Platform): Promise<boolean> {
  // Screens in a frame don't need them otherwise.
  await platform.credentials.load();
  const account = accountInSession(platform);
  const learner = learnerWithUpdates(platform);
  if (!account || !learner) return false;
  const verdict = await checkAccount(account, "lesson", platform);
  if (verdict.kind !== "right") return false;
  endOfflineSession(platform);
  mergeRecord(learner, splitUserRecord(verdict.record), "lesson", "same use");
  return true;
}
