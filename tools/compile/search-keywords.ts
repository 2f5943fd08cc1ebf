// Collects the words that each lesson teaches, in all their forms. The search finds lessons by these words, and the
// dictionary translates them.

import { courseLanguageBuildData, type LanguageBuildData } from "../../course/language-build-data.ts";
import {
  type AnyLessonContent,
  type BilingualText,
  type BlockLessonContent,
  itemsOfLesson,
  type LessonKeywords,
  type ModuleSearchLists,
  type SearchKeywords,
  searchListName,
  type TranslationPair,
} from "../../course/lesson-content.ts";
import type { LessonKey } from "../../course/map/lesson-keys-and-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { type LessonsByNumber, withoutTags } from "./search-index.ts";

/**
 * Returns the words that a lesson lists, without its sentences. Returns none for verb lessons, because the conjugation
 * rules supply their forms.
 */
export function taughtWords(lesson: AnyLessonContent): TranslationPair[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOfLesson(lesson)
    .filter(({ kind, english }) => kind !== "sentence" && english)
    .map(plainTextPair);
}

export const conjugationRowsOf = (lesson: AnyLessonContent): TranslationPair[] =>
  "tables" in lesson ? lesson.tables.flatMap(({ rows }) => rows).map(plainTextPair) : [];

/**
 * Returns the marked words in a lesson's sentences, each with its marked translation. Skips sentences with several
 * marks, which may not belong together.
 */
export function markedWordPairs(lesson: AnyLessonContent): TranslationPair[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOfLesson(lesson).flatMap(({ kind, foreign, english }): TranslationPair[] => {
    const [word, ...others] = foreign.match(/(?<=<strong>).*?(?=<\/strong>)/g) ?? [];
    const [counterpart, ...more] = english.match(/(?<=<em>).*?(?=<\/em>)/g) ?? [];
    const isPair = kind === "sentence" && word && counterpart && !others.length && !more.length;
    return isPair ? [[withoutTags(word), withoutTags(counterpart)]] : [];
  });
}

export const isExercisePage = (lesson: AnyLessonContent) => "borrowed" in lesson && !("sections" in lesson);

export const plainTextPair = ({ foreign, english }: BilingualText): TranslationPair => [
  withoutTags(foreign),
  withoutTags(english),
];

const { verbs, pluralsAndFeminines, verbFormsOfWord, extraDictionaryWords, commonLookups } =
  courseLanguageBuildData;

type Taught = { [Module in ModuleKey]?: LessonsByNumber<AnyLessonContent> };

export function compileSearchKeywords(
  { vocab = new Map(), block = new Map(), verb = new Map() }: Taught,
  verbIndex: ModuleSearchLists,
  audioCourseTitles: LanguageBuildData["searchKeywords"] = {},
): SearchKeywords {
  const found = new Map<LessonKey, Record<keyof LessonKeywords, Set<string>>>();
  const add = (key: LessonKey, of: keyof LessonKeywords, texts: readonly string[]) => {
    const lesson = found.get(key) ?? { called: new Set(), taught: new Set(), also: new Set() };
    found.set(key, lesson);
    for (const phrase of texts.flatMap(phrasesIn)) if (phrase) lesson[of].add(phrase);
  };
  for (const lists of [courseLanguageBuildData.searchKeywords, audioCourseTitles])
    for (const [key, text] of Object.entries(lists)) add(key as LessonKey, "called", [text!]);
  for (const [number, lesson] of block)
    if ("sections" in lesson) add(`block${number}`, "taught", grammarKeywords(lesson));
  for (const [number, lesson] of vocab) add(`vocab${number}`, "taught", vocabularyKeywords(lesson));
  for (const [number, lesson] of verb) {
    const names = "verb" in lesson && lesson.verb ? lesson.verb.name.split(/ \(|\)/) : [];
    add(`verb${number}`, "called", names);
    add(`verb${number}`, "taught", [...taughtForms(lesson), ...commonEnglishOf(names)]);
  }
  for (const { lessons, forms } of verbs())
    for (const key of lessons) {
      const index = verbIndex[searchListName("VerbRed")]?.[Number(key.replace("verb", "")) - 1] ?? "";
      // Leaves out forms that the search finds anyway: those in the search index, and those with "will", "would" or
      // "was".
      const isNew = (form: string) =>
        !/\b(?:will|would|was) /.test(form) && !index.toLowerCase().includes(` ${form.toLowerCase()} `);
      const inEnglish = forms.flatMap(([, english]) => searchableForms(english));
      add(key, "also", [...forms.map(([form]) => form), ...inEnglish].filter(isNew));
    }
  const lessons = [...found].map(([key, lesson]) => [
    key,
    Object.fromEntries(Object.entries(lesson).map(([of, phrases]) => [of, [...phrases].join(",")])),
  ]);
  const keywords = [...found.values()].flatMap(({ called, taught, also }) => [...called, ...taught, ...also]);
  return {
    lessons: Object.fromEntries(lessons),
    grammar: courseLanguageBuildData.grammarSearchPatterns ?? [],
    untaught: untaughtWords([...vocab.values()], keywords).join(","),
  };
}

function grammarKeywords({ lessonTitle, sections }: BlockLessonContent): string[] {
  const titles = sections.map(({ title }) => plainTextPair(title));
  const taught = titles.flatMap(([foreign]) => foreign.split(/, | \/ /));
  return [...lessonTitle.split(/ \(|\)/), ...titles.flat(), ...commonEnglishOf(taught)];
}

const vocabularyOf = (lesson: AnyLessonContent) => [...taughtWords(lesson), ...markedWordPairs(lesson)];
const extraTranslations = new Map(extraDictionaryWords);

function vocabularyKeywords(lesson: AnyLessonContent): string[] {
  const words = vocabularyOf(lesson);
  const inForeign = words.map(([foreign]) => foreign.toLowerCase());
  return [
    // Further translations: the lesson teaches "la bolsa" as "purse", but people also search for "bag".
    ...inForeign.flatMap((word) => extraTranslations.get(word) ?? []),
    ...commonEnglishOf(inForeign),
    ...[...words, ...words.flatMap(pluralsAndFeminines)].flat(),
    ...words.flatMap(verbFormsOfWord).flatMap(([form, english]) => [form, ...searchableForms(english)]),
  ];
}

/** Returns words that people may search for, but no lesson teaches. */
function untaughtWords(vocabulary: readonly AnyLessonContent[], keywords: readonly string[]): string[] {
  const taught = new Set(vocabulary.flatMap(vocabularyOf).map(([foreign]) => foreign.toLowerCase()));
  const extra = [...extraTranslations].filter(([foreign]) => !taught.has(foreign)).flat();
  const known = new Set(keywords.flatMap((text) => text.split(" ")));
  const common = [...commonEnglish.values()]
    .flat()
    .filter((word) => /^[a-z]+$/.test(word) && !known.has(word) && !known.has(`${word}s`));
  return [...new Set([...extra, ...common].flatMap(phrasesIn))];
}

/** All common translations by Spanish word: "el camión" is a truck, but also a lorry. */
const commonEnglish = new Map<string, string[]>();
for (const [texts, answers] of commonLookups?.english ?? []) {
  const foreign = answers.split(" / ")[0]!.replace(/ \(.*/, "");
  commonEnglish.set(foreign, [...(commonEnglish.get(foreign) ?? []), ...texts.split(" / ")]);
}
const commonEnglishOf = (words: readonly string[]) =>
  words.flatMap((word) => commonEnglish.get(word.toLowerCase()) ?? []);

/** Returns a phrase with and without its remark: "in (inside)" and "in". */
const phrasesIn = (text: string) =>
  text
    .toLowerCase()
    .split(/ \/ |[,¿?¡!…+]+/)
    .flatMap((phrase) => [phrase.replace(/\(.*?\)/g, "").trim(), phrase.trim()]);

/**
 * Returns the forms and tenses that a lesson on an important verb (kind "key") teaches. Its tables also show others.
 */
function taughtForms(lesson: AnyLessonContent): string[] {
  if (!("pairs" in lesson) || lesson.kind !== "key") return [];
  const tenses = new Set(lesson.pairs.map(({ table }) => table));
  const tables = lesson.tables.filter((_, table) => tenses.has(table));
  const rows = tables.flatMap(({ rows }) => rows).map(plainTextPair);
  return [
    ...tables.flatMap(({ tense = [] }) => tense),
    ...rows.flatMap(([form, english]) => [
      form.replace(/^\(.*?\) /, ""),
      ...searchableForms(english),
      english,
    ]),
  ];
}

/** Changes "I spoke / he/she/it spoke" to "I spoke", "spoke" and "she spoke". */
const searchableForms = (english: string) =>
  english.split(" / ").flatMap((meaning) => {
    const [, person, verb] = /^(I|he\/she\/it) (.+)$/.exec(meaning) ?? [];
    if (person === "I") return [meaning, verb!];
    return person ? [`she ${verb}`] : /^\w+$/.test(meaning) ? [meaning] : [];
  });
