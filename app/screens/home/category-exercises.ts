// Decides which exercises the "Practice" button of a menu row opens. These are a module's combined
// exercises, with questions from the lessons of the row.

import { isAvailable } from "../../../course/map/available-lessons.ts";
import type { MenuRow } from "../../../course/map/menus.ts";
import { type Lesson, lessonAt } from "../../../course/map.ts";
import { type ModuleKey, practiceModules } from "../../../course/modules.ts";

interface CategoryExercises {
  module: ModuleKey;
  lessons: readonly number[];
}

/**
 * Modules whose exercises a row can open. If several modules have equally many lessons in the row, the
 * first module with at least two lessons is chosen.
 */
const preferredModules = new Set<ModuleKey>(["vocab", ...practiceModules]);

/** The exercises that the "Practice" button of a row opens; null if the row has no exercises. */
export function categoryExercisesOf(row: MenuRow, isIncluded = isAvailable): CategoryExercises | null {
  if (row.exercises) {
    const lessons = row.exercises.filter((key) => isIncluded(key)).map(lessonAt);
    const [first] = lessons;
    return first ? { module: first.module, lessons: lessons.map(({ number }) => number) } : null;
  }
  const choices = [...preferredModules].map((module) => ({
    module,
    lessons: row.items.filter(
      ({ lesson }) => lesson.module === module && hasQuestions(lesson) && isIncluded(lesson.key),
    ),
  }));
  const most = Math.max(...choices.map(({ lessons }) => lessons.length));
  const longest = choices.filter(({ lessons }) => lessons.length === most);
  const chosen = longest.length === 1 ? longest[0]! : choices.find(({ lessons }) => lessons.length > 1);
  if (!chosen || most < 2) return null;
  return { module: chosen.module, lessons: chosen.lessons.map(({ lesson }) => lesson.number) };
}

/** Whether the combined exercises have questions about a lesson. They have none about verb endings. */
function hasQuestions({ kind, group }: Lesson): boolean {
  return kind !== "noQuiz" && group !== "Endings";
}

export interface RowTitles {
  /**
   * The beginning that the titles of all these rows share, such as "Present: "; empty if they share none.
   */
  prefix: string;
  titles: readonly string[];
}

/**
 * The titles of all rows whose lessons the exercises cover. They are named in the question that asks the
 * learner to confirm.
 */
export function titlesOfCoveredRows(row: MenuRow, menu: readonly MenuRow[]): RowTitles {
  const titles = (row.exercises ?? []).map(
    (key) => menu.find(({ items }) => items.some(({ lesson }) => lesson.key === key))?.title ?? "",
  );
  const prefix = /^.*?: /.exec(titles[0] ?? "")?.[0] ?? "";
  const names = titles.map((title) => title.replaceAll(prefix, "")).filter((name) => name.length > 2);
  return { prefix, titles: [...new Set(names)] };
}
