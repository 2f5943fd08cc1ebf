// Stores each learning path as a list of lessons: "block12|vocab3". Lessons find the next lesson in it.

import { entriesOf, type StoredList } from "./stored-list.ts";

export const storedRecommendedPath = storedPath("recommendPath2020");
export const storedVerbPath = storedPath("recommendVerb2020");
export const storedTeachersPath = storedPath("teacherPath");
/**
 * The lessons of the teacher's plan that the learner followed last. Only stored while the learner follows no
 * teacher's plan.
 */
export const storedFormerTeachersPath = storedPath("formerTeacherPath");
export const storedFormerRecommendedPath = storedPath("recommendPath2018");

function storedPath(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
