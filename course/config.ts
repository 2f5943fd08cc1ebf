import { type LanguageName, languageBasics, languageNames } from "./language-basics.ts";

/** Settings of the build. Vite passes them in `import.meta.env`; the server reads them from its environment. */
export const buildSettings: Record<string, string | undefined> =
  import.meta.env ?? globalThis.process?.env ?? {};

export const lessonLanguage = (buildSettings.TAVLO_LANGUAGE || "Spanish") as LanguageName;
if (!languageNames.includes(lessonLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

export const language = languageBasics[lessonLanguage];

/** Value of the `lang` attribute for texts in the course language. */
export const courseLanguageCode = language.code;

/** Prefix for the names of the search lists, such as "sp" in "spVocabRed". */
export const searchListPrefix = language.langShort.toLowerCase();

/** Folder of the course in web addresses. It is named after the language, because several courses may share a host. */
export const courseFolder = `/${lessonLanguage}/`;
