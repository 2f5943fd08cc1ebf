import { courseFolder, lessonLanguage, settings } from "../course/config.ts";
import { abilitiesOf, type BuildKind, deviceKind } from "./build-kinds.ts";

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

const osType = (settings.TAVLO_OS_TYPE || "androidOFFLINE") as BuildKind;
export const abilities = abilitiesOf(osType);

export const config: BuildConfig = {
  osType,
  currentDevice: deviceKind(abilities, globalThis.navigator?.userAgent),
  webAppBaseUrl: settings.TAVLO_WEB_APP_BASE ?? "/",
  accountServerBase: settings.TAVLO_ACCOUNT_SERVER ?? "",
  probeEmail: settings.TAVLO_PROBE_EMAIL ?? "probe@localhost",
  probePassword: settings.TAVLO_PROBE_PASSWORD ?? "echo",
  reviewPageUrl: settings.TAVLO_REVIEW_PAGE ?? "",
  phoneAppUrl: settings.TAVLO_PHONE_APP ?? "",
};

export const webCopyAddress = config.webAppBaseUrl.replace(/\/$/, "") + courseFolder;
export const lessonCacheName = `${lessonLanguage}LessonCache`;
