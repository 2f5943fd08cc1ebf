// Collects the words that each lesson teaches, in all their forms. The search finds lessons by these words, and the
// dictionary translates them.

import { courseLanguageBuildData, type LanguageBuildData } from "../../course/language-build-data.ts";
import {
  type BilingualText,
  itemsOf,
  type LessonContentByModule,
  type LessonKeywords,
  type ModuleSearchLists,
  type SearchKeywords,
  searchListName,
  type TranslationPair,
} from "../../course/lesson-content.ts";
import type { LessonKey } from "../../course/map/menu-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { type LessonsByNumber, withoutTags } from "./search-index.ts";

export type AnyLessonContent = LessonContentByModule[keyof LessonContentByModule];

/**
 * Returns the words that a lesson lists with their translation, without its sentences. Returns none for verb lessons,
 * because the conjugation rules supply their forms.
 */
export function taughtWords(lesson: AnyLessonContent): TranslationPair[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOf(lesson)
    .filter(({ kind, english }) => kind !== "sentence" && english)
    .map(plainTextPair);
}

export const conjugationRowsOf = (lesson: AnyLessonContent): TranslationPair[] =>
  "tables" in lesson ? lesson.tables.flatMap(({ rows }) => rows).map(plainTextPair) : [];

/**
 * Returns the words that are marked in a lesson's sentences, each with its marked translation. Skips sentences with
 * several marks, because it isn't clear which of them belong together.
 */
export function markedWordPairs(lesson: AnyLessonContent): TranslationPair[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOf(lesson).flatMap(({ kind, foreign, english }): TranslationPair[] => {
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

const { verbs, pluralsAndFeminines, verbFormsOfWord } = courseLanguageBuildData;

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
  const otherNames = englishNames();
  const namesOf = (texts: readonly string[]) =>
    texts.flatMap((text) => otherNames.get(text.toLowerCase()) ?? []);
  for (const [number, lesson] of block)
    if ("sections" in lesson)
      add(`block${number}`, "taught", [
        ...lesson.lessonTitle.split(/ \(|\)/),
        ...lesson.sections.flatMap(({ title }) => plainTextPair(title)),
        ...namesOf(lesson.sections.flatMap(({ title }) => plainTextPair(title)[0].split(/, | \/ /))),
      ]);
  const listedTranslations = new Map(courseLanguageBuildData.extraDictionaryWords);
  const untaught = new Map(listedTranslations);
  for (const [number, lesson] of vocab) {
    const words = [...taughtWords(lesson), ...markedWordPairs(lesson)];
    const names = words.map(([foreign]) => foreign.toLowerCase());
    // Adds further translations as keywords: the lesson teaches "la bolsa" as "purse", but people also search for "bag".
    add(`vocab${number}`, "taught", [
      ...names.flatMap((name) => listedTranslations.get(name) ?? []),
      ...namesOf(names),
    ]);
    for (const name of names) untaught.delete(name);
    const verbForms = words
      .flatMap(verbFormsOfWord)
      .flatMap(([form, english]) => [form, ...searchableForms(english)]);
    add(
      `vocab${number}`,
      "taught",
      [...words, ...words.flatMap(pluralsAndFeminines)].flat().concat(verbForms),
    );
  }
  for (const [number, lesson] of verb) {
    if ("verb" in lesson && lesson.verb) add(`verb${number}`, "called", lesson.verb.name.split(/ \(|\)/));
    add(`verb${number}`, "taught", taughtForms(lesson));
    if ("verb" in lesson && lesson.verb)
      add(`verb${number}`, "taught", namesOf(lesson.verb.name.split(/ \(|\)/)));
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
  const texts = [...found.values()].flatMap(({ called, taught, also }) => [...called, ...taught, ...also]);
  const words = new Set(texts.flatMap((text) => text.split(" ")));
  const untaughtNames = [...englishNames().values()]
    .flat()
    .filter((name) => /^[a-z]+$/.test(name) && !words.has(name) && !words.has(`${name}s`));
  const lessons = [...found].map(([key, lesson]) => [
    key,
    Object.fromEntries(Object.entries(lesson).map(([of, phrases]) => [of, [...phrases].join(",")])),
  ]);
  return {
    lessons: Object.fromEntries(lessons),
    grammar: courseLanguageBuildData.grammarSearchPatterns ?? [],
    untaught: [...new Set([...untaught, ...untaughtNames].flat().flatMap(phrasesIn))].join(","),
  };
}

/** Returns all common translations by Spanish word: "el camión" is a truck, but also a lorry. */
function englishNames(): ReadonlyMap<string, string[]> {
  const names = new Map<string, string[]>();
  for (const [texts, answers] of courseLanguageBuildData.commonLookups?.english ?? []) {
    const foreign = answers.split(" / ")[0]!.replace(/ \(.*/, "");
    names.set(foreign, [...(names.get(foreign) ?? []), ...texts.split(" / ")]);
  }
  return names;
}

/** Returns a phrase with and without its remark: "in (inside)" and "in". */
const phrasesIn = (text: string) =>
  text
    .toLowerCase()
    .split(/ \/ |[,¿?¡!…+]+/)
    .flatMap((phrase) => [phrase.replace(/\(.*?\)/g, "").trim(), phrase.trim()]);

/**
 * Returns the verb forms that a lesson on one important verb (kind "key") teaches, and the names of their tenses. Its
 * tables also show other tenses, which are left out. Empty for other lessons.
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
