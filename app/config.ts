import { courseFolder, lessonLanguage, settings } from "../course/config.ts";
import { abilitiesOf, type BuildKind, deviceKind } from "./build-kinds.ts";

/** Settings that differ between builds of the app. The language taught is set elsewhere. */
interface BuildConfig {
  /** The kind of build. Screens check its `abilities` instead of its name. */
  osType: BuildKind;
  currentDevice: "mobile" | "desktop";
  /** Base address of the course's web copy, from which some builds load pictures and recordings. */
  webAppBaseUrl: string;
  /** Address of the account server. If empty, it is the host that serves the app. */
  accountServerBase: string;
  /** E-mail address of an account whose only use is to tell a wrong password from a missing connection. */
  probeEmail: string;
  probePassword: string;
  /** Address where learners write reviews. If empty, nobody is asked for a review. */
  reviewPageUrl: string;
  /** Address where phones get the app with the whole course. Empty if there is no such app. */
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
/**
 * Name of the cache with the lessons that learners downloaded. Files are cached under their addresses in the
 * web copy.
 */
export const lessonCacheName = `${lessonLanguage}LessonCache`;
