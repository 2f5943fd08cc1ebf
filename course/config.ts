import { basicsOf, type LanguageName, languageNames } from "./language-basics.ts";

// The language that this build teaches.

/** The bundler hands the settings in; the server reads them from where the bundler takes them. */
export const settings: Record<string, string | undefined> = import.meta.env ?? globalThis.process?.env ?? {};

export const lessonLanguage = (settings.TAVLO_LANGUAGE || "Spanish") as LanguageName;
if (!languageNames.includes(lessonLanguage))
  throw new Error(`TAVLO_LANGUAGE is one of ${languageNames.join(", ")}.`);

/** What the course language brings. */
export const language = basicsOf[lessonLanguage];

/** Marks a text in the course language: `lang={courseLang}`. */
export const courseLang = language.code;

/** Begins the names of the search's lists and elements. */
export const searchPrefix = language.langShort.toLowerCase();

/** The web copy stands in a folder of its own, because copies of several courses may share an address. */
export const courseFolder = `/${lessonLanguage}/`;
