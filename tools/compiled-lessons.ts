/*
 * Turns a module and a lesson number into a compiled lesson, or null when there is none to
 * compile. Requests enter through compiledLesson, which joins a compilation already running or
 * starts one; the number and the module then decide how the lesson is made. Some lessons come from
 * a source of their own, others from the compiled results of other lessons, which are requested
 * through compiledLesson again. Finished results go through cachedBySources, under a name such as
 * "verb12" and with the objects they were made from.
 */
import type {
  BlockLessonContent,
  LessonContentByModule,
  VerbLessonContent,
} from "../course/lesson-content.ts";
import type { GrammarLesson, VerbLesson, VocabularyLesson } from "../course/lesson-format.ts";
import { type CombinedPracticeModule, hasCombinedPractice, type ModuleKey } from "../course/modules.ts";
import { moreExamplesLessons } from "../course/verb/more-examples-lessons.ts";
import { verbEndingLessons } from "../course/verb/verb-ending-lessons.ts";
import { compilableLessons, courseLanguageHasLessons, isInCourseMap } from "./compilable-lessons.ts";
import { compileCombinedPractice } from "./compile/combined-practice.ts";
import { compileConversation } from "./compile/conversation.ts";
import { compileGrammarExercisePage, compileGrammarLesson } from "./compile/grammar-lesson.ts";
import { grammarMapEntries } from "./compile/grammar-map-entries.ts";
import type { CompiledLesson } from "./compile/lesson-media-collector.ts";
import { compileMoreVerbExamples } from "./compile/more-verb-examples-lesson.ts";
import { compileVerbEndingLesson } from "./compile/verb-ending-lesson.ts";
import { compileVerbLesson } from "./compile/verb-lesson.ts";
import { compileVocabularyLesson } from "./compile/vocabulary-lesson.ts";
import { allConversations, englishRecordingNamesByConversation } from "./conversations.ts";
import { cachedBySources } from "./in-memory-cache.ts";
import { lessonSource } from "./lesson-source.ts";

export async function compiledLessonsOfModule<Module extends ModuleKey>(
  module: Module,
): Promise<Map<number, CompiledLesson<Module, LessonContentByModule[Module]>>> {
  // Number 0 stays out because it stands for the combined practice, which is itself built from
  // this list and would otherwise wait for itself.
  const numbers = compilableLessons().flatMap(([of, number]) =>
    of === module && number > 0 ? [number] : [],
  );
  const lessons = await Promise.all(numbers.map((number) => compiledLesson(module, number)));
  // Promise.all keeps the order of its input, so the same index finds a number and its lesson,
  // whichever compilation ends first.
  return new Map(
    numbers.map((number, index) => [
      number,
      lessons[index] as CompiledLesson<Module, LessonContentByModule[Module]>,
    ]),
  );
}

/**
 * Requests for the same lesson share one compilation, because some lessons are made from two hundred others.
 */
const inProgress = new Map<string, Promise<CompiledLesson | null>>();

export function compiledLesson(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  const name = `${module}${number}`;
  const known = inProgress.get(name);
  if (known) return known;
  // The callback of finally runs in a later microtask, so the entry is set below before it can be
  // deleted. It runs after a failure too, so the next request tries again instead of getting the
  // old error.
  const lesson = compileLesson(module, number).finally(() => inProgress.delete(name));
  inProgress.set(name, lesson);
  return lesson;
}

async function compileLesson(module: ModuleKey, number: number): Promise<CompiledLesson | null> {
  if (!courseLanguageHasLessons || !isInCourseMap(module, number)) return null;
  // Positive numbers go to the module's own compiler. 0 asks for the combined practice, and gives
  // null in a module that has none.
  if (number > 0) return compilers[module](number);
  return hasCombinedPractice(module) ? compiledCombinedPractice(module) : null;
}

const compilers: Record<ModuleKey, (number: number) => Promise<CompiledLesson | null>> = {
  block: compiledGrammarLesson,
  vocab: (number) =>
    compiledFromSource<VocabularyLesson>("vocab", number, (lesson) =>
      compileVocabularyLesson(number, lesson),
    ),
  convo: compiledConversation,
  verb: compiledVerbLesson,
};

async function compiledGrammarLesson(number: number): Promise<CompiledLesson | null> {
  const entry = grammarMapEntries.get(number);
  if (!entry) return null;
  if (entry.lessonNumbers.length === 0)
    return compiledFromSource<GrammarLesson>("block", number, (lesson) =>
      compileGrammarLesson(number, entry, lesson),
    );
  // An exercise page needs the lessons it lists in compiled form. It must not list itself,
  // directly or through another page, or the compilation could never finish.
  const lessons = await Promise.all(entry.lessonNumbers.map((lesson) => compiledLesson("block", lesson)));
  // One lesson that can't be compiled holds back the whole page, so no page appears with part of
  // its material.
  if (lessons.some((lesson) => !lesson)) return null;
  return cachedBySources(
    `block${number}`,
    lessons as CompiledLesson<"block", BlockLessonContent>[],
    (lessons) => compileGrammarExercisePage(number, entry, lessons),
  );
}

/**
 * Compiles a conversation, and does so again when any conversation changes: the names of the English recordings
 * ("engA14") are numbered through all of them.
 */
async function compiledConversation(number: number): Promise<CompiledLesson | null> {
  const all = await allConversations();
  const index = all.findIndex(([other]) => other === number);
  if (index < 0) return null;
  const sources = all.map(([, conversation]) => conversation);
  // All conversations count as sources, though only the one at the index is compiled, since a line
  // added to one can shift the recording names of others.
  return cachedBySources(`convo${number}`, sources, () =>
    withFileNameInErrors("convo", number, () =>
      compileConversation(number, sources[index]!, englishRecordingNamesByConversation(all).get(number)!),
    ),
  );
}

/** Caches the result, because each request for a picture or recording needs its lesson. */
async function compiledFromSource<Source extends object>(
  module: ModuleKey,
  number: number,
  compile: (source: Source) => CompiledLesson | null,
): Promise<CompiledLesson | null> {
  const source = await lessonSource<Source>(module, number);
  if (!source) return null;
  return cachedBySources(`${module}${number}`, [source], () =>
    withFileNameInErrors(module, number, () => compile(source)),
  );
}

/** Names the lesson's file in errors, because the author's mistake is there, and not where the compiler stopped. */
function withFileNameInErrors<Result>(module: ModuleKey, number: number, compile: () => Result): Result {
  // Only errors thrown during the call are caught here, so the callback has to be synchronous: the
  // rejection of a returned promise would pass without the file name. The first error stays
  // available as the cause.
  try {
    return compile();
  } catch (error) {
    throw new Error(`course/${module}/${number}.ts: ${(error as Error).message}`, { cause: error });
  }
}

async function compiledVerbLesson(number: number): Promise<CompiledLesson | null> {
  // The two tables are asked before any source is read, so a number found in one of them never
  // reaches compiledFromSource. Verb endings come first if a number is in both.
  const ending = verbEndingLessons[number];
  if (ending) return cachedBySources(`verb${number}`, [ending], () => compileVerbEndingLesson(number));
  const examples = moreExamplesLessons[number];
  if (examples) {
    const lessons = await Promise.all(examples.lessons.map((lesson) => compiledLesson("verb", lesson)));
    if (lessons.some((lesson) => !lesson)) return null;
    return cachedBySources(
      `verb${number}`,
      lessons as CompiledLesson<"verb", VerbLessonContent>[],
      (lessons) => compileMoreVerbExamples(number, examples, lessons),
    );
  }
  return compiledFromSource<VerbLesson>("verb", number, (lesson) => compileVerbLesson(number, lesson));
}

async function compiledCombinedPractice(module: CombinedPracticeModule): Promise<CompiledLesson> {
  // Only an explicit false keeps a lesson out; one that leaves the property undefined takes part.
  const lessons = [...(await compiledLessonsOfModule(module)).values()]
    .filter(({ inCombinedPractice }) => inCombinedPractice !== false)
    .map(({ content }) => content);
  // Leaves out grammar lessons without exercises of their own. Their sentences are on exercise pages, which are in the
  // list, too.
  const hasExercises = (content: (typeof lessons)[number]) =>
    !("sections" in content) || content.exercises === "here";
  return cachedBySources(`${module}0`, lessons.filter(hasExercises), (lessons) =>
    compileCombinedPractice(module, lessons),
  );
}
