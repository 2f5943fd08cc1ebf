import { lessonLanguage } from "../../course/config.ts";
import { config } from "../config.ts";
import { connectionTimeoutMs } from "../platform/connection-timeout.ts";
import type { Platform } from "../platform/platform.ts";
import { storeWithPrefix } from "../progress/learner.ts";
import { loginSettings } from "./login-settings.ts";
import { wirePassword } from "./password-scrambling.ts";
import { dataOfAnswer, postToServer, tooManyTries } from "./server-requests.ts";
import { type Account, hasOfflineProfile, storeInfoOf } from "./session.ts";
import { sendState } from "./sync-state.ts";
import type { LoginPlace } from "./user-record.ts";

type AccountCheck =
  | { kind: "right"; record: string }
  | { kind: "wrong" }
  /**
   * The server gave no clear answer, so the device checks the login itself. `failure` is the message for
   * learners without an offline profile, `wrongPassword` for those with one.
   */
  | { kind: "unknown"; failure: string; wrongPassword: string };

export async function checkAccount(
  account: Account,
  place: LoginPlace,
  platform: Platform,
): Promise<AccountCheck> {
  const { failures, loginTimeoutMs, probeTimeoutMs } = loginSettings[place];
  const product = lessonLanguage;
  const unknown = (failure: string, wrongPassword = failures.wrongOffline): AccountCheck => ({
    kind: "unknown",
    failure,
    wrongPassword,
  });

  const fields = {
    email: account.userEmail,
    password: wirePassword(account.scrambledPassword, account.userEmail),
    product,
    ...(place === "home" && { version: "5.1" }),
  };
  // Learners with an offline profile don't wait longer than it takes to detect a dead connection.
  const timeoutMs = hasOfflineProfile(platform, account)
    ? Math.min(connectionTimeoutMs, loginTimeoutMs)
    : loginTimeoutMs;
  const kept = storeWithPrefix(storeInfoOf(account.userEmail), platform.store);
  const sendStateBefore = sendState(kept);
  const answer = await postToServer(platform, "getContent", fields, timeoutMs);
  if (answer.kind === "too many tries") return unknown(tooManyTries, tooManyTries);
  if (answer.kind !== "text") return unknown(failures[answer.kind]);
  const record = dataOfAnswer("getContent", answer.text);
  if (record !== null) {
    // Progress was sent or confirmed during the request, so this record may be outdated and would undo the change.
    if (sendState(kept) !== sendStateBefore) return checkAccount(account, place, platform);
    return { kind: "right", record };
  }

  // Either the password is wrong, or the server is broken. The probe account always exists, so if it can log
  // in, the password is wrong.
  const probe = { email: config.probeEmail, password: config.probePassword, product };
  const reply = await postToServer(platform, "getContent", probe, probeTimeoutMs);
  if (reply.kind === "unsendable") return unknown(failures.probeUnsendable);
  if (reply.kind !== "text") return unknown(failures.probeSilence);
  if (dataOfAnswer("getContent", reply.text) === null) return unknown(failures.probeRefused);
  return { kind: "wrong" };
}
