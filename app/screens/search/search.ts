import { signal } from "@preact/signals";
import { courseWideFiles, searchIndexFile } from "../../../course/course-wide-file-paths.ts";
import type { SearchKeywords, SearchLists } from "../../../course/lesson-content.ts";
import type { Lesson, LessonKey } from "../../../course/lessons.ts";
import { buildKindHooks } from "../../account/build-kind-hooks.ts";
import { isOfflineSession } from "../../account/offline-state.ts";
import type { Platform } from "../../platform/platform.ts";
import { setLastMenu } from "../../progress/last-menu.ts";
import { type FuzzySearchResult, fuzzySearch } from "./fuzzy-search.ts";
import {
  findInSentences,
  findLessonsTeaching,
  grammarLessonsFor,
  lessonsInGroups,
  loadSearchIndex,
  type Relevances,
  rankedGroups,
  type SearchIndex,
  type TextsByLesson,
  taughtPhraseRelevance,
  textsByLesson,
} from "./keyword-search.ts";
import { groupedLessons, type ListedLesson, type SearchGroup } from "./lesson-list.ts";

const leaveDelayMs = 100;
/** Longer texts are cut off, because patterns made of them would be too large. */
const maxLength = 500;

export type HitListName = "conversations" | "otherLessons";

export interface SearchAlternatives {
  typed: string;
  fuzzyResult: FuzzySearchResult | null;
  /** Lessons that contain the text, but don't teach it. A tap on their number lists them. */
  found: Record<HitListName, readonly ListedLesson[]>;
  revealed: readonly HitListName[];
}

export type SearchOutcome =
  { kind: "lessons"; groups: readonly SearchGroup[] } | ({ kind: "alternatives" } & SearchAlternatives);

const allLessons: SearchOutcome = { kind: "lessons", groups: groupedLessons };

export interface SearchData {
  index: SearchIndex;
  texts: TextsByLesson;
}

export function searchOutcomeOf({ index, texts }: SearchData, typed: string): SearchOutcome {
  if (!typed.trim()) return allLessons;
  const grammar = grammarLessonsFor(index, typed);
  const relevances = findLessonsTeaching(texts, typed);
  if (relevances.size)
    return { kind: "lessons", groups: rankedGroups(groupedLessons, withGrammar(relevances, grammar), typed) };
  const { conversations, otherLessons } = findInSentences(index, typed);
  const found = {
    conversations: listedLessonsOf(conversations),
    otherLessons: listedLessonsOf(otherLessons),
  };
  const isUsed = conversations.length + otherLessons.length > 0;
  const fuzzyResult = fuzzySearch(texts, typed, index.keywords?.untaught, isUsed);
  return {
    kind: "alternatives",
    typed,
    fuzzyResult: grammar.length ? withGrammarFirst(grammar, fuzzyResult) : fuzzyResult,
    found,
    revealed: [],
  };
}

/**
 * Grammar comes first, because "I was doing" asks for a tense rather than for "do". But a lesson that teaches
 * exactly the typed phrase, such as "don't worry", comes before it.
 */
function withGrammar(relevances: Relevances, grammar: readonly LessonKey[]): Relevances {
  const isPhrase = [...relevances].some(
    ([key, relevance]) => !key.startsWith("verb") && relevance >= taughtPhraseRelevance,
  );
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

const listedLessonsOf = (keys: readonly LessonKey[]): ListedLesson[] =>
  lessonsInGroups(groupedLessons).filter(({ lesson }) => keys.includes(lesson.key));

export const listedLessonOf = (key: LessonKey): ListedLesson => listedLessonsOf([key])[0]!;

const isComplete = ({ index }: SearchData) => !Object.values(index).includes(null);

export class Search {
  readonly shown = signal<SearchOutcome>(allLessons);
  readonly searchedText = signal("");
  readonly openGroups = signal<readonly string[]>([]);
  readonly isLeaving = signal(false);
  scroller: Pick<HTMLElement, "scrollTop"> | null = null;
  private scrollBeforeOpening = 0;
  private searchData: Promise<SearchData>;

  constructor(private readonly platform: Platform) {
    this.searchData = this.load();
  }

  /** Without the search index, lessons can still be found by their titles. */
  private async load(): Promise<SearchData> {
    const { requests } = this.platform;
    const index = await loadSearchIndex(
      (module) => requests.read<SearchLists>(searchIndexFile(module)),
      () => requests.read<SearchKeywords>(courseWideFiles.keywords),
    );
    return { index, texts: textsByLesson(groupedLessons, index) };
  }

  /** Tries to complete the search index for later searches. The current search doesn't wait for it. */
  private async reload(): Promise<void> {
    const data = await this.load();
    if (isComplete(data)) this.searchData = Promise.resolve(data);
  }

  submit = async (text: string): Promise<void> => {
    // Joins letters with their accents, which pasted text may contain as separate characters.
    const typed = text.normalize("NFC").slice(0, maxLength);
    this.searchedText.value = typed;
    const data = await this.searchData;
    if (!isComplete(data)) void this.reload();
    if (this.scroller) this.scroller.scrollTop = 0;
    const shown = searchOutcomeOf(data, typed);
    const isFound = shown.kind === "lessons" && shown !== allLessons;
    this.openGroups.value = isFound ? shown.groups.map(({ title }) => title) : [];
    this.shown.value = shown;
  };

  reveal = (hits: HitListName): void => {
    const shown = this.shown.value;
    if (shown.kind === "alternatives") this.shown.value = { ...shown, revealed: [...shown.revealed, hits] };
  };

  /** Closing a group restores the scroll position from before a group was last opened. */
  toggleGroup = ({ title }: SearchGroup): void => {
    const isOpen = this.openGroups.value.includes(title);
    if (!isOpen) this.scrollBeforeOpening = this.scroller?.scrollTop ?? 0;
    this.openGroups.value = isOpen
      ? this.openGroups.value.filter((other) => other !== title)
      : [...this.openGroups.value, title];
    if (isOpen && this.scroller) this.scroller.scrollTop = this.scrollBeforeOpening;
  };

  /** When the learner leaves the lesson, the menu that contains it opens. */
  openLesson = ({ lesson }: ListedLesson): void => {
    const { scope, navigation } = this.platform;
    setLastMenu(this.platform, groupOf(lesson).menu);
    this.isLeaving.value = true;
    const place = { module: lesson.module, lesson: lesson.number };
    scope.after("leave", leaveDelayMs, async () => {
      if (
        isOfflineSession(this.platform) &&
        !(await buildKindHooks.opensWithoutConnection(this.platform, place))
      )
        this.isLeaving.value = false;
      else navigation.openInParentWindow(place);
    });
  };
}

const groupOf = (lesson: Lesson): SearchGroup =>
  groupedLessons.find(({ rows }) => rows.some(({ items }) => items.some((item) => item.lesson === lesson)))!;
