/*
 * Gathers the French inputs into one object, passes it to buildDataOfTranslatedLanguage and
 * exports the result. The map, word lists, table settings and plural function come from
 * neighbouring modules; only the replacements and the empty search object are written here.
 */
import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { conjugationTableSettings } from "./conjugation-table-settings.ts";
import { frenchCourseMap } from "./course-map.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";

export const frenchBuildData = buildDataOfTranslatedLanguage({
  map: frenchCourseMap,
  conjugationTableSettings,
  expectedSearchResults,
  englishReplacements: { Spanish: "French", Bogotá: "Paris", Colombia: "France" },
  search: {},
  pluralOf,
  searchKeywords,
  extraDictionaryWords,
});
