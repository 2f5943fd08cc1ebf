/*
 * Decides what the search page shows for a typed text. Blank text gives the full lesson list.
 * Otherwise lessons that teach the text or are named after it win, and only when there are none
 * are the remaining sentences scanned and a fuzzy search tried. Grammar lessons whose patterns
 * match the text join either result: ranked among the lessons in the first, put in front in the
 * second.
 */
import type { LessonKey } from "../../../course/lessons.ts";
import { type FuzzySearchResult, fuzzySearch } from "./fuzzy-search.ts";
import { groupedLessons, type ListedGroup, type ListedLesson } from "./grouped-lessons.ts";
import {
  allLessonsOfGroups,
  findLessonsContaining,
  findLessonsTeaching,
  grammarLessonsFor,
  type Relevances,
  rankedGroups,
  type SearchIndex,
  type TextsByLesson,
  taughtPhraseRelevance,
} from "./keyword-search.ts";

export type HitListName = "conversations" | "otherLessons";

export interface LooseMatches {
  typed: string;
  fuzzyResult: FuzzySearchResult | null;
  /**
   * Lessons that contain the text, but don't teach it. At first, only their number is shown. A tap on this
   * number lists them.
   */
  found: Record<HitListName, readonly ListedLesson[]>;
  revealed: readonly HitListName[];
}

export type SearchOutcome =
  { kind: "lessons"; groups: readonly ListedGroup[] } | ({ kind: "loose matches" } & LooseMatches);

export const allLessonsOutcome: SearchOutcome = { kind: "lessons", groups: groupedLessons };

export interface SearchableTexts {
  index: SearchIndex;
  texts: TextsByLesson;
}

export function searchOutcomeOf({ index, texts }: SearchableTexts, typed: string): SearchOutcome {
  if (!typed.trim()) return allLessonsOutcome;
  const grammar = grammarLessonsFor(index, typed);
  const relevances = findLessonsTeaching(texts, typed);
  if (relevances.size)
    return { kind: "lessons", groups: rankedGroups(groupedLessons, withGrammar(relevances, grammar), typed) };
  const { conversations, otherLessons } = findLessonsContaining(index, typed);
  const found = {
    conversations: listedLessonsOf(conversations),
    otherLessons: listedLessonsOf(otherLessons),
  };
  const isUsed = conversations.length + otherLessons.length > 0;
  const fuzzyResult = fuzzySearch(texts, typed, index.keywords?.untaught, isUsed);
  return {
    kind: "loose matches",
    typed,
    fuzzyResult: grammar.length ? withGrammarFirst(grammar, fuzzyResult) : fuzzyResult,
    found,
    revealed: [],
  };
}

/**
 * Puts grammar lessons first, because "I was doing" asks for a tense. Only lessons on exactly the typed phrase, such as
 * "está lloviendo", come before them.
 */
function withGrammar(relevances: Relevances, grammar: readonly LessonKey[]): Relevances {
  // A whole taught phrase rates at least 5, and matching typed accents add 10. Verb lessons don't
  // count here, so a matching verb form can't push the grammar lessons down.
  const isPhrase = [...relevances].some(
    ([key, relevance]) => !key.startsWith("verb") && relevance >= taughtPhraseRelevance,
  );
  // 1 is enough to keep a grammar lesson listed, since `rankedGroups` drops 0. `Math.max` below
  // keeps a higher rating of its own: 8 stays 8.
  const relevance = isPhrase ? 1 : Infinity;
  return new Map([
    ...relevances,
    ...grammar.map((key) => [key, Math.max(relevance, relevances.get(key) ?? 0)] as const),
  ]);
}

function withGrammarFirst(
  grammar: readonly LessonKey[],
  fuzzyResult: FuzzySearchResult | null,
): FuzzySearchResult {
  const names = grammar.map((key) => listedLessonOf(key)).map(({ title, detail }) => detail ?? title);
  return {
    searchedPhrases: [...names, ...(fuzzyResult?.searchedPhrases ?? [])],
    lessons: [...new Set([...grammar, ...(fuzzyResult?.lessons ?? [])])],
  };
}

/**
 * Results come in menu order, not in the order of `keys`.
 */
const listedLessonsOf = (keys: readonly LessonKey[]): ListedLesson[] =>
  allLessonsOfGroups(groupedLessons).filter(({ lesson }) => keys.includes(lesson.key));

export const listedLessonOf = (key: LessonKey): ListedLesson => listedLessonsOf([key])[0]!;
