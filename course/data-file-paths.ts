import { lessonLanguage } from "./config.ts";
import type { ModuleKey } from "./modules.ts";

const search = `/search/scripts/${lessonLanguage}`;

/**
 * Files that hold something of every lesson. The server answers them, a release holds them, and devices keep them with
 * the app, so that the search, the dictionary, the language practice with its stories and the audio course work without
 * a network before they were ever opened. What each consists of stands in `tools/course-wide-files.ts`.
 */
export const courseWideFiles = {
  keywords: `${search}/keywords.json`,
  sentences: "/dict/sentences.json",
  englishSounds: "/audio/english.json",
  pronunciationMedia: "/pronun/media.json",
  stories: "/extra/stories.json",
};
export type CourseWideFile = keyof typeof courseWideFiles;

/**
 * What the search knows of a module's lessons is a file of its own, so are the practice's sentences of a length, and each
 * story. They are kept like the others.
 */
export const searchFile = (module: ModuleKey) => `${search}/${module}.json`;
export const sentencesFile = (length: string) => `/extra/sentences/${length}.json`;
/** One of each lesson: a practice begins with them while all others are on their way. */
export const firstSentencesFile = (length: string) => `/extra/sentences/${length}-first.json`;
export const storyFile = (number: number) => `/extra/story/${number}.json`;

/** The dictionary's words stand in many small files: a look-up needs only a few of them. */
export const wordListFile = (number: number) => `/dict/words/${number}.json`;
/** All words of one of the two languages, for those that are misspelled. */
export const spellingFile = (side: "foreign" | "english") => `/dict/spelling/${side}.json`;
