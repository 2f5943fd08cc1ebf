import { type LessonKey, parseLessonKeys } from "./menu-rows.ts";

/** The build replaces this name by the list of lessons that have been written: "block1-69 vocab1-72". */
declare const AVAILABLE_LESSONS: string;

/** False for a course language that only has texts yet. */
export const hasAnyLessons = (): boolean => AVAILABLE_LESSONS !== "";

let available: ReadonlySet<string> | undefined;

export function isAvailable(key: LessonKey): boolean {
  available ??= new Set(parseLessonKeys(AVAILABLE_LESSONS));
  return available.has(key);
}
