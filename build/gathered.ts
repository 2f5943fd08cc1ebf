/*
 * Pairs the address of each gathered file with the function that makes its content. The list
 * itself is built on import, including the story numbers, but no content is made until a caller
 * runs an entry's gather.
 */
import { type GatheredFile, gatheredFiles, searchFile, storyFile } from "../course/gathered-files.ts";
import { moduleKeys } from "../course/modules.ts";
import {
  audioCourse,
  coursePhrases,
  mediaList,
  practiceSentences,
  searchIndex,
  searchKeywords,
} from "./course.ts";
import { pronunciationMedia } from "./media/pronunciation.ts";
import { storyContent, storyList } from "./stories.ts";
import { sources } from "./written.ts";

/**
 * The Record type demands a maker for every GatheredFile, so a new name there does not compile
 * until it is added here.
 */
const contents: Record<GatheredFile, () => Promise<object>> = {
  keywords: searchKeywords,
  phrases: coursePhrases,
  sentences: practiceSentences,
  englishSounds: audioCourse,
  pronunciationMedia: () => mediaList(pronunciationMedia.keys()),
  stories: storyList,
};

export interface Gathered {
  address: string;
  gather(): Promise<object | null>;
}

/** The files that are made from the whole course, and how. */
export const gathered: readonly Gathered[] = [
  ...Object.entries(contents).map(([file, gather]) => ({
    address: gatheredFiles[file as GatheredFile],
    gather,
  })),
  ...moduleKeys.map((module) => ({ address: searchFile(module), gather: () => searchIndex(module) })),
  ...sources("story").map((number) => ({ address: storyFile(number), gather: () => storyContent(number) })),
];
