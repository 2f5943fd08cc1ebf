import { courseLanguage } from "./config.ts";
import type { ModuleKey } from "./modules.ts";

const search = `/search/scripts/${courseLanguage}`;

/**
 * Files made from all lessons. Devices cache them with the app, so that search, dictionary, language practice, stories
 * and audio course also work offline.
 */
export const courseWideFiles = {
  keywords: `${search}/keywords.json`,
  sentences: "/dict/sentences.json",
  englishSounds: "/audio/english.json",
  pronunciationMedia: "/pronun/media.json",
  stories: "/extra/stories.json",
};
export type CourseWideFile = keyof typeof courseWideFiles;

export const searchIndexFile = (module: ModuleKey) => `${search}/${module}.json`;
export const sentencesFile = (length: string) => `/extra/sentences/${length}.json`;
/**
 * This file has one sentence of each lesson. With it the language practice can start before all sentences have loaded.
 */
export const oneSentencePerLessonFile = (length: string) => `/extra/sentences/${length}-first.json`;
export const storyFile = (number: number) => `/extra/story/${number}.json`;

/** The dictionary is split into small files. A look-up loads only the few that it needs. */
export const dictionaryPartFile = (number: number) => `/dict/words/${number}.json`;
export const spellingWordsFile = (side: "foreign" | "english") => `/dict/spelling/${side}.json`;
