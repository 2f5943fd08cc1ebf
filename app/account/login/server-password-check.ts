import { courseLanguage } from "../../../course/course-language.ts";
import { config } from "../../config.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import type { Platform } from "../../platform/platform.ts";
import { prefixedStore } from "../../progress/learner.ts";
import { passwordForRequest } from "../password-scrambling.ts";
import { hasOfflineProfile } from "../remembered-login.ts";
import { dataOfAnswer, postToServer, tooManyTriesText } from "../server-requests.ts";
import { type Account, storeKeyPrefixOf } from "../session.ts";
import { syncStateFingerprint } from "../sync/sync-state.ts";
import { type LoginPageKind, loginTextsAndTimeouts } from "./login-texts-and-timeouts.ts";

type AccountCheck =
  | { kind: "right"; record: string }
  | { kind: "wrong" }
  /**
   * The server couldn't check the password. So the device compares it with the one that was last used here. If none
   * is stored, the learner sees the message `failure`.
   */
  | { kind: "unknown"; failure: string; wrongPassword: string };

export async function checkPasswordAndLoadRecord(
  account: Account,
  pageKind: LoginPageKind,
  platform: Platform,
): Promise<AccountCheck> {
  const { failures, loginTimeoutMs, probeTimeoutMs } = loginTextsAndTimeouts[pageKind];
  const product = courseLanguage;
  const unknown = (failure: string, wrongPassword = failures.wrongOffline): AccountCheck => ({
    kind: "unknown",
    failure,
    wrongPassword,
  });

  const fields = {
    email: account.userEmail,
    password: passwordForRequest(account.scrambledPassword, account.userEmail),
    product,
    ...(pageKind === "home" && { version: "5.1" }),
  };
  // Waits less long for a slow server if the learner can log in offline instead.
  const timeoutMs = hasOfflineProfile(platform, account)
    ? Math.min(connectionTimeoutMs, loginTimeoutMs)
    : loginTimeoutMs;
  const storedTexts = prefixedStore(storeKeyPrefixOf(account.userEmail), platform.store);
  const sendStateBefore = syncStateFingerprint(storedTexts);
  const answer = await postToServer(platform, "getContent", fields, timeoutMs);
  if (answer.kind === "too many tries") return unknown(tooManyTriesText, tooManyTriesText);
  if (answer.kind !== "text") return unknown(failures[answer.kind]);
  const record = dataOfAnswer("getContent", answer.text);
  if (record !== null) {
    // Loads the record again if progress was sent meanwhile. The loaded record may be older than that progress, and
    // would overwrite it on the device.
    if (syncStateFingerprint(storedTexts) !== sendStateBefore)
      return checkPasswordAndLoadRecord(account, pageKind, platform);
    return { kind: "right", record };
  }

  // The probe account always exists. If it can log in, the learner's password is wrong. If not, the server is
  // broken.
  const probe = { email: config.probeEmail, password: config.probePassword, product };
  const reply = await postToServer(platform, "getContent", probe, probeTimeoutMs);
  if (reply.kind === "unsendable") return unknown(failures.probeUnsendable);
  if (reply.kind !== "text") return unknown(failures.probeSilence);
  if (dataOfAnswer("getContent", reply.text) === null) return unknown(failures.probeRefused);
  return { kind: "wrong" };
}
