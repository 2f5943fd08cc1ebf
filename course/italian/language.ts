import { translatedLanguage } from "../translated-language.ts";
import { keywords } from "./keywords.ts";
import { map } from "./map.ts";
import { pluralOf } from "./plurals.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";
import { words } from "./words.ts";

export const italian = translatedLanguage({
  map,
  verbLessons,
  searches,
  adapted: { Spanish: "Italian", Bogotá: "Rome", Colombia: "Italy" },
  search: {},
  pluralOf,
  keywords,
  furtherWords: words,
});
