/*
 * Combines the Italian map, verb lessons, plurals and word lists into the rules that
 * rulesOfTranslatedLanguage builds.
 */
import { rulesOfTranslatedLanguage } from "../translated-language-rules.ts";
import { italianCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchExamples } from "./search-examples.ts";
import { searchKeywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

/**
 * pluralOf is passed as a function and may return null for words without a plural.
 */
export const italianRules = rulesOfTranslatedLanguage({
  map: italianCourseMap,
  verbLessons,
  searchExamples,
  englishReplacements: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {},
  pluralOf,
  searchKeywords,
  untaughtWords,
});
