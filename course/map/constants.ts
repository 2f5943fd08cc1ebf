import { lessons } from "../map.ts";
import { perModule } from "../modules.ts";
import { courseMap } from "./current-map.ts";

// What every page may know of the map. The bundler puts the values in this module's place, so that no page carries the
// map for a number.

/** The number of each module's last lesson. */
export const lastLesson = perModule((module) =>
  Math.max(0, ...lessons.filter((lesson) => lesson.module === module).map(({ number }) => number)),
);

/** Vocabulary lessons that show their words in sentences, too. */
export const vocabularyInSentences: readonly number[] = courseMap.vocab.flatMap(
  ({ inSentences, from, captions }) => (inSentences ? captions.map((_, index) => from + index) : []),
);
