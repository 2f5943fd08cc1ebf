// Finds the Spanish lesson from which a lesson of another course is translated, and returns its lines.

import { languageBuildData } from "../../course/language-build-data.ts";
import type {
  Conversation,
  GrammarLesson,
  VerbLesson,
  VocabularyLesson,
} from "../../course/lesson-format.ts";
import { blockRows } from "../../course/map/block-menu-rows.ts";
import { convoRows } from "../../course/map/convo-menu-rows.ts";
import { courseMaps } from "../../course/map/current-map.ts";
import {
  type CourseMapRow,
  exercisePageCaption,
  numberRange,
} from "../../course/map/lesson-keys-and-rows.ts";
import { firstLookAlikeLesson } from "../../course/map/maps-of-translated-courses.ts";
import { individualVerbs } from "../../course/map/verb-menu-rows.ts";
import { vocabRows } from "../../course/map/vocab-menu-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { expressVerbLessons } from "../../course/verb/express-verb-lessons.ts";
import { lessonSource } from "../lesson-source.ts";
import type { TranslatedLanguage } from "./translated-lines.ts";

type SourceLine = [foreign: string, english: string];

/**
 * Returns true for lessons on the alphabet and on words that look like English. Each language has its own words
 * there, so they are not translated.
 */
const isOwnVocabulary = (number: number) =>
  number >= firstLookAlikeLesson || menuCaption(vocabRows, number)?.[0] === "The Alphabet";

/**
 * Returns true for conversations and most vocabulary lessons: they have a line for each line of the Spanish lesson.
 * Other lessons only follow its topic.
 */
export const isTranslatedLineByLine = (module: ModuleKey, number: number) =>
  module === "convo" || (module === "vocab" && !isOwnVocabulary(number));

/**
 * Conversations and shared vocabulary keep their numbers. Grammar lessons are matched by their
 * English title, and verb lessons by the verb's English or by a list of number ranges. If nothing
 * matches, the result is undefined, and `sourceLinesOf` then returns no lines.
 */
function sameLessonInSpanish(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
): number | undefined {
  if (module === "convo") return number;
  if (module === "vocab") return isOwnVocabulary(number) ? undefined : number;
  const map = courseMaps[language];
  if (module === "block") return lessonWithTitle(blockRows, menuCaption(map.block, number)?.[1]);
  // Outside the range of individual verbs the index fits no entry, so `verb` is undefined and the
  // number ranges below decide.
  const verb = map.individual.verbs[number - map.individual.from];
  if (verb) {
    // The English must be exactly equal. The position in the Spanish list, added to its first
    // number, gives the lesson.
    const same = individualVerbs.verbs.findIndex(([, english]) => english === verb[1]);
    return same < 0 ? undefined : individualVerbs.from + same;
  }
  for (const range of languageBuildData[language].conjugationTableSettings!.spanishCounterparts.split(" ")) {
    // With "5-8=12", lesson 6 becomes 12 + 6 - 5 = 13. In "5=12", `last` falls back to `first`, so
    // the entry covers one lesson. An entry in another form throws here.
    const [, first, last = first, other] = /^(\d+)(?:-(\d+))?=(\d+)/.exec(range)!;
    if (number >= Number(first) && number <= Number(last)) return Number(other) + number - Number(first);
  }
}

/**
 * A row stores only its first number: one with `from` 10 and three captions holds lessons 10, 11
 * and 12.
 */
const lessonsIn = (rows: readonly CourseMapRow[]) =>
  rows.flatMap(({ from, captions }) => captions.map((caption, index) => ({ number: from + index, caption })));

export const menuCaption = (rows: readonly CourseMapRow[], number: number) =>
  lessonsIn(rows).find((lesson) => lesson.number === number)?.caption;

const lessonWithTitle = (rows: readonly CourseMapRow[], english?: string) =>
  lessonsIn(rows).find(({ caption }) => caption[1] === english)?.number;

/**
 * The numbers come from the course's menu, not from its translated texts, so lessons without a
 * translation are included.
 */
export function translatableLessonNumbers(language: TranslatedLanguage, module: ModuleKey): number[] {
  const map = courseMaps[language];
  // The rows in `map.endings` are left out: `translatedLessonContents` reads no translated lines
  // for them.
  const rows = module === "verb" ? [...map.keyVerbs, ...map.express] : map[module];
  const listed = lessonsIn(rows)
    .filter(({ caption }) => caption !== exercisePageCaption)
    .map(({ number }) => number);
  const { from, verbs } = map.individual;
  // Individual verbs are appended last, so the list needs sorting. The comparison is numeric
  // because the default sort would put 10 before 9.
  return [...listed, ...(module === "verb" ? numberRange(from, from + verbs.length - 1) : [])].sort(
    (one, other) => one - other,
  );
}

/**
 * Returns the lines of the Spanish lesson from which a lesson is translated. In their English, "Spanish" becomes
 * "French", for example.
 */
export async function sourceLinesOf(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
): Promise<SourceLine[]> {
  const spanish = sameLessonInSpanish(language, module, number);
  const lines = spanish === undefined ? [] : await spanishLines(module, spanish);
  // Only the English changes. Replacements run one after another, so a later one also sees the
  // result of an earlier one. `differences` compares this English exactly with the translated
  // file, so a changed replacement can make lessons count as outdated.
  return lines.map(([foreign, english]) => [
    foreign,
    Object.entries(languageBuildData[language].englishReplacements!).reduce(
      (text, [from, to]) => text.replaceAll(from, to),
      english,
    ),
  ]);
}

/**
 * A lesson without a source gives an empty list in each module.
 */
async function spanishLines(module: ModuleKey, number: number): Promise<SourceLine[]> {
  if (module === "vocab") {
    const lesson = await lessonSource<VocabularyLesson>(module, number);
    const words = lesson ? [...(lesson.topic ? [lesson.topic] : []), ...lesson.words] : [];
    // Entries without English are dropped, as there is nothing to translate them from.
    return words.filter(([, english]) => english).map(([foreign, english]) => [foreign, english]);
  }
  if (module === "convo") {
    const lesson = await lessonSource<Conversation>(module, number);
    if (!lesson) return [];
    // The title goes first, because the first line of a translated conversation is read as its
    // title. Its English comes from the Spanish menu, so a titled conversation must be listed
    // there.
    const title: SourceLine[] = lesson.title ? [[lesson.title, menuCaption(convoRows, number)![0]]] : [];
    return [...title, ...lesson.lines.map(([foreign, english]): SourceLine => [foreign, english])];
  }
  if (module === "block") {
    const lesson = await lessonSource<GrammarLesson>(module, number);
    const examples = lesson?.sections.flatMap((section) => section.examples) ?? [];
    return examples.map(([foreign, english]) => [withoutGreenMarks(foreign), withoutGreenMarks(english)]);
  }
  const lesson = await lessonSource<VerbLesson>(module, number);
  const verbs = expressVerbLessons[number]?.verbs;
  // In express lessons, the verb at the same index goes before each sentence. `expectedForms`
  // relies on a similar order: it pairs the nth unmarked line with the nth marked sentence.
  return (lesson?.sentences ?? []).flatMap(([foreign, english], index): SourceLine[] => {
    const verb = verbs?.[index];
    const sentence: SourceLine = [withoutGreenMarks(foreign), withoutGreenMarks(english)];
    return verb ? [[verb[0], `to ${verb[1]}`], sentence] : [sentence];
  });
}

/**
 * The match is as short as possible, so "_a_ b _c_" becomes "a b c". A single underscore stays.
 */
const withoutGreenMarks = (text: string) => text.replace(/_(.+?)_/g, "$1");
