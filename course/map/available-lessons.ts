import { type LessonKey, parseLessonKeys } from "./menu-rows.ts";

// Which lessons of the map have been written. The build passes in the list, so that menus, search, totals and the next
// lesson agree.

/** The build replaces this name with the list: "block1-69 vocab1-72". */
declare const WRITTEN_LESSONS: string;

/** False for a course language that has texts, but no lessons to play yet. */
export const hasAnyLessons = (): boolean => WRITTEN_LESSONS !== "";

let available: ReadonlySet<string> | undefined;

export function isAvailable(key: LessonKey): boolean {
  available ??= new Set(parseLessonKeys(WRITTEN_LESSONS));
  return available.has(key);
}
