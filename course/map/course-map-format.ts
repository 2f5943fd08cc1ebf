import type { ModuleKey } from "../modules.ts";
import type { CourseMapRow } from "./lesson-keys-and-rows.ts";
import type { PathRow, practiceBreak } from "./recommended-paths.ts";

export interface CourseMap extends Record<Exclude<ModuleKey, "verb">, readonly CourseMapRow[]> {
  keyVerbs: readonly CourseMapRow[];
  individual: {
    from: number;
    /** Sorted by the English verb, because the menu has a row for each letter: "accept" and "answer" are under A. */
    verbs: readonly (readonly [infinitive: string, english: string])[];
  };
  endings: readonly CourseMapRow[];
  express: readonly CourseMapRow[];
  moreExamples: readonly CourseMapRow[];
  /** Lessons without exercises: "block56 vocab3". Leaves out those whose exercises are on an exercise page. */
  withoutExercises: string;
  /** Lessons that have their own exercises, although their menu row ends with an exercise page: "block58". */
  withOwnExercises?: string;
  /** Exercise pages that menus open together: "block8 block13". */
  pairedExercisePages: readonly string[];
  recommendedPath: readonly (PathRow | typeof practiceBreak)[];
  verbPath: readonly PathRow[];
}

export const travelStoryRowTitle = "TRAVEL STORY";
