import type { VerbEndingLessonContent } from "../../../course/records.ts";
import type { SpellingRules } from "../../exercise/spelling.ts";

/** The marked part of a row: "(yo) habl<strong>o</strong>". */
export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

/** How a typed ending is judged: only an accent can be nearly right, and none that makes another ending. */
export const endingRules = ({ asked }: VerbEndingLessonContent): SpellingRules => ({
  nearFrom: null,
  others: asked.flatMap(({ persons }) => persons.map(({ foreign }) => endingOf(foreign))),
});
