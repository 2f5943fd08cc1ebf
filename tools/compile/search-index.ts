import { courseLanguage } from "../../course/language.ts";
import { lastLesson } from "../../course/map/constants.ts";
import { courseMap } from "../../course/map/current-map.ts";
import type { ModuleKey } from "../../course/modules.ts";
import {
  type Item,
  itemsOf,
  type LessonContent,
  listName,
  type SearchLists,
  type VerbLessonContent,
} from "../../course/records.ts";
import { comparableSentence } from "../../course/search-normalization.ts";

// The search index, made from the compiled lessons. A lesson that is not written yet has empty entries: the search
// finds it by what the menus call it.

/** The lessons of a module by their numbers. */
export type Lessons<Content> = ReadonlyMap<number, Content>;

const rules = courseLanguage.search;
/** Verb lessons after these only repeat sentences of others. */
const lengths = { ...lastLesson, verb: courseMap.moreExamples[0]!.from - 1 };

const makers: {
  [Module in ModuleKey]: (lessons: Lessons<LessonContent[Module]>) => SearchLists;
} = {
  block: (lessons) => ({
    [listName("BlockBlue")]: withExercises(entries(lengths.block, lessons, blockSentenceWords)),
  }),
  convo: (lessons) => ({
    [listName("Convo")]: entries(lengths.convo, lessons, conversationWords),
    [listName("ConvoTitles")]: entries(lengths.convo, lessons, conversationTitle),
  }),
  verb: (lessons) => ({
    [listName("VerbRed")]: entries(lengths.verb, lessons, (lesson) =>
      "pairs" in lesson ? conjugationWords(lesson) : " ",
    ),
    [listName("VerbBlue")]: entries(lengths.verb, lessons, (lesson) =>
      "pairs" in lesson ? verbSentenceWords(lesson) : "",
    ),
  }),
  vocab: (lessons) => ({
    [listName("VocabRed")]: entries(lengths.vocab, lessons, (lesson) => vocabularyWords(itemsOf(lesson))),
    [listName("VocabBlue")]: entries(lengths.vocab, lessons, (lesson) =>
      vocabularySentenceWords(itemsOf(lesson)),
    ),
  }),
};

export function compileSearchIndex<Module extends ModuleKey>(
  module: Module,
  lessons: Lessons<LessonContent[Module]>,
): SearchLists {
  return makers[module](lessons);
}

function entries<Content>(
  length: number,
  lessons: Lessons<Content>,
  entryOf: (lesson: Content) => string,
): string[] {
  return Array.from({ length }, (_, index) => {
    const lesson = lessons.get(index + 1);
    return lesson ? entryOf(lesson) : "";
  });
}

/** An exercise page has no words of its own. */
const withExercises = (list: readonly string[]): string[] =>
  list.map((entry, index) => (rules.exercisesFollow && entry === " " ? list[index - 1]! : entry));

function blockSentenceWords(lesson: LessonContent["block"]): string {
  if (!("sections" in lesson)) return " ";
  if (lesson.showsEndings) return "";
  const texts = lesson.items.map(({ note = "", foreign }) => `${note} ${foreign}`);
  return onlyWords([withoutMarked("strong", texts.join(" "))], "+");
}

/** Each word once, in the order in which the conversation brings it in. */
function conversationWords({ items }: LessonContent["convo"]): string {
  if (rules.secondSpeaker)
    return onlyWords(items.filter((_, index) => index % 2).map(({ foreign }) => foreign));
  const words = onlyWords(items.map(({ foreign }) => foreign))
    .trim()
    .split(" ");
  return spaced([...new Set(words)]);
}

/** The title without its English. The travel story has English ones, which stay whole. */
function conversationTitle({ lessonTitle }: LessonContent["convo"]): string {
  return spaced([lessonTitle.startsWith("Travel Story") ? lessonTitle : lessonTitle.split(" (")[0]!]);
}

/** The conjugation tables in both languages; express lessons name their verbs first. */
function conjugationWords({ kind, items, tables }: VerbLessonContent): string {
  const infinitives = kind === "express" ? items.filter(({ kind }) => kind === "word") : [];
  const rows = tables.flatMap((table) => table.rows);
  return spaced([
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

/** The words and phrases of the lesson as it writes them, each before its English. Sentences are no words. */
function vocabularyWords(items: readonly Item[]): string {
  const words = items.filter(({ kind, english }) => kind !== "sentence" && english);
  const parts = words.flatMap(({ foreign, english }) => [foreign.replace("<em> / </em>", " / "), english]);
  return spaced(parts.map((part) => taughtText(withoutTags(part))).filter(Boolean));
}

const taughtText = (text: string) =>
  rules.plainWords && !text.includes(" / ") ? onlyWords([text]).trim() : text.replace(/[/,]/g, " ").trim();

const vocabularySentenceWords = (items: readonly Item[]): string =>
  onlyWords(
    items
      .filter(({ kind }) => kind === "sentence")
      .flatMap(({ foreign, english }) => [withoutMarked("strong", foreign), withoutMarked("em", english)]),
  );

/** A text without its marked parts. */
const withoutMarked = (mark: "strong" | "em", text: string) =>
  text.replace(new RegExp(`<${mark}\\b[^>]*>.*?</${mark}>`, "g"), " ");

export const withoutTags = (text: string) => text.replace(/<br>/g, " ").replace(/<[^>]+>/g, "");

/** Words as the search compares them. Of all other characters only the `admitted` ones stay. */
function onlyWords(texts: string[], admitted = ""): string {
  const words = comparableSentence(withoutTags(texts.join(" "))).replace(
    new RegExp(`[^a-z${admitted} ]`, "g"),
    " ",
  );
  return spaced([words]);
}

/** With a blank before each word and after the last: that is how the search tells words apart. */
const spaced = (parts: string[]) => ` ${parts.join(" ")} `.replace(/\s+/g, " ");
