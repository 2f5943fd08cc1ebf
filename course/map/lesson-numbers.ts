// The build inlines these values, so that pages don't have to load the course map.

import { lessons } from "../lessons.ts";
import { valuesByModule } from "../modules.ts";
import { courseMap } from "./current-map.ts";

export const lastLessonNumber = valuesByModule((module) =>
  Math.max(0, ...lessons.filter((lesson) => lesson.module === module).map(({ number }) => number)),
);

export const vocabularyLessonsWithSentences: readonly number[] = courseMap.vocab.flatMap(
  ({ inSentences, from, captions }) => (inSentences ? captions.map((_, index) => from + index) : []),
);
