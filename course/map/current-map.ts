/*
 * Gathers the course maps of all languages and picks the one for `courseLanguage` once, when the
 * module loads.
 */
import { courseLanguage } from "../course-language.ts";
import { frenchCourseMap } from "../french/course-map.ts";
import { germanCourseMap } from "../german/course-map.ts";
import { italianCourseMap } from "../italian/course-map.ts";
import { portugueseCourseMap } from "../portuguese/course-map.ts";
import { spanishCourseMap } from "../spanish/course-map.ts";
import type { CourseMap } from "./course-map-format.ts";

/**
 * `courseLanguage` is used directly as a key below, so each of its possible values needs an entry
 * here.
 */
export const courseMaps = {
  Spanish: spanishCourseMap,
  French: frenchCourseMap,
  German: germanCourseMap,
  Italian: italianCourseMap,
  Portuguese: portugueseCourseMap,
};

/** The build leaves the maps of all other languages out of the app. */
export const courseMap: CourseMap = courseMaps[courseLanguage];
