/*
 * Builds the German language object once, at load, from the map, the word lists and the plural
 * function.
 */
import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./search-examples.ts";
import { keywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

/**
 * Shorthand keys tie the names of the imports to those of the options.
 */
export const german = translatedLanguage({
  map,
  verbLessons,
  searches,
  pluralOf,
  keywords,
  untaughtWords,
  englishReplacements: { Spanish: "German", Bogotá: "Berlin", Colombia: "Germany" },
  search: {},
});
