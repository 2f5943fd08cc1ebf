import { entriesOf, type StoredList } from "./stored-list.ts";

// The order in which a learning path takes its lessons, as lesson keys ("block12"). The home screen writes
// the lists; lessons follow them to the next and the previous lesson.

export const recommendedPath = pathUnder("recommendPath2020");
export const recommendedVerbPath = pathUnder("recommendVerb2020");
/** A teacher's plan, while it stands in place of the recommended path. */
export const teachersPath = pathUnder("teacherPath");
/** An older order that a learner may still have on the device. */
export const legacyPath = pathUnder("recommendPath2018");

function pathUnder(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
