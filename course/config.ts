import { type LanguageName, languageBasics, languageNames } from "./language-basics.ts";

/** Pages get these settings from Vite, and the server from its environment. */
export const buildSettings: Record<string, string | undefined> =
  import.meta.env ?? globalThis.process?.env ?? {};

export const courseLanguage = (buildSettings.TAVLO_LANGUAGE || "Spanish") as LanguageName;
if (!languageNames.includes(courseLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

export const courseLanguageBasics = languageBasics[courseLanguage];

export const courseLanguageCode = courseLanguageBasics.code;

export const searchListPrefix = courseLanguageBasics.langShort.toLowerCase();

/** Several courses may share a host, each in a folder named after its language. */
export const courseBasePath = `/${courseLanguage}/`;
