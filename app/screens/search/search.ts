import { signal } from "@preact/signals";
import { courseWideFiles, searchFile } from "../../../course/data-file-paths.ts";
import type { Lesson, LessonKey } from "../../../course/map.ts";
import type { SearchKeywords, SearchLists } from "../../../course/records.ts";
import { buildKindHooks } from "../../account/build-kind-hooks.ts";
import { isOfflineSession } from "../../account/offline-state.ts";
import type { Platform } from "../../platform/platform.ts";
import { setLastMenu } from "../../progress/last-menu.ts";
import { type FuzzyMatch, fuzzySearch } from "./fuzzy-search.ts";
import {
  grammarLessonsFor,
  type ItemTexts,
  itemsOfGroups,
  itemTexts,
  loadIndex,
  type Relevances,
  rankedGroups,
  type SearchIndex,
  searchSentences,
  searchTitles,
  taughtPhraseRelevance,
} from "./keyword-search.ts";
import { groupedLessons, type ListedLesson, type SearchGroup } from "./lesson-list.ts";

/** How long the app waits before it opens a lesson, so that the loading notice can appear. */
const leaveDelayMs = 100;
/** Longer texts are cut off, because patterns made of them would be too large. */
const maxLength = 500;

export type ContentHitKind = "conversations" | "otherLessons";

/** What the screen shows if no lesson's title or taught phrase matches the typed text. */
export interface SearchAlternatives {
  typed: string;
  fuzzyMatch: FuzzyMatch | null;
  /**
   * Lessons that contain the text, but don't teach it. At first only their number is shown, and a tap lists
   * the lessons.
   */
  found: Record<ContentHitKind, readonly ListedLesson[]>;
  revealed: readonly ContentHitKind[];
}

export type SearchOutcome =
  { kind: "lessons"; groups: readonly SearchGroup[] } | ({ kind: "alternatives" } & SearchAlternatives);

const allLessons: SearchOutcome = { kind: "lessons", groups: groupedLessons };

export interface SearchData {
  index: SearchIndex;
  texts: ItemTexts;
}

export function searchOutcomeOf({ index, texts }: SearchData, typed: string): SearchOutcome {
  if (!typed.trim()) return allLessons;
  const grammar = grammarLessonsFor(index, typed);
  const relevances = searchTitles(texts, typed);
  if (relevances.size)
    return { kind: "lessons", groups: rankedGroups(groupedLessons, withGrammar(relevances, grammar), typed) };
  const { conversations, otherLessons } = searchSentences(index, typed);
  const found = { conversations: itemsOfLessons(conversations), otherLessons: itemsOfLessons(otherLessons) };
  const isUsed = conversations.length + otherLessons.length > 0;
  const fuzzyMatch = fuzzySearch(texts, typed, index.keywords?.untaught, isUsed);
  return {
    kind: "alternatives",
    typed,
    fuzzyMatch: grammar.length ? withGrammarFirst(grammar, fuzzyMatch) : fuzzyMatch,
    found,
    revealed: [],
  };
}

/**
 * Adds lessons on grammar to the search results. They come first, because "I was doing" asks for a tense
 * rather than for "do". But if a lesson teaches exactly the typed phrase, such as "don't worry", that
 * lesson comes first.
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

function withGrammarFirst(grammar: readonly LessonKey[], fuzzyMatch: FuzzyMatch | null): FuzzyMatch {
  const names = grammar.map((key) => itemOfLesson(key)).map(({ title, detail }) => detail ?? title);
  return {
    phrases: [...names, ...(fuzzyMatch?.phrases ?? [])],
    lessons: [...new Set([...grammar, ...(fuzzyMatch?.lessons ?? [])])],
  };
}

/** The entries of some lessons in the list, in the order of the list. */
const itemsOfLessons = (keys: readonly LessonKey[]): ListedLesson[] =>
  itemsOfGroups(groupedLessons).filter(({ lesson }) => keys.includes(lesson.key));

export const itemOfLesson = (key: LessonKey): ListedLesson => itemsOfLessons([key])[0]!;

/** State of the search screen: the list of all lessons, or the result of a search. */
export class Search {
  readonly shown = signal<SearchOutcome>(allLessons);
  /** The text that the learner searched for last. */
  readonly typed = signal("");
  /** Titles of the groups whose lessons are visible. */
  readonly open = signal<readonly string[]>([]);
  readonly isLeaving = signal(false);
  scroller: Pick<HTMLElement, "scrollTop"> | null = null;
  private scrollBeforeOpening = 0;
  private readonly known: Promise<SearchData>;

  constructor(private readonly platform: Platform) {
    this.known = this.load();
  }

  /**
   * Loads the search index. A search waits until it has loaded. If the index can't be loaded, lessons can
   * still be found by their titles.
   */
  private async load(): Promise<SearchData> {
    const { requests } = this.platform;
    const index = await loadIndex(
      (module) => requests.read<SearchLists>(searchFile(module)),
      () => requests.read<SearchKeywords>(courseWideFiles.keywords),
    );
    return { index, texts: itemTexts(groupedLessons, index) };
  }

  submit = async (text: string): Promise<void> => {
    // Joins letters with their accents, which pasted text may contain as separate characters.
    const typed = text.normalize("NFC").slice(0, maxLength);
    this.typed.value = typed;
    const known = await this.known;
    if (this.scroller) this.scroller.scrollTop = 0;
    const shown = searchOutcomeOf(known, typed);
    const isFound = shown.kind === "lessons" && shown !== allLessons;
    this.open.value = isFound ? shown.groups.map(({ title }) => title) : [];
    this.shown.value = shown;
  };

  reveal = (hits: ContentHitKind): void => {
    const shown = this.shown.value;
    if (shown.kind === "alternatives") this.shown.value = { ...shown, revealed: [...shown.revealed, hits] };
  };

  /**
   * Opens or closes a group of lessons. Closing a group restores the scroll position from before a group
   * was last opened.
   */
  toggle = ({ title }: SearchGroup): void => {
    const isOpen = this.open.value.includes(title);
    if (!isOpen) this.scrollBeforeOpening = this.scroller?.scrollTop ?? 0;
    this.open.value = isOpen
      ? this.open.value.filter((other) => other !== title)
      : [...this.open.value, title];
    if (isOpen && this.scroller) this.scroller.scrollTop = this.scrollBeforeOpening;
  };

  /** Opens a lesson. When the learner leaves the lesson, the menu that contains it opens. */
  openLesson = ({ lesson }: ListedLesson): void => {
    const { scope, pages } = this.platform;
    setLastMenu(this.platform, groupOf(lesson).menu);
    this.isLeaving.value = true;
    const place = { module: lesson.module, lesson: lesson.number };
    scope.after("leave", leaveDelayMs, async () => {
      if (
        isOfflineSession(this.platform) &&
        !(await buildKindHooks.opensWithoutConnection(this.platform, place))
      )
        this.isLeaving.value = false;
      else pages.openInParentWindow(place);
    });
  };
}

const groupOf = (lesson: Lesson): SearchGroup =>
  groupedLessons.find(({ rows }) => rows.some(({ items }) => items.some((item) => item.lesson === lesson)))!;
