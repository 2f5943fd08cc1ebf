/*
 * Calls rulesOfTranslatedLanguage once, when the module loads, and exports the result. Its
 * argument joins the imported French data and pluralOf with the English replacements and an empty
 * search object written in place.
 */
import { rulesOfTranslatedLanguage } from "../translated-language-rules.ts";
import { frenchCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchExamples } from "./search-examples.ts";
import { searchKeywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

export const frenchRules = rulesOfTranslatedLanguage({
  map: frenchCourseMap,
  verbLessons,
  searchExamples,
  englishReplacements: { Spanish: "French", Bogotá: "Paris", Colombia: "France" },
  search: {},
  pluralOf,
  searchKeywords,
  untaughtWords,
});
