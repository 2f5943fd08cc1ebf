import { entriesOf, type StoredList } from "./list.ts";

// The order in which a learning path takes its lessons, as lesson keys ("block12"). The home screen writes
// the lists; lessons follow them to the next and the previous lesson.

export const recommendedPath = pathUnder("recommendPath2020");
export const recommendedVerbPath = pathUnder("recommendVerb2020");
/** An older order that a learner may still have on the device. */
export const legacyPath = pathUnder("recommendPath2018");

/** Under it stands the lesson that the learner finished last on the path of a menu. */
export const lastStopKey = (menuType: string) => `lastStop${menuType}`;

function pathUnder(key: string): StoredList<readonly string[]> {
  return {
    key,
    parse: (text) => entriesOf(text, "|"),
    format: (lessonKeys) => lessonKeys.join("|") || null,
  };
}
