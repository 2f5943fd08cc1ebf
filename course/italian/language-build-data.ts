/*
 * Gathers the Italian course map, table settings, plurals and search data into one object for the
 * build tools.
 */
import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { conjugationTableSettings } from "./conjugation-table-settings.ts";
import { italianCourseMap } from "./course-map.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";

/**
 * The replacements adapt English taken from Spanish lessons, so "Bogotá" becomes "Rome". The empty
 * search object leaves every optional search rule off.
 */
export const italianBuildData = buildDataOfTranslatedLanguage({
  map: italianCourseMap,
  conjugationTableSettings,
  expectedSearchResults,
  englishReplacements: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {},
  pluralOf,
  searchKeywords,
  extraDictionaryWords,
});
