// Tells which lessons a page needs to work offline. Exercises on a category, for example, need all its lessons.

import { type LessonKey, lessons } from "../../course/lessons.ts";
import { isLessonAvailable } from "../../course/map/available-lessons.ts";
import { combinedPracticeModules, type ModuleKey } from "../../course/modules.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";

export const lessonsByExercisePage: ReadonlyMap<LessonKey, readonly LessonKey[]> = new Map(
  lessons
    .filter(({ parts }) => parts === "quizOnly")
    .map((page) => [
      page.key,
      lessons.filter(({ exercisePage }) => exercisePage === page.key).map(({ key }) => key),
    ]),
);

/**
 * Returns the pages with exercises on several lessons that work with the downloaded ones. The exercises of a category
 * need all its lessons, and a combined practice needs at least one.
 */
export function exercisePagesToDownload(downloaded: ReadonlySet<LessonKey>): Set<LessonKey> {
  const pages = [...lessonsByExercisePage].filter(([, lessons]) =>
    lessons.every((lesson) => downloaded.has(lesson)),
  );
  const modules = combinedPracticeModules.filter((module) =>
    [...downloaded].some((key) => downloadableLessons(module).has(key)),
  );
  return new Set([...pages.map(([page]) => page), ...modules.map((module): LessonKey => `${module}0`)]);
}

export const isMultiLessonPage = (key: LessonKey) => lessonsByExercisePage.has(key) || /^[a-z]+0$/.test(key);

export function lessonsNeededForPage(place: Place, { lessons: chosen }: PageParameters = {}): LessonKey[] {
  if (!("module" in place)) return [];
  const { module, lesson } = place;
  const page: LessonKey = `${module}${lesson}`;
  if (lesson > 0) return [...(lessonsByExercisePage.get(page) ?? []), page];
  const chosenLessons = chosen?.split("-").map((number): LessonKey => `${module}${Number(number)}`);
  return [...(chosenLessons ?? downloadableLessons(module)), page];
}

export function downloadableLessons(module: ModuleKey): Set<LessonKey> {
  const chosen = lessons.filter((lesson) => lesson.module === module && lesson.parts !== "quizOnly");
  return new Set(chosen.map(({ key }) => key).filter(isLessonAvailable));
}
