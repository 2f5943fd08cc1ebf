import { signal } from "@preact/signals";
import { courseWideFiles, searchIndexFileOfModule } from "../../../course/course-wide-file-paths.ts";
import type { ModuleSearchLists, SearchKeywords } from "../../../course/lesson-content.ts";
import type { Lesson } from "../../../course/lessons.ts";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { isInOfflineMode } from "../../account/sync/offline-state.ts";
import type { Platform } from "../../platform/platform.ts";
import { setLastMenu } from "../../progress/last-menu.ts";
import { groupedLessons, type ListedGroup, type ListedLesson } from "./grouped-lessons.ts";
import { loadSearchIndex, textsByLesson } from "./keyword-search.ts";
import {
  allLessonsOutcome,
  type HitListName,
  type SearchableTexts,
  type SearchOutcome,
  searchOutcomeOf,
} from "./search-outcome.ts";

const leaveDelayMs = 100;
/** How many characters are searched. Longer texts are cut off, because patterns made of them would be too large. */
const maxLength = 500;

const isComplete = ({ index }: SearchableTexts) => !Object.values(index).includes(null);

export class SearchScreen {
  readonly shown = signal<SearchOutcome>(allLessonsOutcome);
  readonly searchedText = signal("");
  readonly openGroups = signal<readonly string[]>([]);
  readonly isWaitingForIndex = signal(false);
  readonly isLeaving = signal(false);
  scroller: Pick<HTMLElement, "scrollTop"> | null = null;
  private scrollBeforeOpening = 0;
  private searchableTexts: Promise<SearchableTexts>;

  constructor(private readonly platform: Platform) {
    this.searchableTexts = this.load();
  }

  /** Loads the search index. Without it, lessons can still be found by their titles. */
  private async load(): Promise<SearchableTexts> {
    const { requests } = this.platform;
    const index = await loadSearchIndex(
      (module) => requests.read<ModuleSearchLists>(searchIndexFileOfModule(module)),
      () => requests.read<SearchKeywords>(courseWideFiles.keywords),
    );
    return { index, texts: textsByLesson(groupedLessons, index) };
  }

  /**
   * Tries again to load missing parts of the search index, for later searches. The current search doesn't wait for
   * them.
   */
  private async reload(): Promise<void> {
    const texts = await this.load();
    if (isComplete(texts)) this.searchableTexts = Promise.resolve(texts);
  }

  submit = async (text: string): Promise<void> => {
    // Joins letters with their accents, which pasted text may contain as separate characters.
    const typed = text.normalize("NFC").slice(0, maxLength);
    this.searchedText.value = typed;
    this.isWaitingForIndex.value = typed.trim() !== "";
    const texts = await this.searchableTexts;
    this.isWaitingForIndex.value = false;
    if (!isComplete(texts)) void this.reload();
    if (this.scroller) this.scroller.scrollTop = 0;
    const shown = searchOutcomeOf(texts, typed);
    const isFound = shown.kind === "lessons" && shown !== allLessonsOutcome;
    this.openGroups.value = isFound ? shown.groups.map(({ title }) => title) : [];
    this.shown.value = shown;
  };

  reveal = (hits: HitListName): void => {
    const shown = this.shown.value;
    if (shown.kind === "loose matches") this.shown.value = { ...shown, revealed: [...shown.revealed, hits] };
  };

  /** Opens or closes a group. Closing scrolls back to where the learner was before opening one. */
  toggleGroup = ({ title }: ListedGroup): void => {
    const isOpen = this.openGroups.value.includes(title);
    if (!isOpen) this.scrollBeforeOpening = this.scroller?.scrollTop ?? 0;
    this.openGroups.value = isOpen
      ? this.openGroups.value.filter((other) => other !== title)
      : [...this.openGroups.value, title];
    if (isOpen && this.scroller) this.scroller.scrollTop = this.scrollBeforeOpening;
  };

  /** Opens a lesson. When the learner leaves it, the menu that contains the lesson opens. */
  openLesson = ({ lesson }: ListedLesson): void => {
    const { scope, navigation } = this.platform;
    this.isLeaving.value = true;
    const place = { module: lesson.module, lesson: lesson.number };
    scope.after("leave", leaveDelayMs, async () => {
      if (
        isInOfflineMode(this.platform) &&
        !(await buildSpecificFunctions.checkPageIsAvailable(this.platform, place))
      ) {
        this.isLeaving.value = false;
        return;
      }
      setLastMenu(this.platform, groupOf(lesson).menu);
      navigation.openInParentWindow(place);
    });
  };
}

const groupOf = (lesson: Lesson): ListedGroup =>
  groupedLessons.find(({ rows }) => rows.some(({ items }) => items.some((item) => item.lesson === lesson)))!;
