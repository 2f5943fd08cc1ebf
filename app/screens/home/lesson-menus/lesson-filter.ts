import { type Signal, signal } from "@preact/signals";
import { isLessonAvailable } from "../../../../course/map/available-lessons.ts";
import type { MenuItem } from "../../../../course/map/menus.ts";
import type { Learner } from "../../../progress/learner.ts";
import { knowledgeLevelOfLesson } from "../../../progress/lesson-knowledge-levels.ts";
import type { LearnerProgress } from "../learner-progress.ts";
import { averageScoreOfLesson, type ProgressByModule } from "../progress-totals.ts";

export const lessonFilters = {
  "0": "Filter Lessons ▼",
  all: "Show All",
  "1star": "1 Star Only",
  "2star": "1-2 Stars",
  "3star": "1-3 Stars",
  "4star": "1-4 Stars",
  "90score": "Exercises 90% & Lower",
  "80score": "Exercises 80% & Lower",
  "70score": "Exercises 70% & Lower",
  "60score": "Exercises 60% & Lower",
} as const;
export type LessonFilterName = keyof typeof lessonFilters;

function lessonFilterOf(stored: string | null): LessonFilterName {
  return stored && Object.hasOwn(lessonFilters, stored) ? (stored as LessonFilterName) : "0";
}

function isFiltering(filter: LessonFilterName): boolean {
  return filter !== "0" && filter !== "all";
}

/**
 * Returns the lessons of a menu row that match the filter. The exercise page of a row asks about all its
 * lessons, so a low score there keeps the whole row.
 */
export function filteredItems<Item extends MenuItem>(
  items: readonly Item[],
  filter: LessonFilterName,
  progressByModule: ProgressByModule,
): readonly Item[] {
  if (!isFiltering(filter)) return items;
  const limit = Number.parseInt(filter, 10);
  if (filter.endsWith("star")) {
    return items.filter(({ lesson }) => {
      const level = knowledgeLevelOfLesson(progressByModule.knowledgeLevels[lesson.module], lesson.number);
      return level >= 1 && level <= limit;
    });
  }
  const isWeak = ({ lesson }: Item) =>
    lesson.parts !== "noQuiz" &&
    isLessonAvailable(lesson.key) &&
    averageScoreOfLesson(progressByModule, lesson) <= limit;
  const isWeakRow = items.some((item) => item.lesson.parts === "quizOnly" && isWeak(item));
  return isWeakRow ? items : items.filter(isWeak);
}

export class LessonFilterState {
  readonly choice: Signal<LessonFilterName>;

  constructor(
    private readonly learner: Learner,
    private readonly progress: LearnerProgress,
  ) {
    this.choice = signal(lessonFilterOf(learner.storedTexts.get("filterSTORE")));
  }

  choose = (choice: LessonFilterName): void => {
    this.learner.storedTexts.set("filterSTORE", choice);
    this.choice.value = choice;
  };

  get isOn(): boolean {
    return isFiltering(this.choice.value);
  }

  /**
   * Returns the lessons that match the filter now. Giving a lesson stars doesn't update the list, or the
   * lesson could disappear under the learner's finger.
   */
  itemsOf<Item extends MenuItem>(items: readonly Item[]): readonly Item[] {
    return filteredItems(items, this.choice.value, this.progress.progressByModule.peek());
  }
}
