import { translatedLanguage } from "../translated-language.ts";
import { keywords } from "./keywords.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";
import { words } from "./words.ts";

export const french = translatedLanguage({
  map,
  verbLessons,
  searches,
  adapted: { Spanish: "French", Bogotá: "Paris", Colombia: "France" },
  search: {},
  pluralOf,
  keywords,
  furtherWords: words,
});
