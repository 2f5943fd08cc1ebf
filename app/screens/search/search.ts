import { signal } from "@preact/signals";
import { courseWideFiles, searchFile } from "../../../course/data-file-paths.ts";
import type { Lesson, LessonKey } from "../../../course/map.ts";
import type { SearchKeywords, SearchLists } from "../../../course/records.ts";
import { shell } from "../../account/app-kind-hooks.ts";
import { isOfflineSession } from "../../account/offline-use.ts";
import type { Platform } from "../../platform/platform.ts";
import { leaveMenu } from "../../progress/last-menu.ts";
import { type FuzzyMatch, fuzzySearch } from "./fuzzy-search.ts";
import {
  grammarLessonsFor,
  type ItemTexts,
  itemsOf,
  itemTexts,
  type Relevances,
  rankedGroups,
  readIndex,
  type SearchIndex,
  searchContents,
  searchTitles,
  taughtPhraseRelevance,
} from "./keyword-search.ts";
import { type Group, groups, type Item } from "./lesson-list.ts";

/** The loading box gets time to appear. */
const leaveDelayMs = 100;

export type Hits = "conversations" | "otherLessons";

/** What stands in place of the list when no lesson is called or teaches what was typed. */
export interface Alternatives {
  typed: string;
  fuzzyMatch: FuzzyMatch | null;
  /** Lessons that only use the words: a count of them, until a tap reveals them. */
  found: Record<Hits, readonly Item[]>;
  revealed: readonly Hits[];
}

export type Outcome =
  { kind: "lessons"; groups: readonly Group[] } | ({ kind: "alternatives" } & Alternatives);

const allLessons: Outcome = { kind: "lessons", groups };

export interface SearchData {
  index: SearchIndex;
  texts: ItemTexts;
}

/** What is found of a typed text. */
export function outcomeOf({ index, texts }: SearchData, typed: string): Outcome {
  if (!typed.trim()) return allLessons;
  const grammar = grammarLessonsFor(index, typed);
  const relevances = searchTitles(texts, typed);
  if (relevances.size)
    return { kind: "lessons", groups: rankedGroups(groups, withGrammar(relevances, grammar), typed) };
  const { conversations, otherLessons } = searchContents(index, typed);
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

/** "I was doing" is rather a question about its tense than about that verb. But "don't worry" is a phrase that is taught. */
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

/** In the order of the list. */
const itemsOfLessons = (keys: readonly LessonKey[]): Item[] =>
  itemsOf(groups).filter(({ lesson }) => keys.includes(lesson.key));

export const itemOfLesson = (key: LessonKey): Item => itemsOfLessons([key])[0]!;

/** The list of all lessons, and what a search leaves of it. */
export class Search {
  readonly shown = signal<Outcome>(allLessons);
  /** What was looked for last. */
  readonly typed = signal("");
  /** Titles of the groups whose lessons are in sight. */
  readonly open = signal<readonly string[]>([]);
  /** A lesson is about to open. */
  readonly isLeaving = signal(false);
  /** The element that scrolls the list. */
  scroller: Pick<HTMLElement, "scrollTop"> | null = null;
  private leftAt = 0;
  private readonly known: Promise<SearchData>;

  constructor(private readonly platform: Platform) {
    this.known = this.load();
  }

  /** A search that comes before the index waits for it; where there is none, titles are still found. */
  private async load(): Promise<SearchData> {
    const { requests } = this.platform;
    const index = await readIndex(
      (module) => requests.read<SearchLists>(searchFile(module)),
      () => requests.read<SearchKeywords>(courseWideFiles.keywords),
    );
    return { index, texts: itemTexts(groups, index) };
  }

  submit = async (text: string): Promise<void> => {
    // Names of files on some computers have accents that are letters of their own.
    const typed = text.normalize("NFC");
    this.typed.value = typed;
    const known = await this.known;
    if (this.scroller) this.scroller.scrollTop = 0;
    const shown = outcomeOf(known, typed);
    const isFound = shown.kind === "lessons" && shown !== allLessons;
    this.open.value = isFound ? shown.groups.map(({ title }) => title) : [];
    this.shown.value = shown;
  };

  reveal = (hits: Hits): void => {
    const shown = this.shown.value;
    if (shown.kind === "alternatives") this.shown.value = { ...shown, revealed: [...shown.revealed, hits] };
  };

  /** A closed group leaves the list where it was when the last one was opened. */
  toggle = ({ title }: Group): void => {
    const isOpen = this.open.value.includes(title);
    if (!isOpen) this.leftAt = this.scroller?.scrollTop ?? 0;
    this.open.value = isOpen
      ? this.open.value.filter((other) => other !== title)
      : [...this.open.value, title];
    if (isOpen && this.scroller) this.scroller.scrollTop = this.leftAt;
  };

  /** The lesson leads back to the menu of its group. */
  openLesson = ({ lesson }: Item): void => {
    const { scope, pages } = this.platform;
    leaveMenu(this.platform, groupOf(lesson).menu);
    this.isLeaving.value = true;
    const place = { module: lesson.module, lesson: lesson.number };
    scope.after("leave", leaveDelayMs, async () => {
      if (isOfflineSession(this.platform) && !(await shell.opensOffline(this.platform, place)))
        this.isLeaving.value = false;
      else pages.openInParentWindow(place);
    });
  };
}

const groupOf = (lesson: Lesson): Group =>
  groups.find(({ rows }) => rows.some(({ items }) => items.some((item) => item.lesson === lesson)))!;
