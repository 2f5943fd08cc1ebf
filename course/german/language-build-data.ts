/*
 * Hands the German map, word lists and settings to the shared builder in one call, made when the
 * module loads.
 */
import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { conjugationTableSettings } from "./conjugation-table-settings.ts";
import { germanCourseMap } from "./course-map.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";

/**
 * pluralOf is passed as a function, not called here. englishReplacements pairs each English word
 * with its German counterpart.
 */
export const germanBuildData = buildDataOfTranslatedLanguage({
  map: germanCourseMap,
  conjugationTableSettings,
  expectedSearchResults,
  pluralOf,
  searchKeywords,
  extraDictionaryWords,
  englishReplacements: { Spanish: "German", Bogotá: "Berlin", Colombia: "Germany" },
  search: {},
});
