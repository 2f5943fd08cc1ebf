import { buildDataOfTranslatedLanguage } from "../translated-language-build-data.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords } from "./extra-dictionary-words.ts";
import { portugueseCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchKeywords } from "./search-keywords.ts";
import { verbLessonTables } from "./verb-lesson-tables.ts";

export const portugueseBuildData = buildDataOfTranslatedLanguage({
  map: portugueseCourseMap,
  verbLessonTables,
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
