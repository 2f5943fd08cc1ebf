import { entriesOf, type StoredList } from "./stored-list.ts";

// Learning paths as lists of lesson keys ("block12"). The home screen writes them, and lessons use them to find the
// next and the previous lesson.

export const recommendedPath = pathUnder("recommendPath2020");
export const recommendedVerbPath = pathUnder("recommendVerb2020");
/** A teacher's plan, if it replaces the recommended path. */
export const teachersPath = pathUnder("teacherPath");
/** An older recommended path that some devices still have. */
export const legacyPath = pathUnder("recommendPath2018");

function pathUnder(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
