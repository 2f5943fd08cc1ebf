import { type GatheredFile, gatheredFiles } from "../course/gathered-files.ts";
import { audioCourse, coursePhrases, practiceSentences, searchIndex, searchKeywords } from "./course.ts";
import { pronunciationMedia } from "./media/pronunciation.ts";

const contents: Record<GatheredFile, () => Promise<object>> = {
  blockSearch: () => searchIndex("block"),
  vocabSearch: () => searchIndex("vocab"),
  convoSearch: () => searchIndex("convo"),
  verbSearch: () => searchIndex("verb"),
  keywords: searchKeywords,
  phrases: coursePhrases,
  sentences: practiceSentences,
  englishSounds: audioCourse,
  pronunciationMedia: async () => [...pronunciationMedia.keys()].map((path) => `/${path}`),
};

/** The files that are made from the whole course, and how. */
export const gathered = Object.entries(contents).map(([file, gather]) => ({
  address: gatheredFiles[file as GatheredFile],
  gather,
}));
