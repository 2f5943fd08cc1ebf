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

/** The build leaves the maps of all other languages out of the app. */
export const courseMap: CourseMap = courseMaps[lessonLanguage];
