/*
 * Gathers the rows of the course menus and the recommended paths into one object. The only values
 * written out here are the pages without exercises and the pairs of exercise pages.
 */
import { blockRows } from "../map/block-menu-rows.ts";
import { convoRows } from "../map/convo-menu-rows.ts";
import type { CourseMap } from "../map/course-map-format.ts";
import { recommendedPath, verbPath } from "../map/recommended-paths.ts";
import {
  expressVerbRows,
  individualVerbs,
  keyVerbRows,
  moreExamplesRows,
  verbEndingRows,
} from "../map/verb-menu-rows.ts";
import { vocabRows } from "../map/vocab-menu-rows.ts";

/**
 * Pages are named by kind and number, with spaces between the entries.
 */
export const spanishCourseMap: CourseMap = {
  block: blockRows,
  vocab: vocabRows,
  convo: convoRows,
  keyVerbs: keyVerbRows,
  individual: individualVerbs,
  endings: verbEndingRows,
  express: expressVerbRows,
  moreExamples: moreExamplesRows,
  withoutExercises: "block56 block70-81 vocab3 vocab95 verb132-134",
  pairedExercisePages: ["block8 block13", "block17 block21", "block59 block63", "block85 block88"],
  recommendedPath,
  verbPath,
};
