import { type CourseLanguage, languageBasics, languageNames } from "./language-basics.ts";

/**
 * Environment variables such as `TAVLO_LANGUAGE`. Pages get them from Vite, and the server from its own environment.
 */
export const environmentVariables: Record<string, string | undefined> =
  import.meta.env ?? globalThis.process?.env ?? {};

export const courseLanguage = (environmentVariables.TAVLO_LANGUAGE || "Spanish") as CourseLanguage;
if (!languageNames.includes(courseLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

export const courseLanguageBasics = languageBasics[courseLanguage];

export const courseLanguageCode = courseLanguageBasics.code;

/** "sp" for Spanish. The names of search lists begin with it, and so do ids on the search screen. */
export const courseLanguageAbbreviation = courseLanguageBasics.langShort.toLowerCase();

/**
 * Start of the course's addresses: "/Spanish/". The language is in it, so that courses in several languages can share a
 * host.
 */
export const courseBasePath = `/${courseLanguage}/`;
