/*
 * Builds the exported French language object by handing translatedLanguage the imported map,
 * lessons, searches, keywords and words, with pluralOf passed as a function to call later.
 */
import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./search-examples.ts";
import { keywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

export const french = translatedLanguage({
  map,
  verbLessons,
  searches,
  englishReplacements: { Spanish: "French", Bogotá: "Paris", Colombia: "France" },
  search: {},
  pluralOf,
  keywords,
  untaughtWords,
});
