import { type LessonKey, parseLessonKeys } from "./lesson-keys-and-rows.ts";

/** The build replaces this name by the lessons that learners can open: "block1-69 vocab1-72". */
declare const AVAILABLE_LESSONS: string;

/** Whether learners can open any lesson. False for course languages whose lessons are only translated texts so far. */
export const isAnyLessonAvailable = (): boolean => AVAILABLE_LESSONS !== "";

let available: ReadonlySet<string> | undefined;

export function isLessonAvailable(key: LessonKey): boolean {
  available ??= new Set(parseLessonKeys(AVAILABLE_LESSONS));
  return available.has(key);
}
