// Lesson numbers that pages need from the course map. The build replaces them by their values, so that pages don't have
// to load the map.

import { lessons } from "../lessons.ts";
import { valuesByModule } from "../modules.ts";
import { courseMap } from "./current-map.ts";
import { storyOrder } from "./story-levels.ts";

export const lastLessonNumberByModule = valuesByModule((module) =>
  Math.max(0, ...lessons.filter((lesson) => lesson.module === module).map(({ number }) => number)),
);

export const vocabularyLessonsWithSentences: readonly number[] = courseMap.vocab.flatMap(
  ({ hasExampleSentences, from, captions }) =>
    hasExampleSentences ? captions.map((_, index) => from + index) : [],
);

export const lastStoryNumber = Math.max(...storyOrder);
