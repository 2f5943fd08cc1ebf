import { translatedLanguage } from "../translated-language.ts";
import { keywords } from "./keywords.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";
import { words } from "./words.ts";

export const german = translatedLanguage({
  map,
  verbLessons,
  searches,
  pluralOf,
  keywords,
  furtherWords: words,
  adapted: { Spanish: "German", Bogotá: "Berlin", Colombia: "Germany" },
  search: {},
});
