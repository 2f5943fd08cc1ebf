import { statSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type ModuleKey, moduleKeys } from "../app/addresses.ts";
import { config } from "../app/config.ts";
import { grammarCatalogue } from "../course/block/catalogue.ts";
import { conversationOfRecording } from "../course/convo/prompts.ts";
import type { Conversation, GrammarLesson, VerbLesson, VocabularyLesson } from "../course/forms.ts";
import type {
  BlockLessonContent,
  EnglishSoundContent,
  ExtraExamples,
  LessonContent,
  PhrasesContent,
  SearchIndexContent,
  VerbLessonContent,
  VocabLessonContent,
} from "../course/records.ts";
import { verbPlans } from "../course/verb/catalogue.ts";
import { endingLessons } from "../course/verb/endings.ts";
import { moreExamples } from "../course/verb/more-examples.ts";
import { compileBlockLesson, compileExercisePage } from "./compile/block.ts";
import { blockPages } from "./compile/block-pages.ts";
import { compileBlockPractice } from "./compile/block-practice.ts";
import { compileConversation } from "./compile/convo.ts";
import { compileEndingLesson } from "./compile/ending.ts";
import { compileEnglishSounds } from "./compile/english-sounds.ts";
import {
  conversationSentences,
  type Extra,
  extraLists,
  findExtras,
  grammarSentences,
  type Sentence,
  verbSentences,
  vocabularySentences,
} from "./compile/extras.ts";
import type { CompiledLesson } from "./compile/lesson.ts";
import { compileSearchIndex, type Lessons } from "./compile/search.ts";
import { compilePhrases } from "./compile/search-phrases.ts";
import { compileVerbLesson } from "./compile/verb.ts";
import { compileMoreExamples } from "./compile/verb-more.ts";
import { compileVerbPractice } from "./compile/verb-practice.ts";
import { compileVocabularyLesson } from "./compile/vocab.ts";
import { compileVocabularyPractice } from "./compile/vocab-practice.ts";
import { commonMedia } from "./media/common.ts";
import { pronunciationMedia } from "./media/pronunciation.ts";
import type { Wish } from "./media/wish.ts";
import { sourceFile, sources, writtenLessons } from "./written.ts";

// The course as the app and the media maker see it: everything here is made from the lesson sources in `course/`.

/** The lesson's record, or null when its source is not written yet. */
export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContent[Module] | null> {
  const content = (await compiledLesson(module, number))?.content as LessonContent[Module] | undefined;
  if (!content) return null;
  return module === "block" ? { ...content, ...(await extrasFor(number)) } : content;
}

/** Addresses of all that a device needs to go through the lesson without a network. */
export async function lessonMedia(module: ModuleKey, number: number): Promise<string[] | null> {
  const lesson = await compiledLesson(module, number);
  if (!lesson) return null;
  const extras = module === "block" ? Object.entries(await extrasFor(number)) : [];
  const borrowed = extras.flatMap(([list, paths]) => {
    const [, kind] = /^(image|fast|slow)Extra/.exec(list) ?? [];
    const ending = kind === "image" ? "" : config.soundType;
    return kind ? paths.map((path) => path.replace("../../", "") + ending) : [];
  });
  return [...new Set([...lesson.media.keys(), ...borrowed, ...commonMedia.keys()])].map((path) => `/${path}`);
}

/** Sentences of other lessons: a set for each section, on exercise pages one for each gathered lesson. */
async function extrasFor(number: number): Promise<ExtraExamples> {
  const gathered = blockPages.get(number)?.gathers ?? [];
  if (gathered.length) {
    const sets = await Promise.all(gathered.map(sectionExtras));
    return Object.assign({}, ...sets.map((extras, index) => extraLists(index + 1, extras.flat())));
  }
  const extras = await sectionExtras(number);
  return Object.assign({}, ...extras.map((list, index) => extraLists(index + 1, list)));
}

async function sectionExtras(number: number): Promise<Extra[][]> {
  const lesson = await lessonSource<GrammarLesson>("block", number);
  const plan = grammarCatalogue[number];
  if (!lesson || !plan) return [];
  const others = (await courseSentences()).filter((sentence) => sentence.lesson !== `block/${number}`);
  return findExtras(lesson.sections, plan.sections, others);
}

/** What each source lends. An edited lesson is another source, so nothing here grows old. */
const lent = new WeakMap<object, Sentence[]>();

async function courseSentences(): Promise<Sentence[]> {
  const lessons = writtenLessons().map(async ([module, number]) => {
    const lesson = await lessonSource<AnyLesson>(module, number);
    if (!lesson) return [];
    const sentences = lent.get(lesson) ?? sentencesOf(number, lesson);
    lent.set(lesson, sentences);
    return sentences;
  });
  return (await Promise.all(lessons)).flat();
}

type AnyLesson = GrammarLesson | VocabularyLesson | Conversation | VerbLesson;

function sentencesOf(number: number, lesson: AnyLesson): Sentence[] {
  if ("sections" in lesson) return grammarSentences(number, lesson);
  if ("sentences" in lesson) return verbSentences(number, lesson);
  return "lines" in lesson ? conversationSentences(number, lesson) : vocabularySentences(number, lesson);
}

/** What the media file at an address of the course holds: "block/12/sounds/sound3.mp3", "screens/block12.jpg". */
export async function wishOf(path: string): Promise<Wish | null> {
  const shared = commonMedia.get(path) ?? pronunciationMedia.get(path);
  if (shared) return shared;
  const [, recording] = /^convo\/audio\/(\w+)\.mp3$/.exec(path) ?? [];
  const [, module, number] = recording
    ? ["", "convo", conversationOfRecording(recording)]
    : (/^(?:screens\/|convo\/images\/)?([a-z]+)\/?(\d+)[AB]?[./]/.exec(path) ?? []);
  if (!number || !moduleKeys.includes(module as ModuleKey)) return null;
  return (await compiledLesson(module as ModuleKey, Number(number)))?.media.get(path) ?? null;
}

/** Every media file that the written lessons and their screens need, by its address. */
export async function allMedia(): Promise<Map<string, Wish>> {
  const lessons = await Promise.all(
    writtenLessons().map(([module, number]) => compiledLesson(module, number)),
  );
  return new Map([...commonMedia, ...pronunciationMedia, ...lessons.flatMap((lesson) => [...lesson!.media])]);
}

/** What the search knows of a module's lessons. */
export async function searchIndex<Module extends ModuleKey>(
  module: Module,
): Promise<SearchIndexContent[Module]> {
  return compileSearchIndex(module, await lessonsOf(module));
}

/** All that the lessons translate. */
export async function coursePhrases(): Promise<PhrasesContent> {
  const [block, vocab, convo, verb] = await Promise.all([
    lessonsOf("block"),
    lessonsOf("vocab"),
    lessonsOf("convo"),
    lessonsOf("verb"),
  ]);
  return compilePhrases({
    block: block.values(),
    vocab: vocab.values(),
    convo: convo.values(),
    verb: verb.values(),
  });
}

/** The English recordings of the conversations that are written. */
export function englishSounds(): EnglishSoundContent {
  return compileEnglishSounds(sources("convo"));
}

/** The written lessons of a module, without its combined practice. */
async function lessonsOf<Module extends ModuleKey>(module: Module): Promise<Lessons<LessonContent[Module]>> {
  const numbers = writtenLessons().flatMap(([of, number]) => (of === module && number > 0 ? [number] : []));
  const lessons = await Promise.all(numbers.map((number) => compiledLesson(module, number)));
  return new Map(numbers.map((number, index) => [number, lessons[index]!.content as LessonContent[Module]]));
}

export async function compiledLesson(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  if (module === "block" && number === 0) {
    const pages = [...blockPages].filter(([, page]) => page.kind !== "lesson");
    const written = await Promise.all(pages.map(([number]) => compiledLesson("block", number)));
    return compileBlockPractice(
      written.flatMap((page) => (page ? [page.content as BlockLessonContent] : [])),
    );
  }
  if (module === "block") {
    const page = blockPages.get(number);
    if (page?.kind === "quiz") {
      const lessons = await Promise.all(
        page.gathers.map((lesson) => lessonSource<GrammarLesson>("block", lesson)),
      );
      return lessons.every((lesson) => lesson !== null) ? compileExercisePage(number, page, lessons) : null;
    }
    const lesson = await lessonSource<GrammarLesson>("block", number);
    return page && lesson ? compileBlockLesson(number, page, lesson) : null;
  }
  if (module === "vocab" && number === 0) {
    const lessons = await Promise.all(sources("vocab").map((written) => compiledLesson("vocab", written)));
    return compileVocabularyPractice(lessons.map((lesson) => lesson!.content as VocabLessonContent));
  }
  if (module === "vocab") {
    const lesson = await lessonSource<VocabularyLesson>("vocab", number);
    return lesson && compileVocabularyLesson(number, lesson);
  }
  if (module === "convo") {
    const lesson = await lessonSource<Conversation>("convo", number);
    return lesson && compileConversation(number, lesson);
  }
  if (module === "verb") return compiledVerbLesson(number);
  return null;
}

async function compiledVerbLesson(number: number): Promise<CompiledLesson | null> {
  if (endingLessons[number]) return compileEndingLesson(number);
  const gathered = moreExamples[number];
  if (gathered) {
    const lessons = await Promise.all(gathered.lessons.map((lesson) => compiledLesson("verb", lesson)));
    if (lessons.some((lesson) => !lesson)) return null;
    return compileMoreExamples(
      number,
      gathered,
      lessons.map((lesson) => lesson!.content as VerbLessonContent),
    );
  }
  if (number === 0) {
    const written = sources("verb").filter((lesson) => verbPlans.has(lesson));
    const lessons = await Promise.all(written.map((lesson) => compiledLesson("verb", lesson)));
    return compileVerbPractice(lessons.map((lesson) => lesson!.content as VerbLessonContent));
  }
  const lesson = await lessonSource<VerbLesson>("verb", number);
  return lesson && compileVerbLesson(number, lesson);
}

/** Every source read so far; to import one again takes a millisecond, and there are hundreds. */
const read = new Map<string, Promise<{ default: unknown }>>();

/** The source as it stands now: an edited file is read again. */
export async function lessonSource<Source>(module: ModuleKey, number: number): Promise<Source | null> {
  const file = sourceFile(module, number);
  const edited = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
  if (!edited) return null;
  // Rounded: tools would take what follows a point for the ending of the file.
  const address = `${pathToFileURL(file)}?${Math.round(edited)}`;
  if (!read.has(address)) read.set(address, import(/* @vite-ignore */ address));
  return (await read.get(address)!).default as Source;
}
