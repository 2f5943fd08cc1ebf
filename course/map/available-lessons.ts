import { type LessonKey, lessonKeysOf } from "./menu-rows.ts";

// Which lessons of the map can be played already. The lesson files tell: the build looks at them and hands the list
// in, so that menus, search, totals and the way to the next lesson agree.

/** "block1-69 vocab1-72". The build puts the text in this name's place. */
declare const WRITTEN_LESSONS: string;

/** A course whose lessons are still only texts has none. */
export const hasLessons = (): boolean => WRITTEN_LESSONS !== "";

let written: ReadonlySet<string> | undefined;

export function isWritten(key: LessonKey): boolean {
  written ??= new Set(lessonKeysOf(WRITTEN_LESSONS));
  return written.has(key);
}
