import { language } from "../../../course/config.ts";
import type { LessonKey } from "../../../course/map.ts";
import { type ModuleKey, moduleKeys, perModule } from "../../../course/modules.ts";
import { listName, type SearchKeywords, type SearchList, type SearchLists } from "../../../course/records.ts";
import {
  comparablePhrases,
  comparableSentence,
  comparableWords,
  wordsInText,
} from "../../../course/search-normalization.ts";
import type { Group, Item } from "./lesson-list.ts";

// Finds lessons by a word, first in their titles and in what they teach, then in the rest of their sentences.

/** What is known of the lessons' texts: an entry per lesson, from lesson 1 on. */
export type SearchIndex = Record<ModuleKey, SearchLists | null> & {
  keywords: SearchKeywords | null;
};

export async function readIndex(
  readLists: (module: ModuleKey) => Promise<SearchLists | null>,
  readKeywords: () => Promise<SearchKeywords | null>,
): Promise<SearchIndex> {
  const [keywords, ...lists] = await Promise.all([readKeywords(), ...moduleKeys.map(readLists)]);
  return { ...perModule((module) => lists[moduleKeys.indexOf(module)]!), keywords };
}

/** The lists of what lessons teach, where menus don't say all of it, and of what else they say. */
const lists: Record<ModuleKey, { taught?: SearchList; said: SearchList }> = {
  block: { said: "BlockBlue" },
  vocab: { taught: "VocabRed", said: "VocabBlue" },
  convo: { taught: "ConvoTitles", said: "Convo" },
  verb: { taught: "VerbRed", said: "VerbBlue" },
};

function entriesOf(index: SearchIndex, module: ModuleKey, what: "taught" | "said"): string[] {
  const list = lists[module][what];
  return (list && index[module]?.[listName(list)]) ?? [];
}

interface ContentHits {
  /** Conversations whose lines hold the word. */
  conversations: readonly LessonKey[];
  /** Lessons that use the word beside what they teach. */
  otherLessons: readonly LessonKey[];
}

/** What the title search reads of a lesson. */
export interface ItemText {
  /** Everything, ready to be compared. */
  all: string;
  /** The same as it is written. */
  written: string;
  /** Its title, and with it what learners call it, phrase by phrase and ready to be compared. */
  title: string;
  named: string;
  /** What it is called and what it teaches, phrase by phrase. */
  called: string;
  taught: string;
}
export type ItemTexts = ReadonlyMap<LessonKey, ItemText>;

export function itemTexts(groups: readonly Group[], index: SearchIndex): ItemTexts {
  const textOf = ({ lesson, keywords, title, detail = "" }: Item): ItemText => {
    const ofIndex = entriesOf(index, lesson.module, "taught")[lesson.number - 1] ?? "";
    const { called, taught, also } = index.keywords?.lessons[lesson.key] ?? {
      called: "",
      taught: "",
      also: "",
    };
    // Under the title of a conversation stands what else is said in it.
    const names = lesson.module === "convo" ? title.replace(/['’]s$/, "") : `${title},${detail}`;
    const name = names.replace(/[/&:]/g, ",").replace(/(?<=^|[ ,])-/g, "ending ");
    const written = `${keywords} ${title} ${detail} ${called},${taught},${also} ${ofIndex}`;
    return {
      all: comparableWords(written),
      written,
      title: comparablePhrases(name),
      named: comparablePhrases(`${name},${called}`),
      called: `${name},${called}`,
      taught,
    };
  };
  return new Map(itemsOf(groups).map((item) => [item.lesson.key, textOf(item)]));
}

export const itemsOf = (groups: readonly Group[]): readonly Item[] =>
  groups.flatMap(({ rows }) => rows.flatMap((row) => row.items));

/** How well each found lesson fits what is looked for. */
export type Relevances = ReadonlyMap<LessonKey, number>;

/** Of a lesson that teaches just the phrase. */
export const taughtPhraseRelevance = 5;

/** The lessons that have the typed words. The last one may be the beginning of a longer word. */
export function searchTitles(texts: ItemTexts, typed: string): Relevances {
  const words = comparableWords(typed);
  if (words === " ") return new Map();
  const query = /\s$/.test(typed) ? words : words.trimEnd();
  const isNamed = nameMatcher(words);
  const found = [...texts].filter(([, text]) => text.all.includes(query) || isNamed(text));
  const relevanceOf = relevanceTo(words);
  // Typed accents count: "estás" is not "estas".
  const accented = /[à-ÿ]/i.test(typed) ? wordsInText(typed.match(/[\p{L}\p{N}]+/gu)!) : null;
  const hasAccents = ({ written }: ItemText) => accented?.test(written);
  return new Map(found.map(([key, text]) => [key, relevanceOf(text) + (hasAccents(text) ? 10 : 0)]));
}

const anyOf = (words: readonly string[]) =>
  `(?:${words.map((word) => comparableWords(word).trim()).join("|")})`;
const subjects = anyOf(["I", "you", "he", "she", "it", "we", "they", ...(language.subjects ?? [])]);
/** Stand before a name without being looked for: "At the restaurant" is the restaurant. */
const leadIn = `(?:(?:${subjects}|${anyOf(["at the", "in the", "on the", "to the", "the", "an", "a", "to", ...language.articles])}) )`;

/** "Emergency" and "emergencies" */
const singularOrPlural = (phrase: string) =>
  phrase.replace(/(?:y|ies)$|(?:e?s)?$/, (end) => (/[yi]/.test(end) ? "(?:y|ies)" : "(?:e?s)?"));

/** "Neighbors" are in "The New Neighbor", too. */
export function nameMatcher(words: string): (text: ItemText) => boolean {
  const phrase = new RegExp(`[ ,]${singularOrPlural(words.trim())}[ ,]`);
  return ({ named }) => words.length > 5 && phrase.test(named);
}

/** Among found lessons, those come first that are called what was typed or have it in their title, then those that teach it. */
export function relevanceTo(words: string): (text: ItemText) => number {
  const phrase = words.trim().replace(new RegExp(`^${leadIn}(?=.)`), "");
  const whole = (text: string) => new RegExp(`,${leadIn}?${text},`);
  // One and several. Very short words would become others.
  const either = phrase.length > 2 ? singularOrPlural(phrase) : phrase;
  const several = whole(either);
  // "-ate" is no "ate".
  const part = new RegExp(`(?<!ending)[ ,]${phrase}[ ,]`);
  const titled = new RegExp(`(?<!ending)[ ,]${either}[ ,]`);
  const tests = [
    [whole(phrase), "named"],
    [several, "title"],
    [titled, "title"],
    [several, "named"],
    [whole(phrase), "taught"],
    [several, "taught"],
    // Of a conjugation table.
    [new RegExp(` ${subjects} ${phrase} `), "all"],
    [part, "named"],
    [part, "all"],
  ] as const;
  return (text) => {
    const passed = tests.findIndex(([test, of]) =>
      test.test(of === "taught" ? comparablePhrases(text.taught) : text[of]),
    );
    return passed < 0 ? 1 : 1 + tests.length - passed;
  };
}

/** Lessons on the grammar that is used in what was typed. */
export function grammarLessonsFor({ keywords }: SearchIndex, typed: string): LessonKey[] {
  const words = comparableWords(typed).trim();
  const asks = ([said]: readonly [string, LessonKey]) => new RegExp(`(?<!\\w)(?:${said})(?!\\w)`).test(words);
  return [...new Set(keywords?.grammar?.filter(asks).map(([, lesson]) => lesson))];
}

/**
 * The found lessons in their groups and rows, the best of each first. The exercises of a category come with each of
 * its lessons.
 */
export function rankedGroups(groups: readonly Group[], fits: Relevances, typed = ""): Group[] {
  const relevanceOf = ({ lesson }: Item) => fits.get(lesson.key) ?? 0;
  const bestOf = (items: readonly Item[]) => Math.max(...items.map(relevanceOf));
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
  // "Conversation" asks for all of them rather than for a lesson that teaches the word.
  const isAsked = new RegExp(`^${singularOrPlural(comparableWords(typed).trim())}$`);
  const relevanceOfGroup = (group: Group) =>
    isAsked.test(comparableWords(group.title).trim()) ? Infinity : bestOf(itemsOf([group]));
  return found
    .filter(({ rows }) => rows.length)
    .map((group) => ({ group, fit: relevanceOfGroup(group) }))
    .sort((one, other) => other.fit - one.fit)
    .map(({ group }) => group);
}

export function searchContents(index: SearchIndex, typed: string): ContentHits {
  const query = comparableSentence(typed);
  const found = (module: ModuleKey) =>
    entriesOf(index, module, "said").flatMap((entry, place): LessonKey[] =>
      query.trim() && entry.includes(query) ? [`${module}${place + 1}`] : [],
    );
  return {
    conversations: found("convo"),
    otherLessons: moduleKeys.filter((module) => module !== "convo").flatMap(found),
  };
}
