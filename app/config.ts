import { buildSettings, courseFolder, lessonLanguage } from "../course/config.ts";
import { buildFeatures, osType } from "./build-features.ts";
import { type BuildKind, deviceKind } from "./build-kinds.ts";

export { buildFeatures };

interface BuildConfig {
  osType: BuildKind;
  currentDevice: "mobile" | "desktop";
  /** Base address from which some builds load pictures and recordings. */
  webAppBaseUrl: string;
  /** Address of the account server. Empty if the app comes from the same server. */
  accountServerBase: string;
  /**
   * An account that always exists. If even its login fails, the connection is at fault, not the learner's
   * password.
   */
  probeEmail: string;
  probePassword: string;
  reviewPageUrl: string;
  phoneAppUrl: string;
}

export const config: BuildConfig = {
  osType,
  currentDevice: deviceKind(buildFeatures, globalThis.navigator?.userAgent),
  webAppBaseUrl: buildSettings.TAVLO_WEB_APP_BASE ?? "/",
  accountServerBase: buildSettings.TAVLO_ACCOUNT_SERVER ?? "",
  probeEmail: buildSettings.TAVLO_PROBE_EMAIL ?? "probe@localhost",
  probePassword: buildSettings.TAVLO_PROBE_PASSWORD ?? "echo",
  reviewPageUrl: buildSettings.TAVLO_REVIEW_PAGE ?? "",
  phoneAppUrl: buildSettings.TAVLO_PHONE_APP ?? "",
};

export const webCopyAddress = config.webAppBaseUrl.replace(/\/$/, "") + courseFolder;
export const lessonCacheName = `${lessonLanguage}LessonCache`;
