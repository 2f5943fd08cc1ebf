/*
 * Assembles the Italian course from its map, verb lessons, search data and plurals by handing them
 * to translatedLanguage.
 */
import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./search-examples.ts";
import { keywords } from "./search-keywords.ts";
import { untaughtWords } from "./untaught-words.ts";
import { verbLessons } from "./verb-lessons.ts";

/**
 * The property names must match the shorthand imports above.
 */
export const italian = translatedLanguage({
  map,
  verbLessons,
  searches,
  englishReplacements: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {},
  pluralOf,
  keywords,
  untaughtWords,
});
