import { type ReadonlySignal, type Signal, signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import { storeUnder } from "../progress/learner.ts";
import type { FormTitle } from "./account-form.tsx";
import { forgetAbsence } from "./background-timeout.ts";
import { verdictOn } from "./login-check.ts";
import { type LoginProfile, loginProfiles } from "./login-settings.ts";
import { beginOfflineSession, isNoticeDue, markOfflineUse, noteNoticeShown } from "./offline-use.ts";
import { scramblePassword, withoutBlanks } from "./password.ts";
import { tooManyTries } from "./protocol.ts";
import {
  type Account,
  beginSession,
  emailOnDevice,
  fitsOfflineProfile,
  forgetLogin,
  hasOfflineProfile,
  keepOfflineProfile,
  rememberAsTicked,
  rememberedAccount,
  removeOfflineProfile,
  setStaysLoggedIn,
  staysLoggedIn,
  storeInfoOf,
} from "./session.ts";
import { noteNoRoom } from "./storage-full-notice.ts";
import { type LoginPlace, splitUserRecord, type UserRecord } from "./user-record.ts";

export interface Login {
  readonly profile: LoginProfile;
  readonly title: ReadonlySignal<FormTitle>;
  /** "quietly" when the remembered learner is logged in: the form isn't needed, unless that fails. */
  readonly waits: ReadonlySignal<"no" | "for form" | "quietly">;
  /** What stands in the two fields. The password never comes from the device: it is known there in scrambled form. */
  readonly email: Signal<string>;
  readonly password: Signal<string>;
  readonly remembers: ReadonlySignal<boolean>;
  toggleRemember(): void;
  /** The learner turns to the form again. */
  focus(): void;
  submit(): void;
  /** Logs in the remembered learner; false when there is none, and the form is needed. */
  resume(): boolean;
}

interface LoginOutcomes {
  /** Session and offline profile stand; the record is still to be copied or merged. */
  onOnline(record: UserRecord): void;
  /** Without a connection, against what this device knows. `isNews`: the learner should be told. */
  onOffline(isNews: boolean): void;
}

const advice = {
  serverSilent: "The course doesn't answer right now. Please try again in a moment.",
  noConnection: "Log in once with a connection. From then on this device lets you in without one.",
  wrongPassword: "Without a connection only the password counts that you last used here.",
};

export function createLogin(platform: Platform, place: LoginPlace, outcomes: LoginOutcomes): Login {
  const profile = loginProfiles[place];
  const { failures } = profile;
  const restingTitle: FormTitle = { text: profile.title, isFailure: false };
  const title = signal(restingTitle);
  const waits = signal<"no" | "for form" | "quietly">("no");
  const email = signal(rememberedAccount(platform)?.userEmail ?? "");
  const password = signal("");
  const remembers = signal(staysLoggedIn(platform));
  /** A new login takes the place of one under way. */
  let current: Account | null = null;

  const fail = (text: string, advice = "") => {
    current = null;
    waits.value = "no";
    title.value = { text, isFailure: true, advice: text === tooManyTries ? "" : advice };
  };

  const logIn = async (account: Account) => {
    current = account;
    rememberAsTicked(platform, account);
    const verdict = await verdictOn(account, place, platform);
    if (current !== account) return;
    forgetAbsence(platform);
    if (verdict.kind === "unknown") return logInOffline(account, verdict);
    if (verdict.kind === "wrong") {
      forgetLogin(platform);
      removeOfflineProfile(platform, account);
      remembers.value = false;
      email.value = "";
      password.value = "";
      return fail(failures.wrongAccount);
    }
    keepOfflineProfile(platform, account);
    beginSession(platform, account);
    platform.device.persistData();
    void platform.credentials.settled().then((hadRoom) => hadRoom || noteNoRoom(platform));
    waits.value = "no";
    outcomes.onOnline(splitUserRecord(verdict.record));
  };

  const logInOffline = async (account: Account, texts: { failure: string; wrongPassword: string }) => {
    if (!hasOfflineProfile(platform, account)) {
      return fail(texts.failure, platform.device.isOnline() ? advice.serverSilent : advice.noConnection);
    }
    const isRight = await fitsOfflineProfile(platform, account);
    if (current !== account) return;
    if (!isRight) {
      password.value = "";
      return fail(texts.wrongPassword, advice.wrongPassword);
    }
    const kept = storeUnder(storeInfoOf(account.userEmail), platform.store);
    beginSession(platform, account);
    if (place === "home") beginOfflineSession(platform);
    markOfflineUse(platform, kept);
    const isNews = isNoticeDue(platform, kept);
    if (isNews) noteNoticeShown(platform);
    waits.value = "no";
    outcomes.onOffline(isNews);
  };

  return {
    profile,
    title,
    waits,
    email,
    password,
    remembers,
    toggleRemember() {
      remembers.value = !remembers.value;
      setStaysLoggedIn(platform, remembers.value);
    },
    focus() {
      if (title.value.isFailure) title.value = restingTitle;
    },
    submit() {
      email.value = withoutBlanks(email.value);
      const account: Account = {
        userEmail: emailOnDevice(platform, email.value),
        scrambledPassword: scramblePassword(withoutBlanks(password.value)),
      };
      title.value = { text: profile.waiting, isFailure: false };
      waits.value = "for form";
      platform.scope.after("log in", profile.submitDelayMs, () => void logIn(account));
    },
    resume() {
      const account = remembers.value ? rememberedAccount(platform) : null;
      if (!account) return false;
      waits.value = "quietly";
      void logIn(account);
      return true;
    },
  };
}
