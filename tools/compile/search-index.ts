// Compiles the search index from the lessons. Lessons that aren't written yet have empty entries, and the search finds
// them by their titles in the menus.

import { courseLanguage } from "../../course/language.ts";
import { courseMap } from "../../course/map/current-map.ts";
import { lastLesson } from "../../course/map/lesson-numbers.ts";
import type { ModuleKey } from "../../course/modules.ts";
import {
  type Item,
  itemsOf,
  type LessonContent,
  type SearchLists,
  searchListName,
  type VerbLessonContent,
} from "../../course/records.ts";
import { normalizeSentence } from "../../course/search-normalization.ts";

/** Lessons of one module by their number. */
export type LessonsByNumber<Content> = ReadonlyMap<number, Content>;

const rules = courseLanguage.search;
/**
 * Number of entries in the search index, by module. The last verb lessons have no entries, because they only repeat
 * sentences.
 */
const lengths = { ...lastLesson, verb: courseMap.moreExamples[0]!.from - 1 };

const compilers: {
  [Module in ModuleKey]: (lessons: LessonsByNumber<LessonContent[Module]>) => SearchLists;
} = {
  block: (lessons) => ({
    [searchListName("BlockBlue")]: withExercises(entriesFor(lengths.block, lessons, blockSentenceWords)),
  }),
  convo: (lessons) => ({
    [searchListName("Convo")]: entriesFor(lengths.convo, lessons, conversationWords),
    [searchListName("ConvoTitles")]: entriesFor(lengths.convo, lessons, conversationTitle),
  }),
  verb: (lessons) => ({
    [searchListName("VerbRed")]: entriesFor(lengths.verb, lessons, (lesson) =>
      "pairs" in lesson ? conjugationWords(lesson) : " ",
    ),
    [searchListName("VerbBlue")]: entriesFor(lengths.verb, lessons, (lesson) =>
      "pairs" in lesson ? verbSentenceWords(lesson) : "",
    ),
  }),
  vocab: (lessons) => ({
    [searchListName("VocabRed")]: entriesFor(lengths.vocab, lessons, (lesson) =>
      vocabularyWords(itemsOf(lesson)),
    ),
    [searchListName("VocabBlue")]: entriesFor(lengths.vocab, lessons, (lesson) =>
      vocabularySentenceWords(itemsOf(lesson)),
    ),
  }),
};

export function compileSearchIndex<Module extends ModuleKey>(
  module: Module,
  lessons: LessonsByNumber<LessonContent[Module]>,
): SearchLists {
  return compilers[module](lessons);
}

function entriesFor<Content>(
  length: number,
  lessons: LessonsByNumber<Content>,
  entryOf: (lesson: Content) => string,
): string[] {
  return Array.from({ length }, (_, index) => {
    const lesson = lessons.get(index + 1);
    return lesson ? entryOf(lesson) : "";
  });
}

/**
 * Copies entries to exercise pages, which have no words of their own. In some languages they repeat the entry of the
 * lesson before.
 */
const withExercises = (list: readonly string[]): string[] =>
  list.map((entry, index) => (rules.exercisesFollow && entry === " " ? list[index - 1]! : entry));

function blockSentenceWords(lesson: LessonContent["block"]): string {
  if (!("sections" in lesson)) return " ";
  if (lesson.showsEndings) return "";
  const texts = lesson.items.map(({ note = "", foreign }) => `${note} ${foreign}`);
  return onlyWords([withoutMarked("strong", texts.join(" "))], "+");
}

/**
 * Returns the words of a conversation, each once. In some course languages, it returns all words of the second speaker
 * instead.
 */
function conversationWords({ items }: LessonContent["convo"]): string {
  if (rules.secondSpeaker)
    return onlyWords(items.filter((_, index) => index % 2).map(({ foreign }) => foreign));
  const words = onlyWords(items.map(({ foreign }) => foreign))
    .trim()
    .split(" ");
  return padWords([...new Set(words)]);
}

/**
 * Returns the Spanish title of a conversation. Episodes of the travel story have English titles, which are returned
 * whole.
 */
function conversationTitle({ lessonTitle }: LessonContent["convo"]): string {
  return padWords([lessonTitle.startsWith("Travel Story") ? lessonTitle : lessonTitle.split(" (")[0]!]);
}

/**
 * Returns the texts of a lesson's conjugation tables in both languages. For lessons about six verbs, the infinitives
 * come first.
 */
function conjugationWords({ kind, items, tables }: VerbLessonContent): string {
  const infinitives = kind === "express" ? items.filter(({ kind }) => kind === "word") : [];
  const rows = tables.flatMap((table) => table.rows);
  return padWords([
    ...infinitives.map(({ foreign }) => withoutTags(foreign)),
    ...infinitives.map(({ english }) => withoutTags(english)),
    ...rows
      .map(({ foreign }) => foreign)
      .filter(isForm)
      .map(foreignRow),
    ...rows
      .map(({ english }) => english)
      .filter(isForm)
      .map(englishRow),
  ]);
}

const isForm = (row: string) => row !== "-";

const foreignRow = (row: string) =>
  withoutTags(row)
    .replace(/(él|ellos)\/ellas?/, "$1")
    .replace(/[()]/g, "")
    .replaceAll(" / ", " ");

const englishRow = (row: string) =>
  withoutTags(row)
    .replace(/he\/she(?:\/it)?/, "he")
    .replace(/\((?:in)?formal\)|\(plural\)/g, "")
    .replace(/[()]/g, "")
    .replaceAll(" / ", " ");

const verbSentenceWords = ({ items }: VerbLessonContent): string =>
  onlyWords(
    items.filter(({ kind }) => kind === "sentence").map(({ foreign }) => withoutMarked("strong", foreign)),
  );

/** Returns a lesson's words and phrases, each followed by its English. Sentences are left out. */
function vocabularyWords(items: readonly Item[]): string {
  const words = items.filter(({ kind, english }) => kind !== "sentence" && english);
  const parts = words.flatMap(({ foreign, english }) => [foreign.replace("<em> / </em>", " / "), english]);
  return padWords(parts.map((part) => taughtText(withoutTags(part))).filter(Boolean));
}

const taughtText = (text: string) =>
  rules.plainWords && !text.includes(" / ") ? onlyWords([text]).trim() : text.replace(/[/,]/g, " ").trim();

const vocabularySentenceWords = (items: readonly Item[]): string =>
  onlyWords(
    items
      .filter(({ kind }) => kind === "sentence")
      .flatMap(({ foreign, english }) => [withoutMarked("strong", foreign), withoutMarked("em", english)]),
  );

const withoutMarked = (mark: "strong" | "em", text: string) =>
  text.replace(new RegExp(`<${mark}\\b[^>]*>.*?</${mark}>`, "g"), " ");

export const withoutTags = (text: string) => text.replace(/<br>/g, " ").replace(/<[^>]+>/g, "");

/**
 * Returns the texts as the search compares them: words without punctuation or accents. Characters in `admitted` are
 * kept.
 */
function onlyWords(texts: string[], admitted = ""): string {
  const words = normalizeSentence(withoutTags(texts.join(" "))).replace(
    new RegExp(`[^a-z${admitted} ]`, "g"),
    " ",
  );
  return padWords([words]);
}

/** Joins texts with a blank before each word and after the last. The search finds whole words by these blanks. */
const padWords = (parts: string[]) => ` ${parts.join(" ")} `.replace(/\s+/g, " ");
