// Tells which lessons a page needs to work offline. Exercises on a category, for example, need all its lessons.

import { type Lesson, type LessonKey, lessons } from "../../course/lessons.ts";
import { isAnyLessonAvailable, isLessonAvailable } from "../../course/map/available-lessons.ts";
import { verbPathMenu } from "../../course/map/menus.ts";
import {
  combinedPracticeModules,
  type LessonGroupName,
  type ModuleKey,
  moduleKeys,
} from "../../course/modules.ts";
import type { DownloadableKey } from "../platform/offline/downloaded-lessons-cache.ts";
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
export function exercisePagesToDownload(downloaded: ReadonlySet<DownloadableKey>): Set<DownloadableKey> {
  const pages = [...lessonsByExercisePage].filter(([, lessons]) =>
    lessons.every((lesson) => downloaded.has(lesson)),
  );
  const modules = combinedPracticeModules.filter((module) =>
    downloadableLessons(isOfModule(module)).some((key) => downloaded.has(key)),
  );
  return new Set([...pages.map(([page]) => page), ...modules.map((module): LessonKey => `${module}0`)]);
}

export const isMultiLessonPage = (key: DownloadableKey) =>
  lessonsByExercisePage.has(key as LessonKey) || /^[a-z]+0$/.test(key);

export function lessonsNeededForPage(place: Place, { lessons: chosen }: PageParameters = {}): LessonKey[] {
  if (!("module" in place)) return [];
  const { module, lesson } = place;
  const page: LessonKey = `${module}${lesson}`;
  if (lesson > 0) return [...(lessonsByExercisePage.get(page) ?? []), page];
  const chosenLessons = chosen?.split("-").map((number): LessonKey => `${module}${Number(number)}`);
  return [...(chosenLessons ?? downloadableLessons(isOfModule(module))), page];
}

const isOfModule = (module: ModuleKey) => (lesson: Lesson) => lesson.module === module;

function downloadableLessons(isChosen: (lesson: Lesson) => boolean): LessonKey[] {
  return lessons
    .filter((lesson) => isChosen(lesson) && lesson.parts !== "quizOnly" && isLessonAvailable(lesson.key))
    .map(({ key }) => key);
}

const groupsOfVerbTiles: Partial<Record<string, LessonGroupName>> = {
  verbSection1B: "Indi",
  verbSection2B: "Key",
  verbSection3B: "Extra",
  verbSection4B: "Endings",
};

/** Returns what a tile of the home screen opens. Empty for tiles that open no lessons, such as the progress screen. */
export function downloadsOfTile(tile: string): DownloadableKey[] {
  if (tile === "pronunSectionB") return isAnyLessonAvailable() ? ["pronun"] : [];
  if (tile === "verbSection5B") {
    const onPath = new Set(verbPathMenu.flatMap(({ items }) => items.map(({ lesson }) => lesson)));
    return downloadableLessons((lesson) => onPath.has(lesson));
  }
  const module = moduleKeys.find((key) => tile === `${key}SectionB`);
  const group = groupsOfVerbTiles[tile];
  return downloadableLessons((lesson) => lesson.module === module || lesson.group === group);
}
