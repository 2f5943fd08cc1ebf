// The "Practice" button of a menu row opens random questions about its lessons. If they belong to several modules, all
// questions are about one of these.

import { type Lesson, lessonWithKey } from "../../../../course/lessons.ts";
import { isLessonAvailable } from "../../../../course/map/available-lessons.ts";
import type { MenuRow } from "../../../../course/map/menus.ts";
import { combinedPracticeModules, type ModuleKey } from "../../../../course/modules.ts";

interface RowPractice {
  module: ModuleKey;
  lessons: readonly number[];
}

/**
 * The modules that offer random questions about a menu row. The module with the most lessons in the row is
 * chosen.
 */
const rowPracticeModules = new Set<ModuleKey>(["vocab", ...combinedPracticeModules]);

export function practiceOfRow(row: MenuRow): RowPractice | null {
  if (row.exercises) {
    const lessons = row.exercises.filter(isLessonAvailable).map(lessonWithKey);
    const [first] = lessons;
    return first ? { module: first.module, lessons: lessons.map(({ number }) => number) } : null;
  }
  const choices = [...rowPracticeModules].map((module) => ({
    module,
    lessons: row.items.filter(
      ({ lesson }) => lesson.module === module && hasQuestions(lesson) && isLessonAvailable(lesson.key),
    ),
  }));
  const most = Math.max(...choices.map(({ lessons }) => lessons.length));
  const longest = choices.filter(({ lessons }) => lessons.length === most);
  // If several modules have the most lessons, chooses the first module with at least two. This one may have fewer
  // lessons than the others.
  const chosen = longest.length === 1 ? longest[0]! : choices.find(({ lessons }) => lessons.length > 1);
  if (!chosen || most < 2) return null;
  return { module: chosen.module, lessons: chosen.lessons.map(({ lesson }) => lesson.number) };
}

/** Whether the practice has questions about a lesson. It has none about lessons on verb endings. */
function hasQuestions({ parts, group }: Lesson): boolean {
  return parts !== "noQuiz" && group !== "Endings";
}

export interface TitlesWithSharedPrefix {
  /** The common beginning of all titles, such as "Present: ", or "". The titles don't repeat it. */
  prefix: string;
  titles: readonly string[];
}

export function titlesOfPracticedRows(row: MenuRow, menu: readonly MenuRow[]): TitlesWithSharedPrefix {
  const titles = (row.exercises ?? []).map(
    (key) => menu.find(({ items }) => items.some(({ lesson }) => lesson.key === key))?.title ?? "",
  );
  const prefix = /^.*?: /.exec(titles[0] ?? "")?.[0] ?? "";
  const names = titles.map((title) => title.replaceAll(prefix, "")).filter((name) => name.length > 2);
  return { prefix, titles: [...new Set(names)] };
}
