import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { italianCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";
import { verbLessonTables } from "./verb-lesson-tables.ts";

export const italianBuildData = buildDataOfTranslatedLanguage({
  map: italianCourseMap,
  verbLessonTables,
  expectedSearchResults,
  englishReplacements: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {},
  pluralOf,
  searchKeywords,
  extraDictionaryWords,
});
