// Compiles the search index. Lessons that aren't written yet have empty entries: the search finds them by
// their titles in the menus.

import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import {
  type ContentItem,
  itemsOfLesson,
  type LessonContentByModule,
  type ModuleSearchLists,
  searchListName,
  type VerbLessonContent,
} from "../../course/lesson-content.ts";
import { courseMap } from "../../course/map/current-map.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { normalizeSentences } from "../../course/search-normalization.ts";

export type LessonsByNumber<Content> = ReadonlyMap<number, Content>;

/**
 * Settings of the course language. One that is missing counts as turned off.
 */
const rules = courseLanguageBuildData.search;
/**
 * Number of entries in a module's search lists: one for each lesson. The last verb lessons have none, because they only
 * repeat sentences of other lessons.
 */
const entryCounts = {
  ...lastLessonNumberByModule,
  block: lastLessonNumberByModule.block + Number(rules.endsWithEmptyGrammarEntry ?? false),
  verb: courseMap.moreExamples[0]!.from - 1,
};

const compilers: {
  [Module in ModuleKey]: (lessons: LessonsByNumber<LessonContentByModule[Module]>) => ModuleSearchLists;
} = {
  // Exercise pages are filled in last, because they copy a finished entry.
  block: (lessons) => ({
    [searchListName("BlockBlue")]: withEntriesOfExercisePages(
      entriesFor(entryCounts.block, lessons, grammarSentenceWords),
    ),
  }),
  convo: (lessons) => ({
    [searchListName("Convo")]: entriesFor(entryCounts.convo, lessons, conversationWords),
    [searchListName("ConvoTitles")]: entriesFor(entryCounts.convo, lessons, conversationTitle),
  }),
  // Lessons without "pairs" teach endings and have nothing to list.
  verb: (lessons) => ({
    [searchListName("VerbRed")]: entriesFor(entryCounts.verb, lessons, (lesson) =>
      "pairs" in lesson ? conjugationWords(lesson) : " ",
    ),
    [searchListName("VerbBlue")]: entriesFor(entryCounts.verb, lessons, (lesson) =>
      "pairs" in lesson ? verbSentenceWords(lesson) : "",
    ),
  }),
  vocab: (lessons) => ({
    [searchListName("VocabRed")]: entriesFor(entryCounts.vocab, lessons, (lesson) =>
      vocabularyWords(itemsOfLesson(lesson)),
    ),
    [searchListName("VocabBlue")]: entriesFor(entryCounts.vocab, lessons, (lesson) =>
      vocabularySentenceWords(itemsOfLesson(lesson)),
    ),
  }),
};

export function compileSearchIndex<Module extends ModuleKey>(
  module: Module,
  lessons: LessonsByNumber<LessonContentByModule[Module]>,
): ModuleSearchLists {
  return compilers[module](lessons);
}

function entriesFor<Content>(
  length: number,
  lessons: LessonsByNumber<Content>,
  entryOf: (lesson: Content) => string,
): string[] {
  // Index 0 belongs to lesson 1. Lessons numbered above `length` are left out.
  return Array.from({ length }, (_, index) => {
    const lesson = lessons.get(index + 1);
    return lesson ? entryOf(lesson) : "";
  });
}

/** Gives exercise pages the search entry of the lesson before them, so that a search finds both. */
const withEntriesOfExercisePages = (list: readonly string[]): string[] =>
  list.map((entry, index) => (rules.exercisesRepeatLesson && entry === " " ? list[index - 1]! : entry));

function grammarSentenceWords(lesson: LessonContentByModule["block"]): string {
  // The single blank marks an exercise page for `withEntriesOfExercisePages`. The empty text on
  // the next line isn't such a mark, so a lesson that shows endings never takes over its
  // neighbour's entry.
  if (!("sections" in lesson)) return " ";
  if (lesson.showsEndings) return "";
  const texts = lesson.items.map(({ note = "", foreign }) => `${note} ${foreign}`);
  // Marked words must go before `onlyWords`, which removes the tags but would keep the words
  // between them. The plus sign stays for notes like "De + el".
  return onlyWords([withoutMarked("strong", texts.join(" "))], "+");
}

function conversationWords({ items }: LessonContentByModule["convo"]): string {
  // Odd indexes are the second speaker's lines, provided that the speakers take turns. Repeated
  // words stay in this case.
  if (rules.secondSpeakerOnly)
    return onlyWords(items.filter((_, index) => index % 2).map(({ foreign }) => foreign));
  const words = onlyWords(items.map(({ foreign }) => foreign))
    .trim()
    .split(" ");
  // The set keeps each word where it first occurs, so phrases that reuse an earlier word are
  // broken up.
  return padWords([...new Set(words)]);
}

/** Returns the Spanish title. Episodes of the travel story only have an English one. */
function conversationTitle({ lessonTitle }: LessonContentByModule["convo"]): string {
  return padWords([lessonTitle.startsWith("Travel Story") ? lessonTitle : lessonTitle.split(" (")[0]!]);
}

function conjugationWords({ kind, items, tables }: VerbLessonContent): string {
  // Only express lessons list their word items here; other lessons are covered by their tables.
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

/**
 * Shortens the pronouns first, then drops the parentheses but keeps what they hold: "(él/ella) es"
 * becomes "él es", and "gusta(n)" becomes "gustan".
 */
const foreignRow = (row: string) =>
  withoutTags(row)
    .replace(/(él|ellos)\/ellas?/, "$1")
    .replace(/[()]/g, "")
    .replaceAll(" / ", " ");

/**
 * Remarks must go before the parentheses do, or "(informal)" would leave the word "informal" in
 * the entry.
 */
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

/**
 * Stands between two forms of one word. Bold on the second form, as in "Limpio / Limpia", then
 * doesn't turn the entry into a sentence.
 */
const formsSeparator = "<em> / </em>";

/** Whether an entry is shown like a sentence, with the taught word in bold: "<strong>Las emociones</strong>". */
const isWordInBold = ({ kind, foreign }: ContentItem) =>
  rules.wordsInBoldAreSentences &&
  kind !== "sentence" &&
  foreign.includes("<strong>") &&
  !foreign.includes(formsSeparator);

/**
 * Skips words without English. A word in bold gives only its English here;
 * `vocabularySentenceWords` adds the rest of its Spanish.
 */
function vocabularyWords(items: readonly ContentItem[]): string {
  const words = items.filter(({ kind, english }) => kind !== "sentence" && english);
  const parts = words.flatMap((word) => [
    isWordInBold(word) ? "" : word.foreign.replace(formsSeparator, " / "),
    word.english,
  ]);
  return padWords(parts.map((part) => taughtText(withoutTags(part))).filter(Boolean));
}

/**
 * Without `wordsWithoutAccents`, or with two forms, the text keeps its accents and capitals, and
 * only slashes and commas become blanks.
 */
const taughtText = (text: string) =>
  rules.wordsWithoutAccents && !text.includes(" / ")
    ? onlyWords([text]).trim()
    : text.replace(/[/,]/g, " ").trim();

const vocabularySentenceWords = (items: readonly ContentItem[]): string =>
  onlyWords(
    items
      .filter((item) => item.kind === "sentence" || isWordInBold(item))
      .flatMap(({ foreign, english }) => [withoutMarked("strong", foreign), withoutMarked("em", english)]),
  );

/**
 * Removes the marked words together with their tags. The blank keeps the words on both sides
 * apart.
 */
const withoutMarked = (mark: "strong" | "em", text: string) =>
  text.replace(new RegExp(`<${mark}\\b[^>]*>.*?</${mark}>`, "g"), " ");

/**
 * Leaves nothing in place of a tag, since tags also stand inside words: "s<strong>oy</strong>"
 * must become "soy". Only a line break becomes a blank.
 */
export const withoutTags = (text: string) => text.replace(/<br>/g, " ").replace(/<[^>]+>/g, "");

/** Removes punctuation and accents, as the search does. Keeps the characters in `admitted`. */
function onlyWords(texts: string[], admitted = ""): string {
  // Other characters become blanks, not nothing: "It's" gives "it s". `admitted` goes into the
  // character class as it is, so characters with a meaning there would need escaping.
  const words = normalizeSentences(withoutTags(texts.join(" "))).replace(
    new RegExp(`[^a-z${admitted} ]`, "g"),
    " ",
  );
  return padWords([words]);
}

/** Puts a blank before and after each word, so that the search can look for whole words. */
const padWords = (parts: string[]) => ` ${parts.join(" ")} `.replace(/\s+/g, " ");
