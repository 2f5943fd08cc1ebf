import { lessonLanguage } from "./config.ts";
import type { ModuleKey } from "./modules.ts";

const search = `/search/scripts/${lessonLanguage}`;

/**
 * Paths of the files made from all lessons. Devices cache these files with the app, so that search, dictionary,
 * language practice, stories and audio course work offline, even if they were never opened before.
 * `tools/course-wide-files.ts` makes the files.
 */
export const courseWideFiles = {
  keywords: `${search}/keywords.json`,
  sentences: "/dict/sentences.json",
  englishSounds: "/audio/english.json",
  pronunciationMedia: "/pronun/media.json",
  stories: "/extra/stories.json",
};
export type CourseWideFile = keyof typeof courseWideFiles;

/** Path of a module's search index. Devices cache it with the app. */
export const searchIndexFile = (module: ModuleKey) => `${search}/${module}.json`;
export const sentencesFile = (length: string) => `/extra/sentences/${length}.json`;
/**
 * Path of a file with one sentence of each lesson. With it the language practice can start before all sentences have
 * loaded.
 */
export const firstSentencesFile = (length: string) => `/extra/sentences/${length}-first.json`;
export const storyFile = (number: number) => `/extra/story/${number}.json`;

/**
 * Path of one of the many small files with the dictionary's words. A look-up loads only the few files that it needs.
 */
export const dictionaryPartFile = (number: number) => `/dict/words/${number}.json`;
/** Path of a file with all words of one language, for suggestions when a word is misspelled. */
export const dictionaryWordsFile = (side: "foreign" | "english") => `/dict/spelling/${side}.json`;
