import { type LessonKey, parseLessonKeys } from "./menu-rows.ts";

// Which lessons of the map can be played already. The lesson files tell: the build looks at them and hands the list
// in, so that menus, search, totals and the way to the next lesson agree.

/** "block1-69 vocab1-72". The build puts the text in this name's place. */
declare const WRITTEN_LESSONS: string;

/** A course whose lessons are still only texts has none. */
export const hasAnyLessons = (): boolean => WRITTEN_LESSONS !== "";

let available: ReadonlySet<string> | undefined;

export function isAvailable(key: LessonKey): boolean {
  available ??= new Set(parseLessonKeys(WRITTEN_LESSONS));
  return available.has(key);
}
