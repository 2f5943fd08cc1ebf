// Texts and timeouts of the login form, which differ between lesson pages ("lesson") and the login and home screens
// ("home").

import { courseLanguage } from "../../../course/course-language.ts";
import { buildFeatures } from "../../config.ts";

export type LoginPageKind = "home" | "lesson";

interface FailureTexts {
  silence: string;
  unsendable: string;
  wrongAccount: string;
  /**
   * Shown if the server also refuses the login of the probe account. This account always exists, so the server must
   * be broken.
   */
  probeRefused: string;
  probeSilence: string;
  probeUnsendable: string;
  /** Shown if the server doesn't answer, and the password isn't the one last used on this device. */
  wrongOffline: string;
}

export interface LoginTextsAndTimeouts {
  heading: string;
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

export const loginTextsAndTimeouts: Record<LoginPageKind, LoginTextsAndTimeouts> = {
  home: {
    heading: `Tavlo ${courseLanguage} Account Login`,
    waiting: "Looking on server, please wait...",
    rememberLabel: "Keep me logged in",
    submitLabel: "LOG IN",
    help: "You can log in while offline, but you need to log in with an internet connection at least once.",
    offersReset: true,
    loginTimeoutMs: buildFeatures.loginTimeoutMs,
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
    heading: "Tavlo Account Login",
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
