// Error messages and timeouts of the login. The login and home screens use those named "home", lesson pages
// those named "lesson".

import { lessonLanguage } from "../../course/config.ts";
import { abilities } from "../config.ts";
import type { LoginPlace } from "./user-record.ts";

interface FailureTexts {
  /** Message when the server didn't answer in time. */
  silence: string;
  unsendable: string;
  /** Message when the e-mail address or the password is wrong. */
  wrongAccount: string;
  /** Message when the server is broken: it refused even the probe account, which always exists. */
  probeRefused: string;
  probeSilence: string;
  probeUnsendable: string;
  /** Message when the device is offline, and the password isn't the one last used on it. */
  wrongOffline: string;
}

export interface LoginSettings {
  title: string;
  waiting: string;
  rememberLabel: string;
  submitLabel: string;
  help?: string;
  offersReset: boolean;
  loginTimeoutMs: number;
  probeTimeoutMs: number;
  submitDelayMs: number;
  failures: FailureTexts;
}

const internetRequired = "Error: Internet required on first use.";
const noOfflineProfile = "Error: Offline profile not found on this computer.";

export const loginSettings: Record<LoginPlace, LoginSettings> = {
  home: {
    title: `Tavlo ${lessonLanguage} Account Login`,
    waiting: "Looking on server, please wait...",
    rememberLabel: "Keep me logged in",
    submitLabel: "LOG IN",
    help: "You can log in while offline, but you need to log in with an internet connection at least once.",
    offersReset: true,
    loginTimeoutMs: abilities.loginTimeoutMs,
    probeTimeoutMs: 6000,
    submitDelayMs: 50,
    failures: {
      silence: internetRequired,
      unsendable: internetRequired,
      wrongAccount: "Invalid email and/or password.",
      probeRefused: "Internet required on first use.",
      probeSilence: noOfflineProfile,
      probeUnsendable: internetRequired,
      wrongOffline: internetRequired,
    },
  },
  lesson: {
    title: "Tavlo Account Login",
    waiting: "Looking on server...",
    rememberLabel: "Remember me",
    submitLabel: "Log in",
    offersReset: false,
    loginTimeoutMs: 3000,
    probeTimeoutMs: 3000,
    submitDelayMs: 0,
    failures: {
      silence: internetRequired,
      unsendable: "Internet required on first use.",
      wrongAccount: "Account not found. Try again.",
      probeRefused: noOfflineProfile,
      probeSilence: noOfflineProfile,
      probeUnsendable: noOfflineProfile,
      wrongOffline: noOfflineProfile,
    },
  },
};
