// Stores the learning paths as lists of lesson keys ("block12"). The home screen writes them, and lessons use
// them to find the next and the previous lesson.

import { entriesOf, type StoredList } from "./stored-list.ts";

export const recommendedPath = storedPath("recommendPath2020");
export const recommendedVerbPath = storedPath("recommendVerb2020");
/** The lessons of a teacher's plan that replaces the recommended path. */
export const teachersPath = storedPath("teacherPath");
/** An older recommended path that some devices still have. */
export const formerRecommendedPath = storedPath("recommendPath2018");

function storedPath(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
