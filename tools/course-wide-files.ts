import { lengthOf, sentencesIn } from "../app/exercise/plain-sentence.ts";
import { type SentenceLength, sentenceLengths } from "../app/progress/language-practice-scores.ts";
import {
  type CourseWideFile,
  courseWideFiles,
  firstSentencesFile,
  searchFile,
  sentencesFile,
  spellingFile,
  storyFile,
  wordListFile,
} from "../course/data-file-paths.ts";
import { sides, wordListCount } from "../course/dictionary-keys.ts";
import type { Story } from "../course/lesson-format.ts";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import {
  type AudioCourseContent,
  type Item,
  itemsOf,
  type LessonContent,
  type PlainSentence,
  type PracticeSentences,
  type SearchKeywords,
  type SearchLists,
} from "../course/records.ts";
import { audioTitle } from "./compile/convo.ts";
import { type CompiledDictionary, compileDictionary } from "./compile/dictionary.ts";
import { compilePhrases, type Phrases } from "./compile/dictionary-phrases.ts";
import { compileSearchIndex } from "./compile/search-index.ts";
import { compileKeywords } from "./compile/search-keywords.ts";
import { allConversations } from "./conversations.ts";
import { lessonsOf, mediaList } from "./course-content.ts";
import { lessonSource } from "./lesson-source.ts";
import { pronunciationMedia } from "./media/pronunciation-recordings.ts";
import { cachedBySources } from "./source-cache.ts";
import { storyContent, storyList, storySentences, storyTexts } from "./stories.ts";
import { hasLessonsToPlay, sources } from "./written-lessons.ts";

const contents: Record<CourseWideFile, () => Promise<object>> = {
  keywords: searchKeywords,
  sentences: async () => (await coursePhrases()).sentences,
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
    address: courseWideFiles[file as CourseWideFile],
    gather,
  })),
  ...Array.from({ length: wordListCount }, (_, number) => ({
    address: wordListFile(number),
    gather: async () => (await dictionary()).lists[number]!,
  })),
  ...sides.map((side) => ({
    address: spellingFile(side),
    gather: async () => (await dictionary()).spelling[side],
  })),
  { address: "/dict/phrases.json", gather: phrasesOfOldApps },
  ...moduleKeys.map((module) => ({ address: searchFile(module), gather: () => searchIndex(module) })),
  ...sentenceLengths.flatMap((length) => [
    { address: sentencesFile(length), gather: () => practiceSentences(length) },
    { address: firstSentencesFile(length), gather: () => practiceSentences(length, 1) },
  ]),
  ...sources("story").map((number) => ({ address: storyFile(number), gather: () => storyContent(number) })),
];

/** What the search knows of a module's lessons. */
export async function searchIndex(module: ModuleKey): Promise<SearchLists> {
  return compileSearchIndex(module, await lessonsOf(module));
}

/** By which words the search finds lessons beside their titles and index. */
export async function searchKeywords(): Promise<SearchKeywords> {
  const [vocab, block, verb] = await Promise.all((["vocab", "block", "verb"] as const).map(lessonsOf));
  // Who has heard a conversation looks for it by the title that was said.
  const heard = (await allConversations()).map(([number, conversation]) => [
    `convo${number}`,
    audioTitle(number, conversation),
  ]);
  const taught = { vocab, block, verb } as Parameters<typeof compileKeywords>[0];
  return compileKeywords(taught, await searchIndex("verb"), Object.fromEntries(heard));
}

/** What the dictionary knows. Words come first from the lessons that teach words. */
export async function coursePhrases(): Promise<Phrases> {
  const modules = new Set<ModuleKey>(["vocab", "verb", ...moduleKeys]);
  const lessons = await Promise.all([...modules].map(lessonsOf));
  const contents = lessons.flatMap((ofModule) => [...ofModule.values()]);
  const stories = await Promise.all(sources("story").map((number) => lessonSource<Story>("story", number)));
  const texts = await Promise.all(sources("story").map(storyTexts));
  return cachedBySources("phrases", [...contents, ...stories.filter((story) => story !== null)], () =>
    compilePhrases(contents, texts.flat()),
  );
}

async function dictionary(): Promise<CompiledDictionary> {
  return cachedBySources("dictionary", [await coursePhrases()], ([phrases]) => compileDictionary(phrases!));
}

/** Apps that were opened before the dictionary had lists of words ask for everything at once, in this form. */
async function phrasesOfOldApps(): Promise<object> {
  const { asked, words, verbs, sentences } = await coursePhrases();
  const forms = { forms: [], sayings: [], verbs: [] };
  return { asked, words: [...words, ...verbs.flatMap((verb) => verb.forms)], forms, sentences };
}

/** What the language practice draws from at random: sentences of a length, or of all, and so many of each lesson. */
export async function practiceSentences(length?: SentenceLength, most?: number): Promise<PracticeSentences> {
  if (!hasLessonsToPlay) return {};
  const ofModules = moduleKeys.map(async (module) => {
    const lessons = [...(await lessonsOf(module))].filter(([, content]) => holdsOwnSentences(content));
    const items = lessons.map(([number, content]): LessonItems => [number, itemsOf(content)]);
    return [module, sentencesOfEach(items, length, most)] as const;
  });
  const ofStories = sentencesOfEach(await storySentences(), length, most);
  return { ...Object.fromEntries(await Promise.all(ofModules)), story: ofStories };
}

/** Some lessons only gather what others hold. */
function holdsOwnSentences(content: LessonContent[ModuleKey]): boolean {
  if ("sections" in content) return !content.showsEndings;
  const isGathered = "borrowed" in content || ("kind" in content && content.kind === "gathered");
  return !isGathered;
}

type LessonItems = [number: number, items: readonly Item[]];

function sentencesOfEach(lessons: LessonItems[], length?: SentenceLength, most?: number) {
  const isMeant = ({ foreign }: PlainSentence) => !length || lengthOf(foreign) === length;
  return Object.fromEntries(
    lessons
      .map(([number, items]) => [number, sentencesIn(items).filter(isMeant).slice(0, most)] as const)
      .filter(([, sentences]) => sentences.length > 0),
  );
}

/** What the audio course plays. */
export async function audioCourse(): Promise<AudioCourseContent> {
  if (!hasLessonsToPlay) return {};
  const lessons = await lessonsOf("convo");
  const conversations = await allConversations();
  return Object.fromEntries(
    conversations.map(([number, conversation]) => {
      const { titleRecording, items } = lessons.get(number)!;
      const lines = items.map(({ fast, slow, inEnglish }) => ({ fast, slow, inEnglish }));
      return [number, { title: audioTitle(number, conversation), titleRecording, lines }];
    }),
  );
}
