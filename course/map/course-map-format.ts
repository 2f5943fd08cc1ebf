import type { ModuleKey } from "../modules.ts";
import type { ModuleRow } from "./menu-rows.ts";
import type { PathRow, practiceBreak } from "./recommended-paths.ts";

export interface CourseMap extends Record<Exclude<ModuleKey, "verb">, readonly ModuleRow[]> {
  keyVerbs: readonly ModuleRow[];
  individual: {
    from: number;
    /** The verbs must be sorted by their English, because menus group them by its first letter. */
    verbs: readonly (readonly [infinitive: string, english: string])[];
  };
  endings: readonly ModuleRow[];
  express: readonly ModuleRow[];
  moreExamples: readonly ModuleRow[];
  /**
   * Lessons that no exercise belongs to: "block56 vocab3". Grammar lessons that share an exercise page are not listed.
   */
  withoutExercises: string;
  /** Lessons whose examples the exercise page of their menu row leaves out: "block58". */
  outsideCategory?: string;
  /** Pairs of exercise pages: "block8 block13". The exercise button of either menu row opens both together. */
  pairedCategories: readonly string[];
  learningPath: readonly (PathRow | typeof practiceBreak)[];
  verbPath: readonly PathRow[];
}

export const travelStoryTitle = "TRAVEL STORY";
