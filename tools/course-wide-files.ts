import { sentenceLengthCategory, standaloneSentences } from "../app/exercise/language-practice-sentences.ts";
import { type SentenceLength, sentenceLengths } from "../app/progress/language-practice-scores.ts";
import {
  type CourseWideFileName,
  courseWideFiles,
  dictionaryPartFile,
  languagePracticeSentencesFile,
  oneSentencePerLessonFile,
  searchIndexFileOfModule,
  spellingWordsFile,
  storyFile,
} from "../course/course-wide-file-paths.ts";
import { dictionaryPartCount, dictionarySides } from "../course/dictionary-normalization.ts";
import {
  type AnyLessonContent,
  type AudioCourseContent,
  type ContentItem,
  itemsOfLesson,
  type LanguagePracticeSentences,
  type ModuleSearchLists,
  type PlainSentence,
  type SearchKeywords,
} from "../course/lesson-content.ts";
import type { Story } from "../course/lesson-format.ts";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import { courseLanguageHasLessons, lessonNumbersWithSource } from "./compilable-lessons.ts";
import { audioCourseTitle } from "./compile/conversation.ts";
import { type CompiledDictionary, compileDictionary } from "./compile/dictionary.ts";
import { type DictionaryMaterial, dictionaryMaterialOf } from "./compile/dictionary-material.ts";
import { compileSearchIndex } from "./compile/search-index.ts";
import { compileSearchKeywords } from "./compile/search-keywords.ts";
import { allConversations } from "./conversations.ts";
import { cachedBySources } from "./in-memory-cache.ts";
import { lessonContentsOfModule, mediaHashesAt } from "./lesson-content-and-media.ts";
import { lessonSource } from "./lesson-source.ts";
import { pronunciationRecordings } from "./media/pronunciation-recordings.ts";
import { spanishStoryTexts, standaloneStorySentences, storyContent, storyList } from "./stories.ts";

const contents: Record<CourseWideFileName, () => Promise<object>> = {
  keywords: searchKeywords,
  dictionarySentences: async () => (await collectDictionaryMaterial()).sentences,
  audioCourse,
  pronunciationMedia: () => mediaHashesAt(pronunciationRecordings.keys()),
  stories: storyList,
};

interface FileCompiler {
  address: string;
  compile(): Promise<object | null>;
}

export const courseWideFileCompilers: readonly FileCompiler[] = [
  ...Object.entries(contents).map(([file, compile]) => ({
    address: courseWideFiles[file as CourseWideFileName],
    compile,
  })),
  ...Array.from({ length: dictionaryPartCount }, (_, number) => ({
    address: dictionaryPartFile(number),
    compile: async () => (await dictionary()).parts[number]!,
  })),
  ...dictionarySides.map((side) => ({
    address: spellingWordsFile(side),
    compile: async () => (await dictionary()).spelling[side],
  })),
  ...moduleKeys.map((module) => ({
    address: searchIndexFileOfModule(module),
    compile: () => searchIndex(module),
  })),
  ...sentenceLengths.flatMap((length) => [
    { address: languagePracticeSentencesFile(length), compile: () => languagePracticeSentences(length) },
    { address: oneSentencePerLessonFile(length), compile: () => languagePracticeSentences(length, 1) },
  ]),
  ...lessonNumbersWithSource("story").map((number) => ({
    address: storyFile(number),
    compile: () => storyContent(number),
  })),
];

export async function searchIndex(module: ModuleKey): Promise<ModuleSearchLists> {
  return compileSearchIndex(module, await lessonContentsOfModule(module));
}

export async function searchKeywords(): Promise<SearchKeywords> {
  const [vocab, block, verb] = await Promise.all(
    (["vocab", "block", "verb"] as const).map(lessonContentsOfModule),
  );
  // Adds the titles that conversations have in the audio course as keywords, because people search for them, too.
  const audioCourseTitles = (await allConversations()).map(([number, conversation]) => [
    `convo${number}`,
    audioCourseTitle(number, conversation),
  ]);
  const taught = { vocab, block, verb } as Parameters<typeof compileSearchKeywords>[0];
  return compileSearchKeywords(taught, await searchIndex("verb"), Object.fromEntries(audioCourseTitles));
}

/**
 * Returns the texts from which the dictionary is made. The lessons that teach words come first, so that their
 * translations are first in the dictionary.
 */
export async function collectDictionaryMaterial(): Promise<DictionaryMaterial> {
  const modules = new Set<ModuleKey>(["vocab", "verb", ...moduleKeys]);
  const lessons = await Promise.all([...modules].map(lessonContentsOfModule));
  const contents = lessons.flatMap((ofModule) => [...ofModule.values()]);
  const stories = await Promise.all(
    lessonNumbersWithSource("story").map((number) => lessonSource<Story>("story", number)),
  );
  const texts = await Promise.all(lessonNumbersWithSource("story").map(spanishStoryTexts));
  return cachedBySources(
    "dictionary material",
    [...contents, ...stories.filter((story) => story !== null)],
    () => dictionaryMaterialOf(contents, texts.flat()),
  );
}

async function dictionary(): Promise<CompiledDictionary> {
  return cachedBySources("dictionary", [await collectDictionaryMaterial()], ([material]) =>
    compileDictionary(material!),
  );
}

export async function languagePracticeSentences(
  length?: SentenceLength,
  maxPerLesson?: number,
): Promise<LanguagePracticeSentences> {
  if (!courseLanguageHasLessons) return {};
  const ofModules = moduleKeys.map(async (module) => {
    const lessons = [...(await lessonContentsOfModule(module))].filter(([, content]) =>
      isInLanguagePractice(content),
    );
    const items = lessons.map(([number, content]): LessonItems => [number, itemsOfLesson(content)]);
    return [module, sentencesOfEach(items, length, maxPerLesson)] as const;
  });
  const ofStories = sentencesOfEach(await standaloneStorySentences(), length, maxPerLesson);
  return { ...Object.fromEntries(await Promise.all(ofModules)), story: ofStories };
}

function isInLanguagePractice(content: AnyLessonContent): boolean {
  if ("sections" in content) return !content.showsEndings;
  const repeatsSentences = "borrowed" in content || ("kind" in content && content.kind === "gathered");
  return !repeatsSentences;
}

type LessonItems = [number: number, items: readonly ContentItem[]];

function sentencesOfEach(lessons: LessonItems[], length?: SentenceLength, maxPerLesson?: number) {
  const fits = ({ foreign }: PlainSentence) => !length || sentenceLengthCategory(foreign) === length;
  return Object.fromEntries(
    lessons
      .map(
        ([number, items]) =>
          [number, standaloneSentences(items).filter(fits).slice(0, maxPerLesson)] as const,
      )
      .filter(([, sentences]) => sentences.length > 0),
  );
}

export async function audioCourse(): Promise<AudioCourseContent> {
  if (!courseLanguageHasLessons) return {};
  const lessons = await lessonContentsOfModule("convo");
  const conversations = await allConversations();
  return Object.fromEntries(
    conversations.map(([number, conversation]) => {
      const { titleRecording, items } = lessons.get(number)!;
      const lines = items.map(({ fast, slow, inEnglish }) => ({ fast, slow, inEnglish }));
      return [number, { title: audioCourseTitle(number, conversation), titleRecording, lines }];
    }),
  );
}
