import { signal } from "@preact/signals";
import { gatheredFiles, searchFile } from "../../../course/gathered-files.ts";
import type { Lesson, LessonKey } from "../../../course/map.ts";
import type { SearchKeywords, SearchLists } from "../../../course/records.ts";
import type { Platform } from "../../platform/platform.ts";
import {
  type ItemTexts,
  itemTexts,
  readIndex,
  type SearchIndex,
  searchContents,
  searchTitles,
} from "./keyword.ts";
import { type Item, type Module, modules } from "./modules.ts";

/** The loading box gets time to appear. */
const leaveDelayMs = 100;

export type Hits = "foundIt" | "foundIt2";

export type Outcome =
  | { kind: "lessons"; modules: readonly Module[] }
  /** Lessons that only use the word: a count of them, until a tap reveals them. */
  | { kind: "contents"; typed: string; found: Record<Hits, readonly Item[]>; revealed: readonly Hits[] }
  /** The typed text holds nothing to look for. */
  | { kind: "nothing" };

const allLessons: Outcome = { kind: "lessons", modules };

/** The list of all lessons, and what a search leaves of it. */
export class Search {
  readonly shown = signal<Outcome>(allLessons);
  /** Titles of the modules whose lessons are in sight. */
  readonly open = signal<readonly string[]>([]);
  /** A lesson is about to open. */
  readonly isLeaving = signal(false);
  /** The element that scrolls the list. */
  scroller: Pick<HTMLElement, "scrollTop"> | null = null;
  private leftAt = 0;
  private readonly known: Promise<{ index: SearchIndex; texts: ItemTexts }>;

  constructor(private readonly platform: Pick<Platform, "session" | "scope" | "pages" | "requests">) {
    this.known = this.load();
  }

  /** A search that comes before the index waits for it; where there is none, titles are still found. */
  private async load() {
    const { requests } = this.platform;
    const index = await readIndex(
      (module) => requests.read<SearchLists>(searchFile(module)),
      () => requests.read<SearchKeywords>(gatheredFiles.keywords),
    );
    return { index, texts: itemTexts(modules, index) };
  }

  submit = async (typed: string): Promise<void> => {
    const { index, texts } = await this.known;
    if (this.scroller) this.scroller.scrollTop = 0;
    if (!typed.trim()) {
      this.open.value = [];
      this.shown.value = allLessons;
      return;
    }
    const found = searchTitles(modules, texts, typed);
    this.open.value = found.map(({ title }) => title);
    this.shown.value = found.length ? { kind: "lessons", modules: found } : this.contents(index, typed);
  };

  private contents(index: SearchIndex, typed: string): Outcome {
    const hits = searchContents(index, typed);
    if (!hits) return { kind: "nothing" };
    const found = { foundIt: itemsOf(hits.foundIt), foundIt2: itemsOf(hits.foundIt2) };
    return { kind: "contents", typed, found, revealed: [] };
  }

  reveal = (hits: Hits): void => {
    const shown = this.shown.value;
    if (shown.kind === "contents") this.shown.value = { ...shown, revealed: [...shown.revealed, hits] };
  };

  /** A closed module leaves the list where it was when the last one was opened. */
  toggle = ({ title }: Module): void => {
    const isOpen = this.open.value.includes(title);
    if (!isOpen) this.leftAt = this.scroller?.scrollTop ?? 0;
    this.open.value = isOpen
      ? this.open.value.filter((other) => other !== title)
      : [...this.open.value, title];
    if (isOpen && this.scroller) this.scroller.scrollTop = this.leftAt;
  };

  /** The lesson leads back to the menu of its module. */
  openLesson = ({ lesson }: Item): void => {
    const { session, scope, pages } = this.platform;
    session.set("menuType", moduleOf(lesson).opener);
    this.isLeaving.value = true;
    scope.after("leave", leaveDelayMs, () =>
      pages.openAround({ module: lesson.module, lesson: lesson.number }),
    );
  };
}

/** In the order of the list. */
function itemsOf(keys: readonly LessonKey[]): Item[] {
  const items = modules.flatMap(({ groups }) => groups.flatMap((group) => group.items));
  return items.filter(({ lesson }) => keys.includes(lesson.key));
}

const moduleOf = (lesson: Lesson): Module =>
  modules.find(({ groups }) => groups.some(({ items }) => items.some((item) => item.lesson === lesson)))!;
