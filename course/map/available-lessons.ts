// Tells which lessons of the map have been written. The build passes in their list, so that menus, search, totals and
// the next lesson agree.

import { type LessonKey, parseLessonKeys } from "./menu-rows.ts";

/** List of the written lessons. The build replaces this name with a text such as "block1-69 vocab1-72". */
declare const WRITTEN_LESSONS: string;

/** Whether the course has lessons to play. False for a course language that only has texts yet. */
export const hasAnyLessons = (): boolean => WRITTEN_LESSONS !== "";

let available: ReadonlySet<string> | undefined;

export function isAvailable(key: LessonKey): boolean {
  available ??= new Set(parseLessonKeys(WRITTEN_LESSONS));
  return available.has(key);
}
