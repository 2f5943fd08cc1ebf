import { basicsOf, type LanguageName, languageNames } from "../course/basics.ts";
import { abilitiesOf, type BuildKind, deviceOf } from "./abilities.ts";
import type { ModuleKey } from "./addresses.ts";

/** What differs between builds of the app. One build teaches one language in one kind of app shell. */
interface BuildConfig {
  lessonLanguage: LanguageName;
  /** Course code that begins the key of everything kept for a user. */
  langShort: string;
  numberOfLessons: Record<ModuleKey | "pronun", number>;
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
  reviewPageUrl: string;
  /** Where phones get the app that has the whole course on board. */
  phoneAppUrl: string;
}

// The bundler hands the settings in; the server reads them from where the bundler takes them.
const settings: Record<string, string | undefined> = import.meta.env ?? globalThis.process?.env ?? {};

const osType = (settings.TAVLO_OS_TYPE || "androidOFFLINE") as BuildKind;
export const abilities = abilitiesOf(osType);

const lessonLanguage = (settings.TAVLO_LANGUAGE || "Spanish") as LanguageName;
if (!languageNames.includes(lessonLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

/** What the course language brings. */
export const language = basicsOf[lessonLanguage];

export const config: BuildConfig = {
  lessonLanguage,
  langShort: language.langShort,
  numberOfLessons: { ...language.numberOfLessons, pronun: 1 },
  osType,
  currentDevice: deviceOf(abilities, globalThis.navigator?.userAgent),
  webAppBaseUrl: settings.TAVLO_WEB_APP_BASE ?? "/",
  accountServerBase: settings.TAVLO_ACCOUNT_SERVER ?? "",
  probeEmail: settings.TAVLO_PROBE_EMAIL ?? "probe@localhost",
  probePassword: settings.TAVLO_PROBE_PASSWORD ?? "echo",
  reviewPageUrl: settings.TAVLO_REVIEW_PAGE ?? "/review/",
  phoneAppUrl: settings.TAVLO_PHONE_APP ?? "/phone/",
};

/** The course's web copy. It stands in a folder of its own, because copies of several courses may share an address. */
export const courseFolder = `/${config.lessonLanguage}/`;
export const webCopy = config.webAppBaseUrl.replace(/\/$/, "") + courseFolder;
/** Where the web app keeps the lessons that learners take along, under their addresses in the web copy. */
export const lessonCacheName = `${config.lessonLanguage}LessonCache`;

/** Begins the names of the search's lists and elements. */
export const searchPrefix = config.langShort.toLowerCase();

/** Marks a text in the course language: `lang={courseLang}`. */
export const courseLang = language.code;
