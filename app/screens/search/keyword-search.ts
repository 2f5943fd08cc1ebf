// Finds lessons by keywords: first in their titles and in what they teach, then in the rest of their
// sentences.

import { language } from "../../../course/config.ts";
import type { LessonKey } from "../../../course/map.ts";
import { type ModuleKey, mapModules, moduleKeys } from "../../../course/modules.ts";
import {
  type SearchKeywords,
  type SearchList,
  type SearchLists,
  searchListName,
} from "../../../course/records.ts";
import {
  normalizePhrases,
  normalizeSentence,
  normalizeWords,
  patternForWords,
} from "../../../course/search-normalization.ts";
import type { ListedLesson, SearchGroup } from "./lesson-list.ts";

/** The texts of all lessons. Each list contains one text per lesson, beginning with lesson 1. */
export type SearchIndex = Record<ModuleKey, SearchLists | null> & {
  keywords: SearchKeywords | null;
};

export async function loadIndex(
  readLists: (module: ModuleKey) => Promise<SearchLists | null>,
  readKeywords: () => Promise<SearchKeywords | null>,
): Promise<SearchIndex> {
  const [keywords, ...lists] = await Promise.all([readKeywords(), ...moduleKeys.map(readLists)]);
  return { ...mapModules((module) => lists[moduleKeys.indexOf(module)]!), keywords };
}

/**
 * Names of the lists that contain each module's texts: `taught` for the words that its lessons teach,
 * `said` for their other text. A module has no `taught` list if its menus already name these words.
 */
const lists: Record<ModuleKey, { taught?: SearchList; said: SearchList }> = {
  block: { said: "BlockBlue" },
  vocab: { taught: "VocabRed", said: "VocabBlue" },
  convo: { taught: "ConvoTitles", said: "Convo" },
  verb: { taught: "VerbRed", said: "VerbBlue" },
};

function entriesOf(index: SearchIndex, module: ModuleKey, what: "taught" | "said"): string[] {
  const list = lists[module][what];
  return (list && index[module]?.[searchListName(list)]) ?? [];
}

interface ContentHits {
  conversations: readonly LessonKey[];
  /** Lessons that contain the text, but don't teach it. Conversations are listed separately. */
  otherLessons: readonly LessonKey[];
}

/** The texts of a lesson in which the search for titles looks. */
export interface ItemText {
  /** All texts of the lesson together, normalized for comparison. */
  comparableText: string;
  /** All texts of the lesson together in their original spelling, to compare accents. */
  written: string;
  /**
   * The title, split into phrases and normalized for comparison. `comparableNames` also contains other
   * names that learners use for the lesson.
   */
  title: string;
  comparableNames: string;
  /** The title and other names that learners use for the lesson, in their original spelling. */
  names: string;
  taught: string;
}
export type ItemTexts = ReadonlyMap<LessonKey, ItemText>;

export function itemTexts(groups: readonly SearchGroup[], index: SearchIndex): ItemTexts {
  const textOf = ({ lesson, keywords, title, detail = "" }: ListedLesson): ItemText => {
    const taughtWords = entriesOf(index, lesson.module, "taught")[lesson.number - 1] ?? "";
    const { called, taught, also } = index.keywords?.lessons[lesson.key] ?? {
      called: "",
      taught: "",
      also: "",
    };
    // The names of the lesson. The second line of a conversation's caption isn't part of them, but a phrase
    // from the conversation.
    const names = lesson.module === "convo" ? title.replace(/['’]s$/, "") : `${title},${detail}`;
    const name = names.replace(/[/&:]/g, ",").replace(/(?<=^|[ ,])-/g, "ending ");
    const written = `${keywords} ${title} ${detail} ${called},${taught},${also} ${taughtWords}`;
    return {
      comparableText: normalizeWords(written),
      written,
      title: normalizePhrases(name),
      comparableNames: normalizePhrases(`${name},${called}`),
      names: `${name},${called}`,
      taught,
    };
  };
  return new Map(itemsOfGroups(groups).map((item) => [item.lesson.key, textOf(item)]));
}

export const itemsOfGroups = (groups: readonly SearchGroup[]): readonly ListedLesson[] =>
  groups.flatMap(({ rows }) => rows.flatMap((row) => row.items));

/** How well each lesson matches the search. A higher number is a better match. */
export type Relevances = ReadonlyMap<LessonKey, number>;

/** Lessons that teach exactly the typed phrase have at least this relevance. */
export const taughtPhraseRelevance = 5;

/**
 * Finds lessons whose titles or taught phrases contain the typed words. The last word may be incomplete,
 * because the learner may still be typing.
 */
export function searchTitles(texts: ItemTexts, typed: string): Relevances {
  const words = normalizeWords(typed);
  if (words === " ") return new Map();
  const query = /\s$/.test(typed) ? words : words.trimEnd();
  const isNamed = nameMatcher(words);
  const found = [...texts].filter(([, text]) => text.comparableText.includes(query) || isNamed(text));
  const relevanceOf = relevanceTo(words);
  // A pattern for the typed words with their accents; null if no accents were typed. Lessons with the same
  // accents come first: "estás" is not "estas".
  const accented = /[à-ÿ]/i.test(typed) ? patternForWords(typed.match(/[\p{L}\p{N}]+/gu)!) : null;
  const hasAccents = ({ written }: ItemText) => accented?.test(written);
  return new Map(found.map(([key, text]) => [key, relevanceOf(text) + (hasAccents(text) ? 10 : 0)]));
}

const anyOf = (words: readonly string[]) =>
  `(?:${words.map((word) => normalizeWords(word).trim()).join("|")})`;
const subjects = anyOf(["I", "you", "he", "she", "it", "we", "they", ...(language.subjects ?? [])]);
/** A pattern for words that don't matter before a name: "At the restaurant" matches "restaurant". */
const leadIn = `(?:(?:${subjects}|${anyOf(["at the", "in the", "on the", "to the", "the", "an", "a", "to", ...language.articles])}) )`;

/** Creates a pattern that matches a phrase in singular and plural: "emergency" matches "emergencies". */
const singularOrPlural = (phrase: string) =>
  phrase.replace(/(?:y|ies)$|(?:e?s)?$/, (end) => (/[yi]/.test(end) ? "(?:y|ies)" : "(?:e?s)?"));

/**
 * Returns a function that tests whether a lesson's name contains the words, in singular or plural:
 * "neighbors" matches "The New Neighbor".
 */
export function nameMatcher(words: string): (text: ItemText) => boolean {
  const phrase = new RegExp(`[ ,]${singularOrPlural(words.trim())}[ ,]`);
  return ({ comparableNames }) => words.length > 5 && phrase.test(comparableNames);
}

/**
 * Returns a function that rates how well a lesson matches the words. A match in a name or title counts
 * most, then a match in what the lesson teaches.
 */
export function relevanceTo(words: string): (text: ItemText) => number {
  const phrase = words.trim().replace(new RegExp(`^${leadIn}(?=.)`), "");
  const whole = (text: string) => new RegExp(`,${leadIn}?${text},`);
  // A pattern for the phrase in singular and plural. Phrases of one or two letters are matched exactly,
  // because their plural would be another word.
  const inAnyNumber = phrase.length > 2 ? singularOrPlural(phrase) : phrase;
  const wholeInAnyNumber = whole(inAnyNumber);
  // Finds the phrase anywhere in a text. Excludes the names of endings: the lesson on "-ate" doesn't match
  // the word "ate".
  const part = new RegExp(`(?<!ending)[ ,]${phrase}[ ,]`);
  const titled = new RegExp(`(?<!ending)[ ,]${inAnyNumber}[ ,]`);
  const tests = [
    [whole(phrase), "comparableNames"],
    [wholeInAnyNumber, "title"],
    [titled, "title"],
    [wholeInAnyNumber, "comparableNames"],
    [whole(phrase), "taught"],
    [wholeInAnyNumber, "taught"],
    // Finds verb forms that follow a subject, as in conjugation tables.
    [new RegExp(` ${subjects} ${phrase} `), "comparableText"],
    [part, "comparableNames"],
    [part, "comparableText"],
  ] as const;
  return (text) => {
    const passed = tests.findIndex(([test, of]) =>
      test.test(of === "taught" ? normalizePhrases(text.taught) : text[of]),
    );
    return passed < 0 ? 1 : 1 + tests.length - passed;
  };
}

/** Lessons that explain the grammar used in the typed text. */
export function grammarLessonsFor({ keywords }: SearchIndex, typed: string): LessonKey[] {
  const words = normalizeWords(typed).trim();
  const asks = ([said]: readonly [string, LessonKey]) => new RegExp(`(?<!\\w)(?:${said})(?!\\w)`).test(words);
  return [...new Set(keywords?.grammar?.filter(asks).map(([, lesson]) => lesson))];
}

/**
 * Sorts the matching lessons into their groups and rows, best match first. The exercises of a category are
 * listed together with its lessons.
 */
export function rankedGroups(groups: readonly SearchGroup[], fits: Relevances, typed = ""): SearchGroup[] {
  const relevanceOf = ({ lesson }: ListedLesson) => fits.get(lesson.key) ?? 0;
  const bestOf = (items: readonly ListedLesson[]) => Math.max(...items.map(relevanceOf));
  const found = groups.map((group) => {
    const rows = group.rows
      .filter(({ items }) => bestOf(items) > 0)
      .sort((one, other) => bestOf(other.items) - bestOf(one.items))
      .map((row) => {
        const items = row.items.filter((item) => relevanceOf(item) || item.lesson.kind === "quizOnly");
        return { ...row, items: items.sort((one, other) => relevanceOf(other) - relevanceOf(one)) };
      });
    return { ...group, rows };
  });
  // A pattern for the typed text in singular and plural. If it matches the name of a group, such as
  // "conversation", that whole group comes first.
  const isAsked = new RegExp(`^${singularOrPlural(normalizeWords(typed).trim())}$`);
  const relevanceOfGroup = (group: SearchGroup) =>
    isAsked.test(normalizeWords(group.title).trim()) ? Infinity : bestOf(itemsOfGroups([group]));
  return found
    .filter(({ rows }) => rows.length)
    .map((group) => ({ group, fit: relevanceOfGroup(group) }))
    .sort((one, other) => other.fit - one.fit)
    .map(({ group }) => group);
}

export function searchSentences(index: SearchIndex, typed: string): ContentHits {
  const query = normalizeSentence(typed);
  const found = (module: ModuleKey) =>
    entriesOf(index, module, "said").flatMap((entry, place): LessonKey[] =>
      query.trim() && entry.includes(query) ? [`${module}${place + 1}`] : [],
    );
  return {
    conversations: found("convo"),
    otherLessons: moduleKeys.filter((module) => module !== "convo").flatMap(found),
  };
}
