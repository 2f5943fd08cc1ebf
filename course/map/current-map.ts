import { lessonLanguage } from "../config.ts";
import { map as french } from "../french/map.ts";
import { map as german } from "../german/map.ts";
import { map as italian } from "../italian/map.ts";
import { map as portuguese } from "../portuguese/map.ts";
import { map as spanish } from "../spanish/map.ts";
import type { CourseMap } from "./course-map.ts";

export const courseMaps = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
};

/** The map of the course language. The bundler leaves out the maps of other languages. */
export const courseMap: CourseMap = courseMaps[lessonLanguage];
