// Stores each learning path as a list of lessons: "block12|vocab3". The home screen writes it, and lessons
// find the next lesson in it.

import { entriesOf, type StoredList } from "./stored-list.ts";

export const recommendedPath = storedPath("recommendPath2020");
export const recommendedVerbPath = storedPath("recommendVerb2020");
export const teachersPath = storedPath("teacherPath");
export const formerRecommendedPath = storedPath("recommendPath2018");

function storedPath(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
