import { type ReadonlySignal, type Signal, signal } from "@preact/signals";
import type { Platform } from "../../platform/platform.ts";
import { prefixedStore } from "../../progress/learner.ts";
import { scramblePassword, withoutBlanks } from "../password-scrambling.ts";
import {
  forgetLogin,
  hasOfflineProfile,
  passwordFitsOfflineProfile,
  rememberedAccount,
  rememberOrForgetLogin,
  removeOfflineProfile,
  setStaysLoggedIn,
  staysLoggedIn,
  storedEmailSpelling,
  storeOfflineProfile,
} from "../remembered-login.ts";
import { tooManyTriesText } from "../server-requests.ts";
import { type Account, beginSession, storeKeyPrefixOf } from "../session.ts";
import { forgetHiddenSince } from "../session-timeout.ts";
import { type LearnerRecord, splitLearnerRecord } from "../sync/learner-record-merge.ts";
import { startOfflineUse } from "../sync/offline-state.ts";
import { warnOfFullStorage } from "../sync/storage-full-notice-timing.ts";
import type { FormHeadingState } from "./form-with-heading.tsx";
import {
  type LoginPageKind,
  type LoginTextsAndTimeouts,
  loginTextsAndTimeouts,
} from "./login-texts-and-timeouts.ts";
import { checkPasswordAndLoadRecord } from "./server-password-check.ts";

export interface PasswordLogin {
  readonly variant: LoginTextsAndTimeouts;
  readonly heading: ReadonlySignal<FormHeadingState>;
  /**
   * Whether a login is in progress: "for form" after the form was sent, "quietly" for a remembered learner, who sees no
   * form.
   */
  readonly pending: ReadonlySignal<"no" | "for form" | "quietly">;
  readonly email: Signal<string>;
  readonly password: Signal<string>;
  readonly staysLoggedIn: ReadonlySignal<boolean>;
  toggleStaysLoggedIn(): void;
  clearFailure(): void;
  submit(): void;
  logInRemembered(): boolean;
}

interface LoginCallbacks {
  onOnline(record: LearnerRecord): void;
  onOffline(showsNotice: boolean): void;
}

const advice = {
  serverSilent: "The course doesn't answer right now. Please try again in a moment.",
  noConnection: "Log in once with a connection. From then on this device lets you in without one.",
  wrongPassword: "Without a connection, you can only use the password that you last logged in with here.",
};

export function createPasswordLogin(
  platform: Platform,
  pageKind: LoginPageKind,
  outcomes: LoginCallbacks,
): PasswordLogin {
  const variant = loginTextsAndTimeouts[pageKind];
  const { failures } = variant;
  const defaultHeading: FormHeadingState = { text: variant.heading, isFailure: false };
  const heading = signal(defaultHeading);
  const pending = signal<"no" | "for form" | "quietly">("no");
  const email = signal(rememberedAccount(platform)?.userEmail ?? "");
  const password = signal("");
  const staysLoggedInChoice = signal(staysLoggedIn(platform));
  /** The account that is being logged in. Answers to earlier attempts are ignored. */
  let current: Account | null = null;

  const fail = (text: string, advice = "") => {
    current = null;
    pending.value = "no";
    heading.value = { text, isFailure: true, advice: text === tooManyTriesText ? "" : advice };
  };

  const logIn = async (account: Account) => {
    current = account;
    rememberOrForgetLogin(platform, account);
    const check = await checkPasswordAndLoadRecord(account, pageKind, platform);
    if (current !== account) return;
    forgetHiddenSince(platform, account.userEmail);
    if (check.kind === "unknown") return logInOffline(account, check);
    if (check.kind === "wrong") {
      forgetLogin(platform);
      removeOfflineProfile(platform, account);
      staysLoggedInChoice.value = false;
      email.value = "";
      password.value = "";
      return fail(failures.wrongAccount);
    }
    storeOfflineProfile(platform, account);
    beginSession(platform, account);
    platform.device.persistData();
    void platform.credentials.settled().then((hadRoom) => hadRoom || warnOfFullStorage(platform));
    pending.value = "no";
    outcomes.onOnline(splitLearnerRecord(check.record));
  };

  const logInOffline = async (account: Account, texts: { failure: string; wrongPassword: string }) => {
    if (!hasOfflineProfile(platform, account)) {
      return fail(texts.failure, platform.device.isOnline() ? advice.serverSilent : advice.noConnection);
    }
    const isRight = await passwordFitsOfflineProfile(platform, account);
    if (current !== account) return;
    if (!isRight) {
      password.value = "";
      return fail(texts.wrongPassword, advice.wrongPassword);
    }
    const storedTexts = prefixedStore(storeKeyPrefixOf(account.userEmail), platform.store);
    beginSession(platform, account);
    const showsNotice = startOfflineUse(platform, storedTexts, pageKind === "home");
    pending.value = "no";
    outcomes.onOffline(showsNotice);
  };

  return {
    variant,
    heading,
    pending,
    email,
    password,
    staysLoggedIn: staysLoggedInChoice,
    toggleStaysLoggedIn() {
      staysLoggedInChoice.value = !staysLoggedInChoice.value;
      setStaysLoggedIn(platform, staysLoggedInChoice.value);
    },
    clearFailure() {
      if (heading.value.isFailure) heading.value = defaultHeading;
    },
    submit() {
      email.value = withoutBlanks(email.value);
      const account: Account = {
        userEmail: storedEmailSpelling(platform, email.value),
        scrambledPassword: scramblePassword(withoutBlanks(password.value)),
      };
      heading.value = { text: variant.waiting, isFailure: false };
      pending.value = "for form";
      platform.scope.after("log in", variant.submitDelayMs, () => void logIn(account));
    },
    logInRemembered() {
      const account = staysLoggedInChoice.value ? rememberedAccount(platform) : null;
      if (!account) return false;
      pending.value = "quietly";
      void logIn(account);
      return true;
    },
  };
}
