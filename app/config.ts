import { courseBasePath, courseLanguage, environmentVariables } from "../course/course-language.ts";
import type { BuildFeatures } from "./build-kinds.ts";
import { buildFeatures } from "./current-build-features.ts";

export { buildFeatures };

interface BuildConfig {
  deviceKind: "phone" | "computer";
  /** Address of the account server. Empty if the app comes from the same server. */
  accountServerBase: string;
  /** An account whose login always works. If even this login fails, the learner's password isn't at fault. */
  probeEmail: string;
  probePassword: string;
  reviewPageUrl: string;
  phoneAppUrl: string;
}

/**
 * Returns whether the app runs on a phone or on a computer. This function isn't in `build-kinds.ts`, because pages
 * would then load the table of all kinds of builds.
 */
export function deviceKindOf({ device }: BuildFeatures, userAgent = ""): "phone" | "computer" {
  if (device !== "as the browser says") return device;
  return /Mobi/.test(userAgent) ? "phone" : "computer";
}

const withoutFinalSlash = (address = "") => address.replace(/\/$/, "");

export const config: BuildConfig = {
  deviceKind: deviceKindOf(buildFeatures, globalThis.navigator?.userAgent),
  accountServerBase: withoutFinalSlash(environmentVariables.TAVLO_ACCOUNT_SERVER),
  probeEmail: environmentVariables.TAVLO_PROBE_EMAIL ?? "probe@localhost",
  probePassword: environmentVariables.TAVLO_PROBE_PASSWORD ?? "echo",
  reviewPageUrl: environmentVariables.TAVLO_REVIEW_PAGE ?? "",
  phoneAppUrl: environmentVariables.TAVLO_PHONE_APP ?? "",
};

/**
 * Folder from which the web app downloads lessons: "/Spanish/", or a folder on another server. Builds without
 * pictures and recordings load them from there, too.
 */
export const courseFilesAddress = withoutFinalSlash(environmentVariables.TAVLO_WEB_APP_BASE) + courseBasePath;
export const downloadedLessonsCacheName = `${courseLanguage}LessonCache`;
