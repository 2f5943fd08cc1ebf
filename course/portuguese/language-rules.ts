import { rulesOfTranslatedLanguage } from "../translated-language-rules.ts";
import { portugueseCourseMap } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searchExamples } from "./search-examples.ts";
import { searchKeywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

export const portugueseRules = rulesOfTranslatedLanguage({
  map: portugueseCourseMap,
  verbLessons,
  searchExamples,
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
  untaughtWords,
});
