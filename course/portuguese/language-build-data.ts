import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { conjugationTableSettings } from "./conjugation-table-settings.ts";
import { portugueseCourseMap } from "./course-map.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";

export const portugueseBuildData = buildDataOfTranslatedLanguage({
  map: portugueseCourseMap,
  conjugationTableSettings,
  expectedSearchResults,
  englishReplacements: { Spanish: "Portuguese", Bogotá: "Rio", Colombia: "Brazil" },
  search: {
    exercisesRepeatLesson: true,
    secondSpeakerOnly: true,
    wordsWithoutAccents: true,
    changeTravelStoryTitle: (title) =>
      title.replace("Story:", "Story").replace("to Rio", "to Rio de Janeiro"),
  },
  pluralOf,
  searchKeywords,
  extraDictionaryWords,
});
