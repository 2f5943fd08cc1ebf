/*
 * Combines the German lesson data and word rules into one object through the shared function,
 * once, when the module loads.
 */
import { rulesOfTranslatedLanguage } from "../translated-language-rules.ts";
import { germanCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchExamples } from "./search-examples.ts";
import { searchKeywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

/**
 * The imported values go in under their own names, so renaming an export changes the key too.
 */
export const germanRules = rulesOfTranslatedLanguage({
  map: germanCourseMap,
  verbLessons,
  searchExamples,
  pluralOf,
  searchKeywords,
  untaughtWords,
  englishReplacements: { Spanish: "German", Bogotá: "Berlin", Colombia: "Germany" },
  search: {},
});
