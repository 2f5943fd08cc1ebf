import { type LanguageName, languageBasics, languageNames } from "./language-basics.ts";

/** Vite passes the settings in `import.meta.env`; the server reads its environment. */
export const settings: Record<string, string | undefined> = import.meta.env ?? globalThis.process?.env ?? {};

export const lessonLanguage = (settings.TAVLO_LANGUAGE || "Spanish") as LanguageName;
if (!languageNames.includes(lessonLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

export const language = languageBasics[lessonLanguage];

/** For the `lang` attribute of texts in the course language. */
export const courseLang = language.code;

/** Prefix for the names of the search lists, such as "sp" in "spVocabRed". */
export const searchPrefix = language.langShort.toLowerCase();

/** Folder of the web copy. Copies of several courses may share an address. */
export const courseFolder = `/${lessonLanguage}/`;
