import { lessonLanguage } from "./config.ts";
import type { ModuleKey } from "./modules.ts";

const search = `/search/scripts/${lessonLanguage}`;

/**
 * Files made from all lessons. Devices cache them with the app, so that search, dictionary, language practice, stories
 * and audio course work offline, even if they were never opened before. `tools/course-wide-files.ts` makes them.
 */
export const courseWideFiles = {
  keywords: `${search}/keywords.json`,
  sentences: "/dict/sentences.json",
  englishSounds: "/audio/english.json",
  pronunciationMedia: "/pronun/media.json",
  stories: "/extra/stories.json",
};
export type CourseWideFile = keyof typeof courseWideFiles;

/** Search index of one module. This file and those below are cached like the ones above. */
export const searchFile = (module: ModuleKey) => `${search}/${module}.json`;
export const sentencesFile = (length: string) => `/extra/sentences/${length}.json`;
/** One sentence of each lesson, so that a practice can start before all sentences have loaded. */
export const firstSentencesFile = (length: string) => `/extra/sentences/${length}-first.json`;
export const storyFile = (number: number) => `/extra/story/${number}.json`;

/** One of the many small files with the dictionary's words. A look-up loads only the few that it needs. */
export const wordListFile = (number: number) => `/dict/words/${number}.json`;
/** All words of one language, for suggestions when a word is misspelled. */
export const spellingFile = (side: "foreign" | "english") => `/dict/spelling/${side}.json`;
