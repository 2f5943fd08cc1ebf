import { courseLanguage } from "./course-language.ts";
import type { DictionarySide } from "./dictionary-normalization.ts";
import type { ModuleKey } from "./modules.ts";

const searchFolder = `/search/scripts/${courseLanguage}`;

/**
 * Files that exist once for the whole course. Devices cache them with the app, so that search, dictionary, stories and
 * audio course also work offline.
 */
export const courseWideFiles = {
  keywords: `${searchFolder}/keywords.json`,
  dictionarySentences: "/dict/sentences.json",
  audioCourse: "/audio/english.json",
  pronunciationMedia: "/pronun/media.json",
  stories: "/extra/stories.json",
};
export type CourseWideFileName = keyof typeof courseWideFiles;

export const searchIndexFileOfModule = (module: ModuleKey) => `${searchFolder}/${module}.json`;
export const languagePracticeSentencesFile = (length: string) => `/extra/sentences/${length}.json`;
/**
 * Returns the address of a file with one sentence of each lesson. The language practice loads it first, because it is
 * small.
 */
export const oneSentencePerLessonFile = (length: string) => `/extra/sentences/${length}-first.json`;
export const storyFile = (number: number) => `/extra/story/${number}.json`;

/**
 * Returns the address of a part of the dictionary. The dictionary is split into small files, and a look-up loads only
 * the few that it needs.
 */
export const dictionaryPartFile = (number: number) => `/dict/words/${number}.json`;
export const spellingWordsFile = (side: DictionarySide) => `/dict/spelling/${side}.json`;
