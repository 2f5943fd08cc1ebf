import { courseFolder, lessonLanguage, settings } from "../course/config.ts";
import { abilitiesOf, type BuildKind, deviceOf } from "./build-kinds.ts";

/** What differs between builds of the app, beside the language that they teach. */
interface BuildConfig {
  /** Screens don't ask for it, but for the abilities that come with it. */
  osType: BuildKind;
  currentDevice: "mobile" | "desktop";
  /** Web copy of the course, for builds that take their media from there. */
  webAppBaseUrl: string;
  /** Empty: the account server is the host that serves the app. */
  accountServerBase: string;
  /** Account whose only use is to tell a wrong password from a missing connection. */
  probeEmail: string;
  probePassword: string;
  /** Empty: there is none, and nobody is asked for a review. */
  reviewPageUrl: string;
  /** Where phones get the app that has the whole course on board. Empty: there is none. */
  phoneAppUrl: string;
}

const osType = (settings.TAVLO_OS_TYPE || "androidOFFLINE") as BuildKind;
export const abilities = abilitiesOf(osType);

export const config: BuildConfig = {
  osType,
  currentDevice: deviceOf(abilities, globalThis.navigator?.userAgent),
  webAppBaseUrl: settings.TAVLO_WEB_APP_BASE ?? "/",
  accountServerBase: settings.TAVLO_ACCOUNT_SERVER ?? "",
  probeEmail: settings.TAVLO_PROBE_EMAIL ?? "probe@localhost",
  probePassword: settings.TAVLO_PROBE_PASSWORD ?? "echo",
  reviewPageUrl: settings.TAVLO_REVIEW_PAGE ?? "",
  phoneAppUrl: settings.TAVLO_PHONE_APP ?? "",
};

export const webCopy = config.webAppBaseUrl.replace(/\/$/, "") + courseFolder;
/** Where the web app keeps the lessons that learners take along, under their addresses in the web copy. */
export const lessonCacheName = `${lessonLanguage}LessonCache`;
