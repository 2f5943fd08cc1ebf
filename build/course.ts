import { sentencesIn } from "../app/exercise/plain-sentence.ts";
import type { GrammarLesson, Loan, Section, VerbLesson, VocabularyLesson } from "../course/forms.ts";
import { isPracticed, type ModuleKey, moduleKeys, type PracticeModule } from "../course/modules.ts";
import {
  type AudioCourseContent,
  type BlockPresentation,
  type Example,
  type Item,
  itemsOf,
  type LessonContent,
  type MediaList,
  type PhrasesContent,
  type PracticeSentences,
  type SearchKeywords,
  type SearchLists,
  type VerbLessonContent,
} from "../course/records.ts";
import { endingLessons } from "../course/verb/endings.ts";
import { moreExamples } from "../course/verb/more-examples.ts";
import { compileBlockLesson, compileExercisePage } from "./compile/block.ts";
import { blockPages } from "./compile/block-pages.ts";
import { audioTitle, compileConversation } from "./compile/convo.ts";
import { compileEndingLesson } from "./compile/ending.ts";
import { fitsOf, markedFor, noteOn, placeOf, type Sentence, sentencesOf } from "./compile/extras.ts";
import { knownWords } from "./compile/known-words.ts";
import type { CompiledLesson } from "./compile/lesson.ts";
import { LookAlikes, withLookAlikes } from "./compile/look-alikes.ts";
import { compilePractice } from "./compile/practice.ts";
import { compileSearchIndex, type Lessons } from "./compile/search.ts";
import { compilePhrases } from "./compile/search-phrases.ts";
import { compileVerbLesson } from "./compile/verb.ts";
import { compileMoreExamples } from "./compile/verb-more.ts";
import { compileVocabularyLesson } from "./compile/vocab.ts";
import { compileKeywords } from "./compile/words.ts";
import { allConversations, conversationHeardIn, namesInEnglish } from "./conversations.ts";
import { markOf } from "./media/cache.ts";
import { commonMedia } from "./media/common.ts";
import { pronunciationMedia } from "./media/pronunciation.ts";
import type { Wish } from "./media/wish.ts";
import { lessonSource } from "./source.ts";
import { storyMedia, storySentences, storyTexts, storyWish } from "./stories.ts";
import { translatedLessons } from "./translate/records.ts";
import { isInMap, isPlayed, sources, writtenLessons } from "./written.ts";

// The course as the app and the media maker see it: everything here is made from the lesson sources in `course/`.

/** The lesson's record, or null when its source is not written yet. */
export async function lessonContent<Module extends ModuleKey>(
  module: Module,
  number: number,
): Promise<LessonContent[Module] | null> {
  const content = (await compiledLesson(module, number))?.content as LessonContent[Module] | undefined;
  if (!content || module === "convo") return content ?? null;
  const whole = "borrowed" in content ? { ...content, borrowed: await borrowedBy(number) } : content;
  const found = await lookAlikes();
  return madeOf(`${module}${number} with look-alikes`, [whole, found], () =>
    withLookAlikes(module, whole, found),
  );
}

async function lookAlikes(): Promise<LookAlikes> {
  const lessons = (await Promise.all([lessonsOf("vocab"), lessonsOf("block")])).flatMap((of) => [
    ...of.values(),
  ]);
  return madeOf("look-alikes", lessons, () => new LookAlikes(knownWords(lessons)));
}

/** All that a device needs to go through the lesson without a network. */
export async function lessonMedia(module: ModuleKey, number: number): Promise<MediaList | null> {
  const lesson = await compiledLesson(module, number);
  if (!lesson) return null;
  // Of the music the device keeps what it has played.
  const common = [...commonMedia].flatMap(([path, { kind }]) => (kind === "music" ? [] : [path]));
  const own = [...lesson.media.keys(), ...common];
  // Lessons show much of what stands in other folders. A practice draws from too many to take them all along.
  const shown = number > 0 ? mediaIn(await lessonContent(module, number)) : [];
  return mediaList([...own, ...shown]);
}

function mediaIn(content: object | null): string[] {
  const addresses = JSON.stringify(content).matchAll(/"\/([^"]+\.(?:mp3|jpg|png))"/g);
  return [...addresses].map(([, path]) => path!);
}

export async function mediaList(paths: Iterable<string>): Promise<MediaList> {
  const list: MediaList = {};
  for (const path of paths) {
    const wish = await wishOf(path);
    if (wish) list[`/${path}`] = markOf(wish);
  }
  return list;
}

/** Sentences of other lessons, section by section; on exercise pages gathered lesson by gathered lesson. */
async function borrowedBy(number: number): Promise<Example[]> {
  const gathered = blockPages.get(number)?.gathers ?? [];
  const sets = gathered.length
    ? (await Promise.all(gathered.map(sectionExtras))).map((extras) => extras.flat())
    : await sectionExtras(number);
  return sets.flatMap((items, section) => items.map((item) => ({ ...item, section })));
}

async function sectionExtras(number: number): Promise<Item[][]> {
  const lesson = await lessonSource<GrammarLesson>("block", number);
  const sections = lesson?.sections ?? [];
  return Promise.all(
    sections.map(async (section) => {
      const loans = (section.borrows ?? []).map((loan) => borrowed(section, loan));
      // One that no longer holds the word is left out until its author chooses another; the checker tells.
      return (await Promise.all(loans)).filter((item) => item !== null);
    }),
  );
}

/** A sentence of another lesson as the section shows it; null when it does not hold the taught word. */
export async function borrowed(section: Section, loan: Loan): Promise<Item | null> {
  const { module, lesson, position } = placeOf(loan);
  const sentence = (await lessonSentences(module, lesson))[position - 1];
  const marked = sentence && markedFor(section, loan, sentence);
  if (!marked) return null;
  const form = /<strong>(.*?)<\/strong>/.exec(marked.foreign)![1]!.toLowerCase();
  const { loanHint } = section;
  const hint = typeof loanHint === "string" ? loanHint : loanHint?.[form];
  return {
    kind: "sentence",
    ...sentence,
    ...marked,
    ...noteOn(marked),
    ...fitsOf(loan),
    ...(hint && { hint }),
  };
}

/** What each source lends. An edited lesson is another source, so nothing here grows old. */
const lent = new WeakMap<object, Sentence[]>();

export async function lessonSentences(module: ModuleKey, number: number): Promise<Sentence[]> {
  const source = await lessonSource<object>(module, number);
  if (!source) return [];
  const known = lent.get(source);
  if (known) return known;
  const content = (await compiledLesson(module, number))?.content;
  const sentences = content ? sentencesOf(module, number, itemsOf(content)) : [];
  lent.set(source, sentences);
  return sentences;
}

/** What the media file at an address of the course holds: "block/12/sounds/sound3.mp3", "screens/block12.jpg". */
export async function wishOf(path: string): Promise<Wish | null> {
  const shared = commonMedia.get(path) ?? pronunciationMedia.get(path) ?? (await storyWish(path));
  if (shared) return shared;
  const [, recording] = /^convo\/audio\/(\w+)\.mp3$/.exec(path) ?? [];
  const [, module, number] = recording
    ? ["", "convo", await conversationHeardIn(recording)]
    : (/^(?:screens\/|convo\/images\/)?([a-z]+)\/?(\d+)[AB]?[./]/.exec(path) ?? []);
  if (!number || !moduleKeys.includes(module as ModuleKey)) return null;
  return (await compiledLesson(module as ModuleKey, Number(number)))?.media.get(path) ?? null;
}

/** Every media file that the written lessons, the stories and their screens need, by its address. */
export async function allMedia(): Promise<Map<string, Wish>> {
  const lessons = await Promise.all(
    writtenLessons().map(([module, number]) => compiledLesson(module, number)),
  );
  return new Map([
    ...commonMedia,
    ...pronunciationMedia,
    ...(await storyMedia()),
    ...lessons.flatMap((lesson) => [...lesson!.media]),
  ]);
}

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
export async function coursePhrases(): Promise<PhrasesContent> {
  const modules = new Set<ModuleKey>(["vocab", "verb", ...moduleKeys]);
  const lessons = await Promise.all([...modules].map(lessonsOf));
  const stories = await Promise.all(sources("story").map(storyTexts));
  return compilePhrases(
    lessons.flatMap((ofModule) => [...ofModule.values()]),
    stories.flat(),
  );
}

/** What the language practice draws from at random. */
export async function practiceSentences(): Promise<PracticeSentences> {
  if (!isPlayed) return {};
  const ofModules = moduleKeys.map(async (module) => {
    const lessons = [...(await lessonsOf(module))].filter(([, content]) => holdsOwnSentences(content));
    return [module, sentencesOfEach(lessons.map(([number, content]) => [number, itemsOf(content)]))] as const;
  });
  const ofStories = sentencesOfEach(await storySentences());
  return { ...Object.fromEntries(await Promise.all(ofModules)), story: ofStories };
}

/** Some lessons only gather what others hold. */
function holdsOwnSentences(content: LessonContent[ModuleKey]): boolean {
  if ("sections" in content) return !content.showsEndings;
  const isGathered = "borrowed" in content || ("kind" in content && content.kind === "gathered");
  return !isGathered;
}

const sentencesOfEach = (lessons: [number: number, items: readonly Item[]][]) =>
  Object.fromEntries(
    lessons
      .map(([number, items]) => [number, sentencesIn(items)] as const)
      .filter(([, sentences]) => sentences.length > 0),
  );

/** What the audio course plays. */
export async function audioCourse(): Promise<AudioCourseContent> {
  if (!isPlayed) return {};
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

/** The written lessons of a module, without its combined practice. */
async function lessonsOf<Module extends ModuleKey>(module: Module): Promise<Lessons<LessonContent[Module]>> {
  if (!isPlayed) return translatedLessons(module);
  const lessons = await compiledLessonsOf(module);
  return new Map([...lessons].map(([number, { content }]) => [number, content]));
}

async function compiledLessonsOf<Module extends ModuleKey>(
  module: Module,
): Promise<Map<number, CompiledLesson<Module, LessonContent[Module]>>> {
  const numbers = writtenLessons().flatMap(([of, number]) => (of === module && number > 0 ? [number] : []));
  const lessons = await Promise.all(numbers.map((number) => compiledLesson(module, number)));
  return new Map(
    numbers.map((number, index) => [number, lessons[index] as CompiledLesson<Module, LessonContent[Module]>]),
  );
}

/** Lessons that are being compiled. Hundreds may ask for the same at a time, and some gather two hundred others. */
const underway = new Map<string, Promise<CompiledLesson | null>>();

export function compiledLesson(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  const name = `${module}${number}`;
  const known = underway.get(name);
  if (known) return known;
  const lesson = compiledNow(module, number).finally(() => underway.delete(name));
  underway.set(name, lesson);
  return lesson;
}

async function compiledNow(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  if (!isPlayed || !isInMap(module, number)) return null;
  if (number > 0) return compilers[module](number);
  return isPracticed(module) ? compiledPractice(module) : null;
}

const compilers: Record<ModuleKey, (number: number) => Promise<CompiledLesson | null>> = {
  block: compiledGrammarLesson,
  vocab: (number) =>
    compiledOnce<VocabularyLesson>("vocab", number, (lesson) => compileVocabularyLesson(number, lesson)),
  convo: compiledConversation,
  verb: compiledVerbLesson,
};

async function compiledGrammarLesson(number: number): Promise<CompiledLesson | null> {
  const page = blockPages.get(number);
  if (!page) return null;
  if (page.gathers.length === 0)
    return compiledOnce<GrammarLesson>("block", number, (lesson) => compileBlockLesson(number, page, lesson));
  const lessons = await Promise.all(page.gathers.map((lesson) => compiledLesson("block", lesson)));
  if (lessons.some((lesson) => !lesson)) return null;
  return madeOf(`block${number}`, lessons as CompiledLesson<"block", BlockPresentation>[], (lessons) =>
    compileExercisePage(number, page, lessons),
  );
}

/** Its recordings in English are counted on from the conversations before it. */
async function compiledConversation(number: number): Promise<CompiledLesson | null> {
  const all = await allConversations();
  const place = all.findIndex(([other]) => other === number);
  if (place < 0) return null;
  const sources = all.map(([, conversation]) => conversation);
  return madeOf(`convo${number}`, sources, () =>
    compileConversation(number, sources[place]!, namesInEnglish(all).get(number)!),
  );
}

/** What was made of each source. An edited lesson is another source, so nothing here grows old. */
const compiled = new WeakMap<object, CompiledLesson>();

/** Each request for a picture or a recording asks for its lesson. */
async function compiledOnce<Source extends object>(
  module: ModuleKey,
  number: number,
  compile: (source: Source) => CompiledLesson | null,
): Promise<CompiledLesson | null> {
  const source = await lessonSource<Source>(module, number);
  return source && madeOnce(source, compile);
}

function madeOnce<Source extends object>(
  source: Source,
  compile: (source: Source) => CompiledLesson | null,
): CompiledLesson | null {
  const lesson = compiled.get(source) ?? compile(source);
  if (lesson) compiled.set(source, lesson);
  return lesson;
}

/** What was made of several lessons, and of which. */
const gathered = new Map<string, { lessons: readonly object[]; made: object }>();

/** Some gather two hundred lessons: that is done again only when one of them is another. */
function madeOf<Lesson extends object, Made extends object>(
  name: string,
  lessons: readonly Lesson[],
  make: (lessons: readonly Lesson[]) => Made,
): Made {
  const known = gathered.get(name);
  if (known?.lessons.length === lessons.length && known.lessons.every((one, at) => one === lessons[at]))
    return known.made as Made;
  const made = make(lessons);
  gathered.set(name, { lessons, made });
  return made;
}

async function compiledVerbLesson(number: number): Promise<CompiledLesson | null> {
  const ending = endingLessons[number];
  if (ending) return madeOnce(ending, () => compileEndingLesson(number));
  const examples = moreExamples[number];
  if (examples) {
    const lessons = await Promise.all(examples.lessons.map((lesson) => compiledLesson("verb", lesson)));
    if (lessons.some((lesson) => !lesson)) return null;
    return madeOf(`verb${number}`, lessons as CompiledLesson<"verb", VerbLessonContent>[], (lessons) =>
      compileMoreExamples(number, examples, lessons),
    );
  }
  return compiledOnce<VerbLesson>("verb", number, (lesson) => compileVerbLesson(number, lesson));
}

async function compiledPractice(module: PracticeModule): Promise<CompiledLesson> {
  const lessons = [...(await compiledLessonsOf(module)).values()]
    .filter(({ inPractice }) => inPractice !== false)
    .map(({ content }) => content);
  // The exercise page of its category asks what a grammar lesson doesn't ask itself.
  const hasExercises = (content: (typeof lessons)[number]) =>
    !("sections" in content) || content.exercises === "here";
  return madeOf(`${module}0`, lessons.filter(hasExercises), (lessons) => compilePractice(module, lessons));
}
