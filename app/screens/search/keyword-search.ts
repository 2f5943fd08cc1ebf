import { courseLanguageBasics } from "../../../course/course-language.ts";
import {
  type ModuleSearchLists,
  type SearchKeywords,
  type SearchListKind,
  searchListName,
} from "../../../course/lesson-content.ts";
import type { LessonKey } from "../../../course/lessons.ts";
import { type ModuleKey, moduleKeys, valuesByModule } from "../../../course/modules.ts";
import { optionalPronouns } from "../../../course/optional-pronouns.ts";
import {
  normalizePhrases,
  normalizeSentences,
  normalizeWords,
  patternForPhrase,
} from "../../../course/search-normalization.ts";
import type { ListedGroup, ListedLesson } from "./grouped-lessons.ts";

/**
 * The searchable texts of all lessons. In each list, the first text belongs to lesson 1, the second to lesson
 * 2.
 */
export type SearchIndex = Record<ModuleKey, ModuleSearchLists | null> & {
  keywords: SearchKeywords | null;
};

export async function loadSearchIndex(
  readLists: (module: ModuleKey) => Promise<ModuleSearchLists | null>,
  readKeywords: () => Promise<SearchKeywords | null>,
): Promise<SearchIndex> {
  const [keywords, ...lists] = await Promise.all([readKeywords(), ...moduleKeys.map(readLists)]);
  return { ...valuesByModule((module) => lists[moduleKeys.indexOf(module)]!), keywords };
}

/** "block" has no list of taught words, because the captions in its menu contain them. */
const lists: Record<ModuleKey, { taught?: SearchListKind; otherText: SearchListKind }> = {
  block: { otherText: "BlockBlue" },
  vocab: { taught: "VocabRed", otherText: "VocabBlue" },
  convo: { taught: "ConvoTitles", otherText: "Convo" },
  verb: { taught: "VerbRed", otherText: "VerbBlue" },
};

function entriesOf(index: SearchIndex, module: ModuleKey, content: "taught" | "otherText"): string[] {
  const list = lists[module][content];
  return (list && index[module]?.[searchListName(list)]) ?? [];
}

interface ContentHits {
  conversations: readonly LessonKey[];
  otherLessons: readonly LessonKey[];
}

export interface LessonTexts {
  normalizedText: string;
  originalText: string;
  normalizedTitle: string;
  normalizedNames: string;
  names: string;
  taught: string;
}
export type TextsByLesson = ReadonlyMap<LessonKey, LessonTexts>;

export function textsByLesson(groups: readonly ListedGroup[], index: SearchIndex): TextsByLesson {
  const textOf = ({ lesson, hiddenKeywords, title, detail = "" }: ListedLesson): LessonTexts => {
    const taughtWords = entriesOf(index, lesson.module, "taught")[lesson.number - 1] ?? "";
    const { called, taught, also } = index.keywords?.lessons[lesson.key] ?? {
      called: "",
      taught: "",
      also: "",
    };
    // Leaves out the second line of a conversation's caption, such as "The room is not clean".
    const names = lesson.module === "convo" ? title.replace(/['’]s$/, "") : `${title},${detail}`;
    const name = names.replace(/[/&:]/g, ",").replace(/(?<=^|[ ,])-/g, "ending ");
    const originalText = `${hiddenKeywords} ${title} ${detail} ${called},${taught},${also} ${taughtWords}`;
    return {
      normalizedText: normalizeWords(originalText),
      originalText,
      normalizedTitle: normalizePhrases(name),
      normalizedNames: normalizePhrases(`${name},${called}`),
      names: `${name},${called}`,
      taught,
    };
  };
  return new Map(allLessonsOfGroups(groups).map((item) => [item.lesson.key, textOf(item)]));
}

export const allLessonsOfGroups = (groups: readonly ListedGroup[]): readonly ListedLesson[] =>
  groups.flatMap(({ rows }) => rows.flatMap((row) => row.items));

export type Relevances = ReadonlyMap<LessonKey, number>;

/** Lessons that teach exactly the typed phrase have at least this relevance. */
export const taughtPhraseRelevance = 5;

/**
 * Returns the lessons that teach the typed text or are named after it, each with its relevance. The last word
 * may be incomplete: "restaur" finds "restaurant".
 */
export function findLessonsTeaching(texts: TextsByLesson, typed: string): Relevances {
  const words = normalizeWords(typed);
  if (words === " ") return new Map();
  const query = /\s$/.test(typed) ? words : words.trimEnd();
  const isNamed = lessonNameMatcher(words);
  const found = [...texts].filter(([, text]) => text.normalizedText.includes(query) || isNamed(text));
  const relevanceOf = relevanceRater(words);
  // Lessons with the accents that were typed come first: "estás" is not "estas".
  const accented = /[à-ÿ]/i.test(typed) ? patternForPhrase(typed.match(/[\p{L}\p{N}]+/gu)!) : null;
  const hasAccents = ({ originalText }: LessonTexts) => accented?.test(originalText);
  return new Map(found.map(([key, text]) => [key, relevanceOf(text) + (hasAccents(text) ? 10 : 0)]));
}

const anyOf = (words: readonly string[]) =>
  `(?:${words.map((word) => normalizeWords(word).trim()).join("|")})`;
const subjects = anyOf(["I", "you", "he", "she", "it", "we", "they", ...optionalPronouns]);
/** Words that don't matter before a name: "At the restaurant" matches "restaurant". */
const leadIn = `(?:(?:${subjects}|${anyOf(["at the", "in the", "on the", "to the", "the", "an", "a", "to", ...courseLanguageBasics.articles])}) )`;

/** Makes a pattern by which "emergency" matches "emergencies". */
const singularOrPlural = (phrase: string) =>
  phrase.replace(/(?:y|ies)$|(?:e?s)?$/, (end) => (/[yi]/.test(end) ? "(?:y|ies)" : "(?:e?s)?"));

/** Returns a function that tests lessons: "neighbors" matches the lesson "The New Neighbor". */
export function lessonNameMatcher(words: string): (text: LessonTexts) => boolean {
  const phrase = new RegExp(`[ ,]${singularOrPlural(words.trim())}[ ,]`);
  return ({ normalizedNames }) => words.length > 5 && phrase.test(normalizedNames);
}

/**
 * Returns a function that rates lessons. The words count most in a name or title, then among what the lesson
 * teaches.
 */
export function relevanceRater(words: string): (text: LessonTexts) => number {
  const phrase = words.trim().replace(new RegExp(`^${leadIn}(?=.)`), "");
  const whole = (text: string) => new RegExp(`,${leadIn}?${text},`);
  // Doesn't search the plural of phrases with one or two letters, because it would match other words.
  const inAnyNumber = phrase.length > 2 ? singularOrPlural(phrase) : phrase;
  const wholeInAnyNumber = whole(inAnyNumber);
  // The lesson about the ending "-ate" is named "ending ate" here. The word "ate" must not find it.
  const part = new RegExp(`(?<!ending)[ ,]${phrase}[ ,]`);
  const titled = new RegExp(`(?<!ending)[ ,]${inAnyNumber}[ ,]`);
  const tests = [
    [whole(phrase), "normalizedNames"],
    [wholeInAnyNumber, "normalizedTitle"],
    [titled, "normalizedTitle"],
    [wholeInAnyNumber, "normalizedNames"],
    [whole(phrase), "taught"],
    [wholeInAnyNumber, "taught"],
    // Finds verb forms in conjugation tables, where they follow a subject.
    [new RegExp(` ${subjects} ${phrase} `), "normalizedText"],
    [part, "normalizedNames"],
    [part, "normalizedText"],
  ] as const;
  return (text) => {
    const passed = tests.findIndex(([test, of]) =>
      test.test(of === "taught" ? normalizePhrases(text.taught) : text[of]),
    );
    return passed < 0 ? 1 : 1 + tests.length - passed;
  };
}

export function grammarLessonsFor({ keywords }: SearchIndex, typed: string): LessonKey[] {
  const words = normalizeWords(typed).trim();
  const asks = ([said]: readonly [string, LessonKey]) => new RegExp(`(?<!\\w)(?:${said})(?!\\w)`).test(words);
  return [...new Set(keywords?.grammar?.filter(asks).map(([, lesson]) => lesson))];
}

/**
 * Returns only the groups, menu rows and lessons that were found, the most relevant first. A row's exercise page stays
 * if one of its lessons was found.
 */
export function rankedGroups(
  groups: readonly ListedGroup[],
  relevances: Relevances,
  typed = "",
): ListedGroup[] {
  const relevanceOf = ({ lesson }: ListedLesson) => relevances.get(lesson.key) ?? 0;
  const bestOf = (items: readonly ListedLesson[]) => Math.max(...items.map(relevanceOf));
  const found = groups.map((group) => {
    const rows = group.rows
      .filter(({ items }) => bestOf(items) > 0)
      .sort((one, other) => bestOf(other.items) - bestOf(one.items))
      .map((row) => {
        const items = row.items.filter((item) => relevanceOf(item) || item.lesson.parts === "quizOnly");
        return { ...row, items: items.sort((one, other) => relevanceOf(other) - relevanceOf(one)) };
      });
    return { ...group, rows };
  });
  // If the typed text is the name of a group, such as "conversation", that whole group comes first.
  const askedPattern = new RegExp(`^${singularOrPlural(normalizeWords(typed).trim())}$`);
  const relevanceOfGroup = (group: ListedGroup) =>
    askedPattern.test(normalizeWords(group.title).trim()) ? Infinity : bestOf(allLessonsOfGroups([group]));
  return found
    .filter(({ rows }) => rows.length)
    .map((group) => ({ group, relevance: relevanceOfGroup(group) }))
    .sort((one, other) => other.relevance - one.relevance)
    .map(({ group }) => group);
}

export function findLessonsContaining(index: SearchIndex, typed: string): ContentHits {
  const query = normalizeSentences(typed);
  const found = (module: ModuleKey) =>
    entriesOf(index, module, "otherText").flatMap((entry, lessonIndex): LessonKey[] =>
      query.trim() && entry.includes(query) ? [`${module}${lessonIndex + 1}`] : [],
    );
  return {
    conversations: found("convo"),
    otherLessons: moduleKeys.filter((module) => module !== "convo").flatMap(found),
  };
}
