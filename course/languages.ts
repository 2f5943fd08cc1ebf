import { french } from "./french/map.ts";
import { german } from "./german/map.ts";
import { italian } from "./italian/map.ts";
import type { CourseMap } from "./map/course-map.ts";
import { portuguese } from "./portuguese/map.ts";

/** The course languages whose lessons are translations, by the names of their folders. */
export const translatedLanguages = { french, german, italian, portuguese } satisfies Record<
  string,
  CourseMap
>;
export type TranslatedLanguage = keyof typeof translatedLanguages;
